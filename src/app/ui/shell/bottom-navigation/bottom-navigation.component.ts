/*
 * Draws one button for each tab and passes a tap to that tab's own callback, if it has one. It
 * keeps no state: the active tab's colour and aria-current come from the list.
 */
import { Component, input } from '@angular/core';
import { IconComponent } from '../../icon/icon.component';
import { BottomNavigationTab } from './bottom-navigation-tab';

/** The tabs at the foot of the app's top-level pages. */
@Component({
  selector: 'app-bottom-navigation',
  imports: [IconComponent],
  template: `
    <nav aria-label="Principal">
      @for (tab of tabs(); track tab.name) {
        <button type="button" [attr.aria-current]="tab.isActive ? 'page' : null" (click)="tab.onClick?.()">
          <app-icon
            size="24"
            strokeWidth="1.5"
            [name]="tab.icon"
            [color]="tab.isActive ? 'icon-border-brand' : 'icon-border-subtle'"
          />
          <span class="text-sm-demibold">{{ tab.name }}</span>
        </button>
      }
    </nav>
  `,
  styleUrl: './bottom-navigation.component.scss',
})
export class BottomNavigationComponent {
  /**
   * A tab that keeps its name in a new list keeps its button element too.
   */
  readonly tabs = input.required<readonly BottomNavigationTab[]>();
}
