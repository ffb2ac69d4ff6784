import { Injectable } from '@angular/core';
import { App } from '@capacitor/app';

/** When the app comes to the front, on the phone or as a browser's tab. */
@Injectable({ providedIn: 'root' })
export class AppLifecycle {
  /** Gives the function that ends the listening. */
  onActive(listener: () => void): () => void {
    const handle = App.addListener('appStateChange', ({ isActive }) => {
      if (isActive) listener();
    });
    return () => void handle.then((listening) => listening.remove());
  }
}
