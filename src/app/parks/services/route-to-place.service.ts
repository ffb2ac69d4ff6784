/*
 * Opens a place in a map by one of two ways. On Android, or when no navigation app is reported, a
 * geo link goes to the system; otherwise a modal lists the apps that were found. Only the geo link
 * is tracked here, and only the fallback without apps goes on to the home page.
 */
import { Injectable, inject } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsProperties, AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { InstalledNavigationApps, NavigationApps } from '../../core/device/navigation-apps';
import { SystemBrowser } from '../../core/device/system-browser';
import { RouteNames } from '../../core/routes/route-names';
import { ModalController } from '../../ui/modal/modal-controller';
import { NavigationTarget, geoLink } from '../records/navigation-target';

/**
 * Stands in when the phone can't say what is installed, so that a failed question ends like an
 * empty answer.
 */
const NO_APPS: InstalledNavigationApps = { appleMaps: false, googleMaps: false, waze: false };

/** Leads the driver to a place: Android has its own choice of navigation apps, elsewhere we offer one. */
@Injectable({ providedIn: 'root' })
export class RouteToPlaceService {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly apps = inject(NavigationApps);
  private readonly browser = inject(SystemBrowser);
  private readonly modals = inject(ModalController);
  private readonly navigation = inject(NavController);

  /** The properties are those of the event that tells of a navigation app opened on Android. */
  async open(target: NavigationTarget, properties: AnalyticsProperties): Promise<void> {
    // Returns before the installed apps are asked for: the geo link is enough here, and the
    // current page stays.
    if (Capacitor.getPlatform() === 'android') {
      this.openPhoneMap(target, properties);
      return;
    }
    const installed = await this.apps.installed().catch(() => NO_APPS);
    if (Object.values(installed).includes(true)) {
      await this.offerApps(target, installed);
    } else {
      // The caller's properties describe the Android event, so this way sends its own, marked
      // `DEFAULT`.
      this.openPhoneMap(target, { platform: 'DEFAULT', address: target.address, parkId: target.parkId });
      await this.navigation.navigateRoot(RouteNames.home.main);
    }
  }

  private openPhoneMap(target: NavigationTarget, properties: AnalyticsProperties): void {
    // Not awaited: the map opens without waiting for the event to be sent.
    void this.analytics.trackEvent('[navigation]_open_nav_app', properties);
    this.browser.open(geoLink(target));
  }

  private async offerApps(data: NavigationTarget, installed: InstalledNavigationApps): Promise<void> {
    // Imported on demand, so the modal's code is loaded only once there are apps to offer.
    const { MapAppModalComponent } = await import('../components/map-app-modal/map-app-modal.component');
    const modal = await this.modals.create({
      component: MapAppModalComponent,
      componentProps: { data, installed },
      breakpoints: [0, 0.25],
      initialBreakpoint: 0.25,
    });
    await modal.present();
  }
}
