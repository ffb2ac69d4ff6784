/*
 * Registers a notification action with the phone and calls back when the user chooses it. In a
 * browser it returns before the plugin is even loaded.
 */
import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

const OPEN_STAY = 'OPEN_STAY';
const CLOSE_STAY = 'close-stay';

/** The button that the phone shows under the notification of a running stay. */
@Injectable({ providedIn: 'root' })
export class StayNotificationActions {
  async listen(onLeftTheGarage: () => void): Promise<void> {
    if (!Capacitor.isNativePlatform()) return;
    const { LocalNotifications } = await import('@capacitor/local-notifications');
    await LocalNotifications.registerActionTypes({
      types: [
        { id: OPEN_STAY, actions: [{ id: CLOSE_STAY, title: 'Já saí da garagem', destructive: true }] },
      ],
    });
    await LocalNotifications.addListener('localNotificationActionPerformed', ({ actionId }) => {
      // A plain tap on a notification arrives here too, with another action id, and is passed
      // over.
      if (actionId === CLOSE_STAY) onLeftTheGarage();
    });
  }
}
