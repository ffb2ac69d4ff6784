import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

/** The picture that the phone itself shows until the app has drawn something; `capacitor.config.ts` limits it too. */
@Injectable({ providedIn: 'root' })
export class LaunchScreen {
  async hide(): Promise<void> {
    if (!Capacitor.isNativePlatform()) return;
    const { SplashScreen } = await import('@capacitor/splash-screen');
    await SplashScreen.hide();
  }
}
