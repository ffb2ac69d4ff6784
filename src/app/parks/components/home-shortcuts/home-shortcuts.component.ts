/*
 * Lays out the given cards in a grid and passes each tap to the card's own handler. A column takes
 * at least 34% of the width, so three would need 102% and two are the most that fit. It also takes
 * at least 7.5rem: with a root size of 24px that is 180px, and on a width of 320px two no longer
 * fit, which leaves one column.
 */
import { Component, input } from '@angular/core';
import { CardHighlightHomeComponent } from '../../../ui/card-highlight-home/card-highlight-home.component';
import { HomeShortcutCard } from './home-shortcut-card';

/** Cards in rows of two, each under its heading; large letters get a row to themselves. */
@Component({
  selector: 'app-home-shortcuts',
  imports: [CardHighlightHomeComponent],
  template: `
    @for (card of cards(); track card.title) {
      <section [attr.id]="card.id">
        @if (card.section) {
          <h2 class="text-md-demibold">{{ card.section }}</h2>
        } @else {
          <h2 class="text-md-demibold" aria-hidden="true">&nbsp;</h2>
        }
        <app-card-highligth-home
          [title]="card.title"
          [icon]="card.icon"
          [iconStrokeWidth]="card.iconStrokeWidth ?? '1'"
          [variant]="card.variant"
          [isDisabled]="card.isDisabled"
          [showActionIcon]="card.showActionIcon ?? true"
          [showTagButton]="card.showTagButton ?? true"
          [nameTagButton]="card.nameTagButton"
          (click)="card.onClick()"
        />
      </section>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(max(7.5rem, 34%), 1fr));
      gap: var(--spacing-xl);
    }

    @media (width < 360px) {
      :host {
        column-gap: var(--spacing-md);
      }
    }

    /* The cards of a row stay level, also where one heading takes two lines. */
    section {
      display: grid;
      grid-row: span 2;
      grid-template-rows: subgrid;
      gap: var(--spacing-md);
    }
  `,
})
export class HomeShortcutsComponent {
  /**
   * Titles serve as the tracking keys, so they must differ. Optional fields left out get their
   * defaults in the template: stroke width '1', action icon and tag button shown.
   */
  readonly cards = input.required<readonly HomeShortcutCard[]>();
}
