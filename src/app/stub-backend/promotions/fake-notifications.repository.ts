/*
 * Reports an empty list of notification preferences and accepts every change with a Right. Changes
 * are not kept, so the list is still empty after one.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { NotificationPreferenceGroup } from '../../promotions/records/notification-preference';
import { NotificationsRepository } from '../../promotions/repositories/notifications.repository';

@Injectable({ providedIn: 'root' })
export class FakeNotificationsRepository extends NotificationsRepository {
  override getNotifcationsPreferences = async (): Promise<
    Either<never, readonly NotificationPreferenceGroup[]>
  > => Right([]);

  /**
   * Declares no parameters, which TypeScript allows in an override; whatever the caller passes is
   * dropped.
   */
  override setNotificationsPreference = async (): Promise<Either<never, void>> => Right();
}
