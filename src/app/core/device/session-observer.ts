import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

/** Asks iOS, once, whether the app may tell the advertising networks that brought the user. */
@Injectable({ providedIn: 'root' })
export class SessionObserver {
  async requestiOSAppTracking(): Promise<void> {
    if (Capacitor.getPlatform() !== 'ios') return;
    const { AppTrackingTransparency } = await import('@capgo/capacitor-app-tracking-transparency');
    const { status } = await AppTrackingTransparency.getStatus();
    if (status === 'notDetermined') await AppTrackingTransparency.requestPermission();
  }
}
