/*
 * Starts the app's background work in one pass: listeners on the document, the router and the
 * notifications, a start counter, geofences, remote configuration and the early loading of
 * overlays. Steps marked with void aren't awaited, so a slow one doesn't hold up the next. Two of
 * the listeners depend on the router's events, which aren't replayed, so run has to be called
 * before the first navigation ends. Code that is needed later or not on each start is imported on
 * demand and its service fetched through the injector.
 */
import { Injectable, Injector, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { Capacitor } from '@capacitor/core';
import { filter, first } from 'rxjs';
import { AnalyticsRepository } from './core/analytics/analytics.repository';
import { BackgroundLocation } from './core/device/background-location';
import { PushMessage, PushMessages } from './core/device/push-messages';
import { ignoreSecondTaps } from './core/device/second-tap';
import { SessionObserver } from './core/device/session-observer';
import { StayNotificationActions } from './core/device/stay-notification-actions';
import { environment } from './core/environment/environment';
import { RemoteConfig } from './core/remote-config/remote-config';
import { keepDeveloperRoute } from './core/routes/developer-route';
import { isSplashAddress } from './core/routes/is-splash-address';
import { takeFocusAlong } from './core/routes/take-focus-along';
import { StorageRepository } from './core/storage/storage.repository';
import { startToBeOver } from './core/time/start-to-be-over';
import { MissingCodeNotice } from './missing-code-notice';
import { GeolocationRepository } from './parks/repositories/geolocation.repository';
import { BackgroundFetchService } from './stays/services/background-fetch.service';
import { ZibPassRepository } from './subscription/repositories/zib-pass.repository';

/** What the app sets up once its root component exists. The steps run side by side with the first navigation. */
@Injectable({ providedIn: 'root' })
export class AppSetup {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly backgroundFetch = inject(BackgroundFetchService);
  private readonly backgroundLocation = inject(BackgroundLocation);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly injector = inject(Injector);
  private readonly missingCode = inject(MissingCodeNotice);
  private readonly pushMessages = inject(PushMessages);
  private readonly remoteConfig = inject(RemoteConfig);
  private readonly router = inject(Router);
  private readonly sessionObserver = inject(SessionObserver);
  private readonly stayActions = inject(StayNotificationActions);
  private readonly storage = inject(StorageRepository);

  run(): void {
    if (!environment.production) keepDeveloperRoute();
    if (!navigator.webdriver) ignoreSecondTaps(document); // no browser test reads before it taps
    takeFocusAlong(document);
    this.missingCode.listen();
    void this.startGeofences();
    void this.countStart();
    this.trackPages();
    this.followSession();
    void this.listenToNotifications();
    void this.remoteConfig.refresh();
    void this.sessionObserver.requestiOSAppTracking();
    void this.prepareStatusBar();
    void this.backgroundFetch.init();
    void this.fetchOverlays();
  }

  /**
   * Does nothing unless the permission is already granted. The catch covers the permission query
   * as well as the setup, so a failure in either ends quietly.
   */
  private async startGeofences(): Promise<void> {
    try {
      if ((await this.backgroundLocation.permission()) !== 'granted') return;
      await this.geolocation.backgroundLocationGrantedSetupGeofence();
    } catch {
      // A browser watches no areas.
    }
  }

  private async countStart(): Promise<void> {
    // A device without a stored count starts from 0 and stores 1; a stored 4 becomes 5.
    const starts = (await this.storage.read('openedAppCount')) ?? 0;
    await this.storage.setStorage('openedAppCount', starts + 1);
  }

  /**
   * Reports url, the address as it was asked for, not the one a redirect led to. The subscription
   * is never ended and lasts as long as the app.
   */
  private trackPages(): void {
    this.router.events
      .pipe(filter((event) => event instanceof NavigationEnd))
      .subscribe(({ url }) => void this.analytics.trackView(url));
  }

  /** The splash page sees to the session itself, once it knows that this version may run. */
  private followSession(): void {
    // first ends the subscription after one match, so later navigations don't start the follower
    // again.
    const firstPage = this.router.events.pipe(first((event) => event instanceof NavigationEnd));
    // Looks at the address after redirects, because the empty path and unknown addresses end on
    // the splash page without naming it in url.
    firstPage.subscribe(async ({ urlAfterRedirects }) => {
      if (isSplashAddress(urlAfterRedirects)) return;
      const { SessionFollowerService } = await import('./entry/services/start-up/session-follower.service');
      // After an await there is no injection context left, so inject() would throw here; the
      // stored injector still works.
      this.injector.get(SessionFollowerService).start();
    });
  }

  private async listenToNotifications(): Promise<void> {
    // Each message is routed, but only a tap counts as a click in the analytics. The stay actions
    // are listened to only after this call has resolved.
    await this.pushMessages.listen((message) => {
      void this.route(message);
      if (message.actionId === 'tap') this.trackTap(message);
    });
    // The repository is looked up when an action arrives, not when the app starts.
    await this.stayActions.listen(() => this.injector.get(ZibPassRepository).cancelAllPendingNotifications());
  }

  private async route(message: PushMessage): Promise<void> {
    // Loaded with the first message; later ones get the same module from the cache.
    const { PushRouting } = await import('./push-routing');
    await this.injector.get(PushRouting).processPush(message);
  }

  /**
   * A message without data falls back to an empty object. The || also replaces empty strings, so a
   * title of '' is reported as 'no-title'.
   */
  private trackTap({ data = {} }: PushMessage): void {
    void this.analytics.trackEvent('[engagement]_click_push', {
      push_id: data['push_id'] || 'no-id',
      push_title: data['title'] || 'no-title',
      push_body: data['body'] || 'no-body',
    });
  }

  private async prepareStatusBar(): Promise<void> {
    if (Capacitor.getPlatform() !== 'ios') return;
    const { StatusBar } = await import('@capacitor/status-bar');
    // Makes the web view begin below the status bar instead of under it. If the plugin refuses,
    // the app goes on with the bar as it is.
    await StatusBar.setOverlaysWebView({ overlay: false }).catch(() => undefined);
  }

  /** Before somebody waits for them, or has lost the network and is to be told so. */
  private async fetchOverlays(): Promise<void> {
    await startToBeOver();
    // allSettled lets one failed load pass without stopping the other two. What has loaded stays
    // in the module cache, so a later import needs no network.
    await Promise.allSettled([
      import('@ionic/angular/loading-controller'),
      import('@ionic/angular/toast-controller'),
      import('./ui/modal/modal-controller'),
    ]);
  }
}
