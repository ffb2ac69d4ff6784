import { Injectable } from '@angular/core';
import { Device, DeviceInfo } from '@capacitor/device';

/** What the phone, or the browser, says it is. */
@Injectable({ providedIn: 'root' })
export class PhoneIdentity {
  /** Stays the same for as long as the app is installed. */
  async id(): Promise<string> {
    return (await Device.getId()).identifier;
  }

  info(): Promise<DeviceInfo> {
    return Device.getInfo();
  }
}
