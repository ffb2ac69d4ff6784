import { Injectable, inject } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { ModalController } from '../../ui/modal/modal-controller';
import { AnalyticsProperties, AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { SystemBrowser } from '../../core/device/system-browser';
import { NavigationTarget, geoLink } from '../records/navigation-target';

/** Leads the driver to a place: Android has its own choice of navigation apps, elsewhere we offer one. */
@Injectable({ providedIn: 'root' })
export class RouteToPlaceService {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly browser = inject(SystemBrowser);
  private readonly modals = inject(ModalController);

  /** The properties are those of the event that tells of a navigation app opened on Android. */
  async open(target: NavigationTarget, properties: AnalyticsProperties): Promise<void> {
    if (Capacitor.getPlatform() === 'android') {
      void this.analytics.trackEvent('[navigation]_open_nav_app', properties);
      this.browser.open(geoLink(target));
      return;
    }
    const { MapAppModalComponent } = await import('../components/map-app-modal/map-app-modal.component');
    const modal = await this.modals.create({
      component: MapAppModalComponent,
      componentProps: { data: target },
      breakpoints: [0, 0.25],
      initialBreakpoint: 0.25,
    });
    await modal.present();
  }
}
