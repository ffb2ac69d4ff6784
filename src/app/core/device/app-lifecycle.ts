import { Injectable } from '@angular/core';
import { App } from '@capacitor/app';

/** When the app comes to the front, on the phone or as a browser's tab. */
@Injectable({ providedIn: 'root' })
export class AppLifecycle {
  onActive(listener: () => void): void {
    void App.addListener('appStateChange', ({ isActive }) => {
      if (isActive) listener();
    });
  }
}
