import { LocalNotificationId } from '../records/local-notification-id';

/** Notifications that the app puts on the phone without a server. What the phone refuses is left out quietly. */
export abstract class LocalNotificationRepository {
  /** Never asks the user. */
  abstract hasPermission(): Promise<boolean>;
  /** At once, unless a later moment is given; needs the permission. */
  abstract schedule(title: string, body: string, id: LocalNotificationId, at?: Date): Promise<void>;
  /** Takes it back, whether it is shown already or still to come. */
  abstract cancel(id: LocalNotificationId): Promise<void>;
}
