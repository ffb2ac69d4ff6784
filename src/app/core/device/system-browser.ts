import { Injectable } from '@angular/core';
import { AppLauncher } from '@capacitor/app-launcher';
import { Capacitor } from '@capacitor/core';

/** The phone's own browser, outside the app; it hands links to a store, a map or another app on to them. */
@Injectable({ providedIn: 'root' })
export class SystemBrowser {
  /** Nobody learns whether the phone could open it. */
  open(url: string): void {
    const isForAnotherApp = !url.startsWith('http');
    // In a browser such a link would leave an empty tab behind.
    if (isForAnotherApp && !Capacitor.isNativePlatform()) location.assign(url);
    else AppLauncher.openUrl({ url }).catch(() => undefined);
  }
}
