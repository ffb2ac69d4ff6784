/*
 * Puts an icon next to projected content and styles the row through host bindings.
 */
import { Component, input } from '@angular/core';
import type { IconName } from '../../../ui/icon/icon-name';
import { IconComponent } from '../../../ui/icon/icon.component';

/** An icon beside what it stands for, on a coloured row. */
@Component({
  selector: 'app-icon-with-content',
  imports: [IconComponent],
  template: `
    <app-icon size="24" [name]="icon()" [color]="iconColor()" />
    <ng-content />
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--spacing-lg);
      padding: var(--spacing-lg);
      border-radius: var(--radius-sm);
    }
  `,
  host: {
    '[style.align-items]': 'alignItems()',
    '[style.background]': '"var(--" + backgroundColor() + ")"',
  },
})
export class IconWithContentComponent {
  /**
   * Required, and limited by its type to the known icon names.
   */
  readonly icon = input.required<IconName>();
  /** A design token, as the background's. */
  readonly iconColor = input('icon-border-default');
  /**
   * The token's name without the leading dashes: 'brand-25' becomes 'var(--brand-25)'.
   */
  readonly backgroundColor = input('brand-25');
  /**
   * Any value of the CSS property align-items; 'start' keeps the icon at the top beside longer
   * text.
   */
  readonly alignItems = input('start');
}
