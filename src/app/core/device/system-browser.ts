import { Injectable } from '@angular/core';
import { AppLauncher } from '@capacitor/app-launcher';

/** The phone's own browser, outside the app; it hands links to a store on to that store. */
@Injectable({ providedIn: 'root' })
export class SystemBrowser {
  /** Nobody learns whether the phone could open it. */
  open(url: string): void {
    AppLauncher.openUrl({ url }).catch(() => undefined);
  }
}
