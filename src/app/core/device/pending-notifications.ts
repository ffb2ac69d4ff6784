import { Injectable } from '@angular/core';
import { LocalNotifications } from '@capacitor/local-notifications';

/** What the app has asked the phone to show later. */
@Injectable({ providedIn: 'root' })
export class PendingNotifications {
  async cancelAll(): Promise<void> {
    const { notifications } = await LocalNotifications.getPending();
    if (notifications.length) await LocalNotifications.cancel({ notifications });
  }
}
