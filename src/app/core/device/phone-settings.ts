import { Injectable } from '@angular/core';
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings';

/** The phone's own settings pages. A browser has none that a page could open. */
@Injectable({ providedIn: 'root' })
export class PhoneSettings {
  /** Where the position is switched on for the whole phone. */
  openLocation(): Promise<void> {
    return this.open(AndroidSettings.Location, IOSSettings.LocationServices);
  }

  /** Where this app's permissions stand. */
  openApp(): Promise<void> {
    return this.open(AndroidSettings.ApplicationDetails, IOSSettings.App);
  }

  openNotifications(): Promise<void> {
    return this.open(AndroidSettings.AppNotification, IOSSettings.App);
  }

  private async open(optionAndroid: AndroidSettings, optionIOS: IOSSettings): Promise<void> {
    await NativeSettings.open({ optionAndroid, optionIOS }).catch(() => undefined);
  }
}
