import { Injectable } from '@angular/core';
import { FirebaseMessaging } from '@capacitor-firebase/messaging';
import { Capacitor } from '@capacitor/core';
import { cleverTapPlugin } from '../analytics/clever-tap-plugin';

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

/** CleverTap's own names come first; a message that was tapped has plain ones. */
function fromCleverTap(data: PushData): PushMessage {
  const text = (name: string): string | undefined =>
    typeof data[name] === 'string' ? data[name] : undefined;
  return {
    data,
    image: text('wzrk_bpds') ?? text('image'),
    body: text('nm') ?? text('body'),
    title: text('nt') ?? text('title'),
  };
}

function fromFirebase(
  notification: { data?: unknown; title?: string; body?: string },
  actionId?: string,
): PushMessage {
  const data = (notification.data as PushData | undefined) ?? { notification_type: 'toast' };
  return { data, title: notification.title, body: notification.body, actionId };
}

/** The push messages of the phone: Firebase's, and CleverTap's, which also reach the web view as events of the document. */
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
      listener(fromCleverTap(((event as CustomEvent).detail ?? event) as PushData));
    });
    cleverTapPlugin
      .addListener('onPushClicked', (data) => listener(fromCleverTap(data as PushData)))
      .catch(() => undefined); // the phone's project may be without CleverTap
  }
}
