/*
 * Draws the app's main menu from a list of entries, narrowed by session, plan and feature flags,
 * and acts on a tapped entry. Whether the menu is open is the holder's state: the class emits
 * `closeController` and then waits for `menuOpened` to come back false. That change ends the
 * effect which holds the back button, the drag and the overlay entry for as long as the menu is
 * open. Going to a page therefore has a fixed order: ask for closing, let a render pass, then
 * navigate.
 */
import {
  Component,
  ElementRef,
  Injector,
  afterNextRender,
  afterRenderEffect,
  computed,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { Router } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { GestureController } from '@ionic/angular/gesture-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { isFeatureEnabled } from '../../../core/remote-config/is-feature-enabled';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { AppVersionRepository } from '../../../entry/repositories/app-version.repository';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { openAlert } from '../../alert/open-alert';
import { BackButton } from '../../overlay/back-button';
import { OpenOverlays } from '../../overlay/open-overlays';
import { AppResetService } from './app-reset.service';
import { DragAside } from './drag-aside';
import {
  MANAGE_NOTIFICATIONS,
  PARK_INDICATION,
  SIDE_MENU_ITEMS,
  SIGN_OUT,
  SideMenuItem,
} from './side-menu-items';
import { MenuGroup, SideNavigationComponent } from './side-navigation.component';

/** The app's main menu, which slides in from the left over the page that holds it. */
@Component({
  selector: 'app-side-bar',
  imports: [SideNavigationComponent],
  providers: [AppResetService],
  templateUrl: './side-bar.component.html',
  styleUrl: './side-bar.component.scss',
  host: { '(keydown.escape)': 'closeMenu()' },
})
export class SideBarComponent {
  readonly menuOpened = input(false);
  /** Asks the holder to set `menuOpened` to false. */
  readonly closeController = output<void>();

  private readonly alerts = inject(AlertController);
  private readonly analytics = inject(AnalyticsRepository);
  private readonly backButton = inject(BackButton);
  private readonly injector = inject(Injector);
  private readonly openOverlays = inject(OpenOverlays);
  private readonly reset = inject(AppResetService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly zibPass = inject(ZibPassStateService);

  private readonly layer = viewChild.required<ElementRef<HTMLElement>>('layer');
  private readonly panel = viewChild.required<ElementRef<HTMLElement>>('panel');
  private readonly menu = signal(SIDE_MENU_ITEMS);

  protected readonly drag = new DragAside(inject(GestureController));
  protected readonly version = inject(AppVersionRepository).getNamedAppVersion();

  /**
   * A group that the filter leaves empty is dropped as a whole, else the navigation would draw a
   * divider for nothing. Signed out, for example, the second group has no entry left, so three of
   * the four groups remain, with two dividers between them.
   */
  protected readonly groups = computed((): MenuGroup[] =>
    this.menu()
      .map((group) => group.filter((item) => this.shouldShowMenuItem(item)))
      .filter((group) => group.length > 0)
      .map((group) => ({
        items: group.map(({ label, iconPath, route }) => ({ title: label, icon: iconPath, route })),
      })),
  );

  /**
   * With `||` an empty nickname falls back to the first name as well, not just a missing one.
   * Without a user the result is undefined, and the greeting has no name.
   */
  protected readonly userName = computed(() => {
    const user = this.session.currentUser();
    return user?.nickname || user?.getFirstName();
  });

  constructor() {
    void this.applyFeatureFlags();
    // Runs after rendering, because `holdScreen` needs the elements of the view. The cleanup runs
    // when `menuOpened` changes or the component is destroyed, so the holds never outlast the open
    // menu.
    afterRenderEffect((onCleanup) => {
      if (this.menuOpened()) onCleanup(this.holdScreen());
    });
  }

  /** Leads to an entry's page; an entry may also stand for signing out. */
  async goToPath(route: string): Promise<void> {
    void this.analytics.trackEvent('[home]_click_menu_item', { item: route });
    this.closeMenu();
    if (route === SIGN_OUT) {
      await this.signOut();
      return;
    }
    await this.whenClosed();
    // A paused plan counts as a plan here. With neither an active nor a paused one, a tap on the
    // `zibPass.central` entry leads to `zibPass.details`; other routes pass through unchanged.
    const hasPlan = this.zibPass.hasZibPass() || this.zibPass.isPaused();
    const isOfferDue = route === RouteNames.zibPass.central && !hasPlan;
    await this.router.navigate(['/', isOfferDue ? RouteNames.zibPass.details : route]);
  }

  closeMenu(): void {
    this.closeController.emit();
  }

  /**
   * A tap beside the alert doesn't dismiss it, so the user has to pick a button. "Não" has no
   * handler and changes nothing; the handler of "Sim" returns no promise, so the alert has nothing
   * to wait for.
   */
  async signOut(): Promise<void> {
    await openAlert(this.alerts, {
      backdropDismiss: false,
      header: 'Fazer logout?',
      message: 'Deseja realmente fazer logout?',
      buttons: [
        { text: 'Não' },
        { text: 'Sim', handler: () => void this.session.signOut({ urlToRedirect: RouteNames.landing }) },
      ],
    });
  }

  protected onResetApp(): void {
    void this.reset.countTap();
  }

  /**
   * Each condition can only hide an entry; one that isn't set lets it pass. Signed out means
   * exactly `undefined`, so "Fazer login" shows then and "Sair" doesn't.
   */
  private shouldShowMenuItem(item: SideMenuItem): boolean {
    const isSignedIn = this.session.currentUser() !== undefined;
    return (
      item.enabled &&
      (!item.vantroPassOnly || this.zibPass.hasZibPass()) &&
      (!item.signedInOnly || isSignedIn) &&
      (!item.signedOutOnly || !isSignedIn)
    );
  }

  /**
   * Until both flags have arrived, the defaults of the list hold: the parking entry is hidden, the
   * one for notifications is enabled. The parking flag is turned round, since the entry is for
   * when the banner doesn't carry the indication.
   */
  private async applyFeatureFlags(): Promise<void> {
    const [isIndicationInBanner, canManageNotifications] = await Promise.all([
      isFeatureEnabled('parkingIndicationBanner'),
      isFeatureEnabled('ManageNotifications'),
    ]);
    this.enable(PARK_INDICATION, !isIndicationInBanner);
    this.enable(MANAGE_NOTIFICATIONS, canManageNotifications);
  }

  /**
   * The label is the key. Groups and the matching entry are copied, because the signal starts with
   * the shared constant `SIDE_MENU_ITEMS`, which must stay as it is, and needs a new array to
   * notice a change.
   */
  private enable(label: string, enabled: boolean): void {
    this.menu.update((groups) =>
      groups.map((group) => group.map((item) => (item.label === label ? { ...item, enabled } : item))),
    );
  }

  /** While the menu is open, the focus stays inside, and a drag or the back button closes it. */
  private holdScreen(): () => void {
    const [layer, panel] = [this.layer().nativeElement, this.panel().nativeElement];
    const isOnPageLeft = (): boolean => layer.closest('.ion-page-hidden') !== null; // a push may lead away
    // Each hold hands back its own release. When another page covers this one, the back button's
    // press is passed on instead of closing a menu that nobody sees.
    const releases = [
      this.backButton.hold((pass) => (isOnPageLeft() ? pass() : this.closeMenu())),
      this.drag.follow(layer, panel, () => this.closeMenu()),
      () => this.openOverlays.remove(layer),
    ];
    this.openOverlays.add(layer, panel);
    return () => releases.forEach((release) => release());
  }

  /** Ionic stops drawing a page as soon as it is left: what is to change on it has to have changed before. */
  private whenClosed(): Promise<void> {
    return new Promise((resolve) => afterNextRender({ read: () => resolve() }, { injector: this.injector }));
  }
}
