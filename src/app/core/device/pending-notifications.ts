import { Injectable } from '@angular/core';
import { LocalNotifications } from '@capacitor/local-notifications';

/** What the app has asked the phone to show later. */
@Injectable({ providedIn: 'root' })
export class PendingNotifications {
  /** Starts it; nobody waits, and a browser that shows no notifications has none to cancel. */
  cancelAll(): void {
    this.cancelPending().catch(() => undefined);
  }

  private async cancelPending(): Promise<void> {
    const { notifications } = await LocalNotifications.getPending();
    if (notifications.length) await LocalNotifications.cancel({ notifications });
  }
}
