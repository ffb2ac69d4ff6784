/*
 * Draws one menu entry as a full-width button with an icon and a text, and reports taps to the
 * parent, which decides what they do. A single state input drives the button's class, its disabled
 * attribute and the icon's colour, so these can't disagree.
 */
import { Component, input, output } from '@angular/core';
import type { IconName } from '../../icon/icon-name';
import { IconComponent } from '../../icon/icon.component';

/** An entry of the side menu. */
@Component({
  selector: 'app-menu-item',
  imports: [IconComponent],
  template: `
    <button type="button" [class]="state()" [disabled]="state() === 'disabled'" (click)="itemClick.emit()">
      <app-icon
        size="24"
        strokeWidth="1.5"
        [name]="iconName()"
        [color]="state() === 'default' ? 'icon-border-secondary' : 'icon-border-disabled'"
      />
      <span class="text-md-regular">{{ title() }}</span>
    </button>
  `,
  styles: `
    button {
      display: flex;
      gap: var(--spacing-lg);
      align-items: center;
      width: 100%;
      min-height: 48px;
      padding: var(--spacing-md) var(--spacing-3xl);
      text-align: left;
      background: none;
      border: 0;
      transition: background 0.15s;

      &:active {
        background: var(--surface-brand-subtle);
      }

      &:focus-visible {
        outline-offset: calc(-1 * var(--border-md));
      }
    }

    .disabled {
      background: none;

      span {
        color: var(--text-disabled);
      }
    }
  `,
  host: { '[attr.title]': 'null' }, // else the browser shows it once more, as a tooltip
})
export class MenuItemComponent {
  readonly iconName = input.required<IconName>();
  readonly title = input('');
  /**
   * The value doubles as the button's CSS class, so renaming "disabled" means renaming the style
   * rule too. The native disabled attribute is what keeps a tap from being emitted.
   */
  readonly state = input<'default' | 'disabled'>('default');

  /** A tap on the entry, unless it is disabled. */
  readonly itemClick = output<void>();
}
