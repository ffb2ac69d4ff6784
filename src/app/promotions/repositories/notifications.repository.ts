/*
 * Sets out how notification preferences are read and changed, with failures handed back in an
 * Either.
 */
import { Either } from '../../core/either/either';
import {
  NotificationPreferenceGroup,
  NotificationPreferenceUpdate,
} from '../records/notification-preference';
import { NotificationsFailure } from '../records/notifications.failure';

type Answer<Value> = Promise<Either<NotificationsFailure, Value>>;

/** Which notifications the user wants. No operation throws. */
export abstract class NotificationsRepository {
  abstract getNotifcationsPreferences(): Answer<readonly NotificationPreferenceGroup[]>;
  /**
   * Takes a list, so several preferences can change in one call; success brings no new state back.
   */
  abstract setNotificationsPreference(updates: readonly NotificationPreferenceUpdate[]): Answer<void>;
}
