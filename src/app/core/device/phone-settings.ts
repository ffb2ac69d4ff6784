import { Injectable } from '@angular/core';
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings';

/** The phone's own settings pages. False when they stay closed: a browser has none that a page could open. */
@Injectable({ providedIn: 'root' })
export class PhoneSettings {
  /** Where the position is switched on for the whole phone. */
  openLocation(): Promise<boolean> {
    return this.open(AndroidSettings.Location, IOSSettings.LocationServices);
  }

  /** Where this app's permissions stand. */
  openApp(): Promise<boolean> {
    return this.open(AndroidSettings.ApplicationDetails, IOSSettings.App);
  }

  openNotifications(): Promise<boolean> {
    return this.open(AndroidSettings.AppNotification, IOSSettings.App);
  }

  private open(optionAndroid: AndroidSettings, optionIOS: IOSSettings): Promise<boolean> {
    return NativeSettings.open({ optionAndroid, optionIOS }).then(
      () => true,
      () => false,
    );
  }
}
