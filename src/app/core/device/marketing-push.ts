import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { cleverTapPlugin } from '../analytics/clever-tap-plugin';

/** The messages that CleverTap pushes to customers. Nobody waits for it, and a browser has none. */
@Injectable({ providedIn: 'root' })
export class MarketingPush {
  /** On iOS it finds the phone by itself. */
  reach(token: string): void {
    if (Capacitor.getPlatform() !== 'android') return;
    cleverTapPlugin.setPushToken({ token }).catch(() => undefined);
  }

  allow(isWanted: boolean): void {
    cleverTapPlugin.setProfile({ 'MSG-push': isWanted }).catch(() => undefined);
  }
}
