import { Injectable } from '@angular/core';
import { App, AppInfo } from '@capacitor/app';

/** The app as the phone knows it. A browser knows none: the question fails there. */
@Injectable({ providedIn: 'root' })
export class InstalledApp {
  info(): Promise<AppInfo> {
    return App.getInfo();
  }
}
