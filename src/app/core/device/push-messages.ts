import { Injectable } from '@angular/core';
import { FirebaseMessaging } from '@capacitor-firebase/messaging';
import { Capacitor } from '@capacitor/core';

type PushData = Readonly<Record<string, unknown>>;

/** A push message, whichever service brought it. All fields of `data` are optional. */
export interface PushMessage {
  readonly data?: PushData;
  readonly title?: string;
  readonly body?: string;
  readonly image?: string;
  /** What the user chose on the notification; "tap" for a plain tap. */
  readonly actionId?: string;
}

const text = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);

function fromFirebase(
  notification: { data?: unknown; title?: string; body?: string },
  actionId?: string,
): PushMessage {
  const data = (notification.data as PushData | undefined) ?? { notification_type: 'toast' };
  return { data, title: notification.title, body: notification.body, actionId };
}

/** The push messages of the phone: Firebase's, and CleverTap's, which reach the web view as events of the document. */
@Injectable({ providedIn: 'root' })
export class PushMessages {
  async listen(listener: (message: PushMessage) => void): Promise<void> {
    if (!Capacitor.isNativePlatform()) return;

    await FirebaseMessaging.addListener('notificationReceived', ({ notification }) =>
      listener(fromFirebase(notification)),
    );
    await FirebaseMessaging.addListener('notificationActionPerformed', ({ notification, actionId }) =>
      listener(fromFirebase(notification, actionId)),
    );
    document.addEventListener('onPushNotification', (event) => {
      const data = ((event as CustomEvent).detail ?? event) as PushData;
      listener({ data, image: text(data['wzrk_bpds']), body: text(data['nm']), title: text(data['nt']) });
    });
  }
}
