import { Injectable } from '@angular/core';
import { FirebaseMessaging } from '@capacitor-firebase/messaging';
import { PermissionState } from '@capacitor/core';
import { LocalNotifications } from '@capacitor/local-notifications';

export interface NotificationPermissions {
  /** Messages that are pushed to the phone. */
  readonly receive: PermissionState;
  /** Notifications of the app's own. */
  readonly display: PermissionState;
}

/** Whether the phone shows what the app has to tell, and where a push reaches it. */
@Injectable({ providedIn: 'root' })
export class NotificationPermission {
  async current(): Promise<NotificationPermissions> {
    const [{ receive }, { display }] = await Promise.all([
      FirebaseMessaging.checkPermissions(),
      LocalNotifications.checkPermissions(),
    ]);
    return { receive, display };
  }

  async ask(): Promise<PermissionState> {
    return (await FirebaseMessaging.requestPermissions()).receive;
  }

  async pushToken(): Promise<string> {
    return (await FirebaseMessaging.getToken()).token;
  }
}
