/*
 * Shows, plans and takes back notifications through Capacitor's plugin. It is best effort: a
 * refused permission or a failing plugin call ends quietly, so callers can't tell from the promise
 * whether anything was shown.
 */
import { Injectable } from '@angular/core';
import { LocalNotifications } from '@capacitor/local-notifications';
import { LocalNotificationId } from '../records/local-notification-id';
import { LocalNotificationRepository } from '../repositories/local-notification.repository';

@Injectable({ providedIn: 'root' })
export class NativeLocalNotificationRepository extends LocalNotificationRepository {
  override async hasPermission(): Promise<boolean> {
    try {
      return (await LocalNotifications.checkPermissions()).display === 'granted';
    } catch {
      return false; // a browser without notifications
    }
  }

  /**
   * Only checks the permission and doesn't ask for it. Without `at` the `schedule` field is
   * undefined and the notification is shown at once.
   */
  override async schedule(title: string, body: string, id: LocalNotificationId, at?: Date): Promise<void> {
    if (!(await this.hasPermission())) return;
    // This type has no buttons: a tap brings the app to the front.
    const notification = { id, title, body, actionTypeId: 'OPEN_APP', schedule: at && { at } };
    await LocalNotifications.schedule({ notifications: [notification] }).catch(() => undefined);
  }

  /**
   * Covers both states: one already on the screen and one still waiting for its time. Each call
   * swallows its own failure, so the second runs even when the first fails.
   */
  override async cancel(id: LocalNotificationId): Promise<void> {
    await LocalNotifications.removeDeliveredNotificationsById({ ids: [id] }).catch(() => undefined);
    await LocalNotifications.cancel({ notifications: [{ id }] }).catch(() => undefined);
  }
}
