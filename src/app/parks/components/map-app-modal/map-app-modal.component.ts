/*
 * Offers the installed navigation apps and hands the place to the one that is tapped. The target
 * and the installed flags come in as inputs, from which the list of options is computed with a
 * ready link for each. A tap reports the choice, sends the app back to the home page, opens the
 * link and then dismisses the sheet.
 */
import { Component, computed, inject, input } from '@angular/core';
import { ModalController } from '../../../ui/modal/modal-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { InstalledNavigationApps } from '../../../core/device/navigation-apps';
import { SystemBrowser } from '../../../core/device/system-browser';
import { RouteNames } from '../../../core/routes/route-names';
import { NavigationTarget } from '../../records/navigation-target';

interface NavigationAppOption {
  readonly appIcon: string;
  readonly appName: string;
  readonly appUrl: string;
  /** Its name in analytics. */
  readonly platform: string;
}

/** The navigation apps on this phone that can lead to the place, as a sheet. */
@Component({
  selector: 'app-map-app-modal',
  template: `
    <h2 class="display-xs-bold">Navegar com</h2>
    <ul>
      @for (option of buttons(); track option.platform) {
        <li>
          <button type="button" class="text-sm-regular" (click)="onClickButton(option)">
            <img [src]="option.appIcon" [alt]="option.appName" width="48" height="48" />
            <span aria-hidden="true">{{ option.appName }}</span>
          </button>
        </li>
      }
    </ul>
  `,
  styleUrl: './map-app-modal.component.scss',
})
export class MapAppModalComponent {
  readonly data = input.required<NavigationTarget>();
  readonly installed = input.required<InstalledNavigationApps>();

  private readonly analytics = inject(AnalyticsRepository);
  private readonly browser = inject(SystemBrowser);
  private readonly modals = inject(ModalController);
  private readonly navigation = inject(NavController);

  /**
   * Computed again when either input changes. With no app installed the list is empty, and only
   * the heading shows.
   */
  protected readonly buttons = computed(() => optionsFor(this.data(), this.installed()));

  /**
   * Neither analytics nor the navigation is awaited, so the link opens within the tap itself. Only
   * the dismissal is waited for, as the last step.
   */
  protected async onClickButton({ platform, appUrl }: NavigationAppOption): Promise<void> {
    const { address, parkId } = this.data();
    void this.analytics.trackEvent('[navigation]_open_nav_app', { platform, address, parkId });
    void this.navigation.navigateRoot(RouteNames.home.main);
    this.browser.open(appUrl);
    await this.modals.dismiss();
  }
}

function optionsFor(
  { address, latitude, longitude }: NavigationTarget,
  { appleMaps, googleMaps, waze }: InstalledNavigationApps,
): NavigationAppOption[] {
  // Encoding keeps characters such as '&' inside the query value: 'Rua A & B, 1' becomes
  // 'Rua%20A%20%26%20B%2C%201'.
  const place = encodeURIComponent(address);
  const point = `${latitude},${longitude}`;
  // An app that isn't installed leaves false in its place, which the filter at the end removes.
  // The order here is the order of the buttons.
  return [
    appleMaps && {
      appIcon: 'assets/icons/apple-maps-icon.svg',
      appName: 'Apple Maps',
      appUrl: `maps://maps.apple.com/?q=${place}`,
      platform: 'apple-maps',
    },
    googleMaps && {
      appIcon: 'assets/icons/google-maps-icon.svg',
      appName: 'Google Maps',
      appUrl: `comgooglemaps://?q=${place}&center=${point}`,
      platform: 'google-maps',
    },
    waze && {
      appIcon: 'assets/icons/waze-icon.svg',
      appName: 'Waze',
      appUrl: `https://waze.com/ul?q=${place}&ll=${point}&navigate=yes`,
      platform: 'waze-maps',
    },
  ].filter((option) => option !== false);
}
