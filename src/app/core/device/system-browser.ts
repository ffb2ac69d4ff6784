import { Injectable } from '@angular/core';
import { AppLauncher } from '@capacitor/app-launcher';
import { Capacitor } from '@capacitor/core';

const GEO = 'geo:';

/** The phone's own browser, outside the app; it hands links to a store, a map or another app on to them. */
@Injectable({ providedIn: 'root' })
export class SystemBrowser {
  /** Nobody learns whether the phone could open it. */
  open(url: string): void {
    const link = this.hasMapApp() ? url : mapPageOf(url);
    const isForAnotherApp = !link.startsWith('http');
    // In a browser such a link would leave an empty tab behind.
    if (isForAnotherApp && !Capacitor.isNativePlatform()) location.assign(link);
    else AppLauncher.openUrl({ url: link }).catch(() => undefined);
  }

  /** Browsers elsewhere than on Android find nobody to hand a place to. */
  private hasMapApp(): boolean {
    return Capacitor.isNativePlatform() || /android/i.test(navigator.userAgent);
  }
}

/** The way to the place of a "geo:" link, as a web page; other links stay as they are. */
function mapPageOf(url: string): string {
  if (!url.startsWith(GEO)) return url;
  const [point = ''] = url.slice(GEO.length).split('?');
  return `https://www.google.com/maps/dir/?api=1&destination=${encodeURIComponent(point)}`;
}
