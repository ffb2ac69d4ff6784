/*
 * Reads and writes the notification preferences of the API through one address: GET fetches the
 * groups, POST sends the changes. Both requests run inside `attempt`, so the caller gets an
 * `Either`, with the code of a server error kept in a `NotificationsFailure`.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { ServerError } from '../../core/errors/server-error';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import {
  NotificationPreferenceGroup,
  NotificationPreferenceUpdate,
} from '../records/notification-preference';
import { NotificationsFailure } from '../records/notifications.failure';
import { NotificationsRepository } from '../repositories/notifications.repository';

type Answer<Value> = Promise<Either<NotificationsFailure, Value>>;

/**
 * Built once, when the module loads, and named `url` so that both methods can pass it on by
 * shorthand.
 */
const url = `${environment.apiBaseURL}/notifications/preferences`;
const failed = ({ code }: ServerError): NotificationsFailure =>
  NotificationsFailure.failToCommunicateWithTheServer(code);

@Injectable({ providedIn: 'root' })
export class ApiNotificationsRepository extends NotificationsRepository {
  private readonly http = inject(CustomHttpClient);

  override getNotifcationsPreferences(): Answer<readonly NotificationPreferenceGroup[]> {
    return attempt(
      async () => answeredData(await this.http.get<{ data: NotificationPreferenceGroup[] }>({ url })),
      failed,
    );
  }

  /**
   * The list goes out as the body just as it came in. The answer's body is dropped, so a success
   * carries no value and fresh preferences take another read.
   */
  override setNotificationsPreference(data: readonly NotificationPreferenceUpdate[]): Answer<void> {
    return attempt(async () => {
      await this.http.post({ url, data });
    }, failed);
  }
}
