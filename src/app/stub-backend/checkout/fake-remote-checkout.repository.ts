/*
 * Plays the backend for check-outs from afar, in memory. A request is made for a running stay, and
 * its stored form changes just when the driver reports being still parked; the park's answer and
 * the end of the stay are worked out anew at each read. Listing, paying and notifying therefore
 * all start from requestsNow. Paying ends the stay in the shared stub state, after which the
 * request reads as closed. A storage key is set on creation and deleted on payment.
 */
import { Injectable, inject } from '@angular/core';
import { RemoteCheckoutApiRecord } from '../../checkout/records/remote-checkout-api-record';
import { RemoteCheckoutNotification } from '../../checkout/records/remote-checkout-notification';
import {
  RemoteCheckoutCreateRequest,
  RemoteCheckoutFilter,
  RemoteCheckoutRequest,
  RemoteCheckoutStartedBy,
} from '../../checkout/records/remote-checkout-request';
import { RemoteCheckoutStatus } from '../../checkout/records/remote-checkout-status';
import { RemoteCheckoutFailure } from '../../checkout/records/remote-checkout.failure';
import { RemoteCheckoutRepository } from '../../checkout/repositories/remote-checkout.repository';
import { OPEN_REQUESTS, notificationAbout } from '../../checkout/wire/notification-about';
import { toRemoteCheckoutRequests } from '../../checkout/wire/to-remote-checkout-requests';
import { Either, Left, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { StayType } from '../../stays/records/stay-type';
import { cannedRemoteCheckout } from '../canned/fake-remote-checkout';
import { StubState, startsCanned } from '../stub-state';

type Answer<Value> = Promise<Either<RemoteCheckoutFailure, Value>>;

/** So long the park takes to confirm that the car has left. */
const PARK_CONFIRMS_AFTER_MS = 10_000;

/**
 * Kept apart from the requests field, because requestsNow would compare it with the running stays.
 */
const canned = startsCanned ? [cannedRemoteCheckout()] : [];

@Injectable({ providedIn: 'root' })
export class FakeRemoteCheckoutRepository extends RemoteCheckoutRepository {
  private readonly state = inject(StubState);
  private readonly storage = inject(StorageRepository);

  /** Newest first, as they were when the driver last said something about them. */
  private requests: readonly RemoteCheckoutApiRecord[] = [];

  override async getRemoteCheckOutRequests({ stayId, status }: RemoteCheckoutFilter = {}): Answer<
    readonly RemoteCheckoutRequest[]
  > {
    // An omitted stayId or status drops its condition, so a call without a filter gets all
    // requests.
    const asked = this.requestsNow().filter(
      (request) => (!stayId || request.stay._id === stayId) && (!status || status.includes(request.status)),
    );
    // The canned request joins after the filter, so it is returned whatever was asked for.
    return Right(toRemoteCheckoutRequests([...asked, ...canned]));
  }

  override async paymentCheckout(remoteCheckoutId: string, cardId: string): Answer<RemoteCheckoutApiRecord> {
    const request = [...this.requestsNow(), ...canned].find(({ _id }) => _id === remoteCheckoutId);
    if (!request) return Left(RemoteCheckoutFailure.failToGetRemoteCheckoutRequests());
    // A closed request ends no stay and charges nothing, so paying the same id twice is harmless:
    // the first payment ends the stay, and the second finds the request closed.
    if (request.status !== 'CLOSED') {
      // A stay under the plan ends without a card; the other kind needs the one that pays.
      if (request.stay.type === StayType.subscription) this.state.finishPlanStay();
      else this.state.finishSingleStay(this.state.payingCard(cardId));
    }
    await this.storage.deleteFromStorage('remoteCheckoutStatus');
    // The request was read before the stay ended and can still say STARTED, so the new status is
    // set here.
    return Right({ ...request, status: 'CLOSED' });
  }

  override async remoteCheckoutCreateByUser({ stayId }: RemoteCheckoutCreateRequest): Answer<void> {
    // A request needs a stay that is running now. For any other id the answer is a failure, and
    // nothing is stored.
    const stay = this.runningStays().find(({ _id }) => _id === stayId);
    if (!stay) return Left(RemoteCheckoutFailure.failToCreateRemoteCheckoutRequests());
    const now = Date.now();
    // Requests are never removed, so the length gives a fresh id each time: remote-1, then
    // remote-2.
    const request: RemoteCheckoutApiRecord = {
      _id: `remote-${this.requests.length + 1}`,
      status: 'CS',
      startedBy: RemoteCheckoutStartedBy.user,
      startedAt: now,
      updatedCheckoutTimestamp: now,
      sla: 1,
      stay,
    };
    this.requests = [request, ...this.requests];
    await this.storage.setStorage('remoteCheckoutStatus', RemoteCheckoutStatus.pending);
    return Right();
  }

  override async postUserStillParked(remoteCheckoutId: string): Answer<void> {
    // An unknown id changes nothing and still succeeds. A request marked this way is no longer CS,
    // so the passing of time does not turn it into STARTED.
    this.requests = this.requests.map((request) =>
      request._id === remoteCheckoutId ? { ...request, status: 'STILL_PARKED' } : request,
    );
    return Right();
  }

  override async getRemoteCheckoutNotification(): Answer<RemoteCheckoutNotification> {
    const open = this.requestsNow().filter(({ status }) => OPEN_REQUESTS.includes(status));
    // On a canned start without open requests, the answer is fixed and notificationAbout is not
    // asked.
    if (startsCanned && open.length === 0) return Right({ status: RemoteCheckoutStatus.helpRequested });
    return notificationAbout(async () => open, this.storage);
  }

  /** The park answers after a while, and a stay that is over, by whatever way, needs no request. */
  private requestsNow(): readonly RemoteCheckoutApiRecord[] {
    const running = this.runningStays().map(({ _id }) => _id);
    return this.requests.map((request) => {
      // Checked first, so the end of the stay outweighs any stored status, STILL_PARKED included.
      if (!running.includes(request.stay._id)) return { ...request, status: 'CLOSED' };
      // Counted from the creation of the request: after 9,999 ms it is still CS, after 10,000 ms
      // it reads STARTED. The stored request keeps CS.
      const isConfirmed = Date.now() - request.startedAt >= PARK_CONFIRMS_AFTER_MS;
      return request.status === 'CS' && isConfirmed ? { ...request, status: 'STARTED' } : request;
    });
  }

  private runningStays(): readonly RemoteCheckoutApiRecord['stay'][] {
    // Either stay may be undefined; the && below then leaves undefined in the list, and the filter
    // drops it.
    const [plan, single] = [this.state.planStay?.(), this.state.singleStay?.()];
    // The plan's stay uses its ticket number when it has no stayId. These ids must stay the same
    // between reads, or requestsNow would take the stay for over and close its request. The
    // vehicle is replaced by the plate object that the request record holds.
    return [
      plan && { ...plan, _id: plan.stayId ?? plan.ticketNumber, type: StayType.subscription },
      single && { ...single, _id: single.id, type: StayType.singleStays },
    ]
      .filter((stay) => stay !== undefined)
      .map(({ vehicle, ...stay }) => ({ ...stay, plate: { plate: vehicle.plate } }));
  }
}
