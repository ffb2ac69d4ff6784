/*
 * Draws greeting, entries and version from its inputs and reports taps through its outputs;
 * navigating is left to the holder. The one state it looks up itself is the connection, which
 * decides whether an entry is drawn as usable. Entries are tracked by title, so titles have to
 * differ within a group.
 */
import { Component, inject, input, output } from '@angular/core';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { DividerComponent } from '../../divider/divider.component';
import type { IconName } from '../../icon/icon-name';
import { CapitalizeFirstLetterPipe } from '../../pipes/capitalize-first-letter.pipe';
import { MenuItemComponent } from './menu-item.component';
import { SIGN_OUT } from './side-menu-items';

/**
 * An entry as it is drawn. It carries no conditions, because the side bar has filtered the entries
 * before.
 */
export interface MenuEntry {
  readonly title: string;
  readonly icon: IconName;
  readonly route: string;
}

export interface MenuGroup {
  readonly items: readonly MenuEntry[];
}

/** What the side menu shows: greeting, entries in their groups, version. */
@Component({
  selector: 'app-side-navigation-app-vantro',
  imports: [CapitalizeFirstLetterPipe, DividerComponent, MenuItemComponent],
  template: `
    <h2 class="display-md-bold">
      @if (userName()) {
        Olá, {{ userName() | capitalizeFirstLetter }}
      } @else {
        Olá!
      }
    </h2>
    <nav aria-label="Menu">
      @for (group of groupItems(); track $index) {
        @for (item of group.items; track item.title) {
          <app-menu-item
            [iconName]="item.icon"
            [title]="item.title"
            [state]="isUsable(item) ? 'default' : 'disabled'"
            (itemClick)="onMenuItemClick(item)"
          />
        }
        @if (!$last) {
          <app-divider />
        }
      }
    </nav>
    <button type="button" class="text-sm-regular" (click)="resetAppClick(true)">
      Versão: {{ version() }}
    </button>
  `,
  styleUrl: './side-navigation.component.scss',
})
export class SideNavigationComponent {
  readonly groupItems = input<readonly MenuGroup[]>([]);
  /**
   * Has to be bound, though undefined is a proper value: it gives the plain "Olá!", as an empty
   * name does.
   */
  readonly userName = input.required<string | undefined>();
  readonly version = input.required<string>();

  /** The route of the tapped entry. */
  readonly menuItemClick = output<string>();
  /** A tap on the version. */
  readonly resetApp = output<boolean>();

  private readonly isConnected = inject(ConnectivityState).isConnected;

  /**
   * Offline, "Sair" stays usable and the other entries are drawn as disabled, "Ajuda" too. The
   * template calls this while rendering, so the look follows the connection.
   */
  protected isUsable({ route }: MenuEntry): boolean {
    return this.isConnected() || route === SIGN_OUT;
  }

  /**
   * An entry with an empty route is ignored, so the holder doesn't get an empty string to navigate
   * to.
   */
  onMenuItemClick({ route }: MenuEntry): void {
    if (route) this.menuItemClick.emit(route);
  }

  resetAppClick(isAsked: boolean): void {
    this.resetApp.emit(isAsked);
  }
}
