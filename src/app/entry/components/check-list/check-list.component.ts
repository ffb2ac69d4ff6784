/*
 * Draws the given texts as a list with the same icon in front of each. The parent passes the texts
 * and may choose another icon.
 */
import { Component, input } from '@angular/core';
import type { IconName } from '../../../ui/icon/icon-name';
import { IconComponent } from '../../../ui/icon/icon.component';

/** What speaks for a permission, each behind a tick. */
@Component({
  selector: 'app-check-list',
  imports: [IconComponent],
  template: `
    <ul>
      @for (item of items(); track item) {
        <li>
          <app-icon size="24" color="icon-border-brand" [name]="icon()" />
          <span>{{ item }}</span>
        </li>
      }
    </ul>
  `,
  styles: `
    ul {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-lg);
      padding: 0;
      margin: 0;
      text-align: start;
      text-wrap: wrap;
      list-style: none;
    }

    li {
      display: flex;
      gap: var(--spacing-md);
      align-items: flex-start;
    }
  `,
})
export class CheckListComponent {
  /**
   * The template tracks rows by the text itself, so the texts should differ from one another; two
   * equal ones would share one identity.
   */
  readonly items = input.required<readonly string[]>();
  readonly icon = input<IconName>('check_sucesso');
}
