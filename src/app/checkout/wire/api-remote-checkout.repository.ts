/*
 * Talks to the backend about ending a stay remotely and hands each outcome back as an `Either`.
 * Public methods wrap their work in `attempt` or `attemptAnswer`, together with the failure to
 * report. Both reading methods go through `getRequests`; its records are then mapped for display
 * or reduced to one notification by `notificationAbout`. The stored `remoteCheckoutStatus` links
 * the calls: creating a request sets it to pending, paying deletes it, and the notification reads
 * and updates it.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt, attemptAnswer } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { toQueryString } from '../../core/http/to-query-string';
import { StorageRepository } from '../../core/storage/storage.repository';
import { RemoteCheckoutApiRecord } from '../records/remote-checkout-api-record';
import { RemoteCheckoutNotification } from '../records/remote-checkout-notification';
import {
  RemoteCheckoutCreateRequest,
  RemoteCheckoutFilter,
  RemoteCheckoutRequest,
} from '../records/remote-checkout-request';
import { RemoteCheckoutStatus } from '../records/remote-checkout-status';
import { RemoteCheckoutFailure } from '../records/remote-checkout.failure';
import { RemoteCheckoutRepository } from '../repositories/remote-checkout.repository';
import { OPEN_REQUESTS, notificationAbout } from './notification-about';
import { toRemoteCheckoutRequests } from './to-remote-checkout-requests';

type Answer<Value> = Promise<Either<RemoteCheckoutFailure, Value>>;

const REQUESTS_URL = `${environment.apiBaseURL}/remote-checkouts`;

@Injectable({ providedIn: 'root' })
export class ApiRemoteCheckoutRepository extends RemoteCheckoutRepository {
  private readonly http = inject(CustomHttpClient);
  private readonly storage = inject(StorageRepository);

  override getRemoteCheckOutRequests(
    filter?: RemoteCheckoutFilter,
  ): Answer<readonly RemoteCheckoutRequest[]> {
    // The mapping runs inside the attempted function, so a record that can't be mapped is covered
    // by the same failure as a request that didn't get through.
    return attempt(
      async () => toRemoteCheckoutRequests(await this.getRequests(filter)),
      RemoteCheckoutFailure.failToGetRemoteCheckoutRequests,
    );
  }

  override paymentCheckout(remoteCheckoutId: string, cardId: string): Answer<RemoteCheckoutApiRecord> {
    return attempt(async () => {
      const url = `${REQUESTS_URL}/${pathSegment(remoteCheckoutId)}/user-checkout`;
      const answer = await this.http.post<{ data: RemoteCheckoutApiRecord }>({ url, data: { cardId } });
      // Comes after the post: a payment that was refused leaves the stored status as it was.
      await this.storage.deleteFromStorage('remoteCheckoutStatus');
      return answeredData(answer);
    }, RemoteCheckoutFailure.failToGetRemoteCheckoutRequests);
  }

  override remoteCheckoutCreateByUser(request: RemoteCheckoutCreateRequest): Answer<void> {
    return attempt(async () => {
      await this.http.post({ url: `${REQUESTS_URL}/user`, data: request });
      // Stored only once the backend has taken the request, so a refused one never counts as
      // pending.
      await this.storage.setStorage('remoteCheckoutStatus', RemoteCheckoutStatus.pending);
    }, RemoteCheckoutFailure.failToCreateRemoteCheckoutRequests);
  }

  override postUserStillParked(remoteCheckoutId: string): Answer<void> {
    return attempt(async () => {
      await this.http.post({ url: `${REQUESTS_URL}/user/still-parked`, data: { remoteCheckoutId } });
    }, RemoteCheckoutFailure.failToCreateRemoteCheckoutRequests);
  }

  override getRemoteCheckoutNotification(): Answer<RemoteCheckoutNotification> {
    // The requests are passed as a function, not as a result, because the stored status may settle
    // the answer without asking the backend.
    return attemptAnswer(
      () => notificationAbout(() => this.getRequests({ status: OPEN_REQUESTS }), this.storage),
      RemoteCheckoutFailure.failToCommunicateWithTheServer,
    );
  }

  /**
   * The default covers a caller without a filter, since `getRemoteCheckOutRequests` passes its
   * optional argument straight on.
   */
  private async getRequests({ stayId, status }: RemoteCheckoutFilter = {}): Promise<
    readonly RemoteCheckoutApiRecord[]
  > {
    // Several statuses travel as one value: `OPEN_REQUESTS` is joined to
    // "STARTED,CS,STILL_PARKED".
    const query = toQueryString({ stayId, status: status?.join(',') });
    // An empty query adds nothing, not even the question mark; a query `a=1` ends the address in
    // `/user?a=1`.
    const answer = await this.http.get<{ data: { pageData: readonly RemoteCheckoutApiRecord[] } }>({
      url: `${REQUESTS_URL}/user${query && `?${query}`}`,
    });
    return answeredData(answer).pageData;
  }
}
