/*
 * Holds the state behind the header of a main tab: whom to greet and how, whether there are
 * notifications and whether the side menu is open. User and notifications are signals shared with
 * their services, while the menu signal belongs to this header alone. Opening the notifications
 * also closes the menu.
 */
import { Component, booleanAttribute, computed, inject, input, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { NotificationsService } from '../../../promotions/stores/notifications.service';
import { CapitalizeFirstLetterPipe } from '../../pipes/capitalize-first-letter.pipe';
import { SideMenuComponent } from '../side-menu/side-menu.component';
import { greetingAt } from './greeting-at';

/** The legacy kit's header of a main tab: logo, greeting, notifications and the side menu. */
@Component({
  selector: 'app-bar-with-menu',
  imports: [CapitalizeFirstLetterPipe, IonIcon, SideMenuComponent],
  templateUrl: './app-bar-with-menu.component.html',
  styleUrl: './app-bar-with-menu.component.scss',
  host: {
    '[class]': 'role()',
    '[attr.role]': 'null', // the look's name is no role that a screen reader knows
  },
})
export class AppBarWithMenuComponent {
  /**
   * Becomes the host's class, so its values must match the stylesheet's names.
   */
  readonly role = input<'primary' | 'secondary' | 'tertiary'>('primary');
  readonly showGreetingLabel = input(false, { transform: booleanAttribute });
  readonly isSearchPage = input(false, { transform: booleanAttribute });
  readonly noSafeArea = input(false, { transform: booleanAttribute });

  private readonly connectivity = inject(ConnectivityState);
  private readonly navigation = inject(NavController);

  /**
   * Taken once on creation; a header created at 11:59 says "bom dia" for as long as it lives.
   */
  protected readonly greetingLabel = greetingAt(new Date());
  protected readonly hasNotifications = inject(NotificationsService).hasNotifications;
  protected readonly menuOpened = signal(false);
  protected readonly user = inject(SessionService).currentUser;
  /**
   * Needs a name even to show a nickname, which then wins. An empty nickname falls back to the
   * first name, and an empty result means nobody is greeted.
   */
  protected readonly greetedName = computed(() => {
    const user = this.user();
    return this.showGreetingLabel() && user?.name ? user.nickname || user.getFirstName() : '';
  });

  protected openMenu(): void {
    this.menuOpened.set(true);
  }

  protected async goToNotificationPage(): Promise<void> {
    // Comes before the network check, so the menu closes offline as well.
    this.menuOpened.set(false);
    if (this.connectivity.isConnected()) await this.navigation.navigateForward(RouteNames.notification);
  }
}
