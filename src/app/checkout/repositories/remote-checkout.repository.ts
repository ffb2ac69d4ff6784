import { Either } from '../../core/either/either';
import { RemoteCheckoutApiRecord } from '../records/remote-checkout-api-record';
import { RemoteCheckoutNotification } from '../records/remote-checkout-notification';
import {
  RemoteCheckoutCreateRequest,
  RemoteCheckoutFilter,
  RemoteCheckoutRequest,
} from '../records/remote-checkout-request';
import { RemoteCheckoutFailure } from '../records/remote-checkout.failure';

type Answer<Value> = Promise<Either<RemoteCheckoutFailure, Value>>;

/** Ends stays that the driver has left without a check-out. */
export abstract class RemoteCheckoutRepository {
  /** The driver's requests, or those of one stay or of some states. */
  abstract getRemoteCheckOutRequests(filter?: RemoteCheckoutFilter): Answer<readonly RemoteCheckoutRequest[]>;

  /** Pays the stay of a request whose exit is known. */
  abstract paymentCheckout(remoteCheckoutId: string, cardId: string): Answer<RemoteCheckoutApiRecord>;

  abstract remoteCheckoutCreateByUser(request: RemoteCheckoutCreateRequest): Answer<void>;

  /** The car hasn't left. */
  abstract postUserStillParked(remoteCheckoutId: string): Answer<void>;

  /** What the driver should know about it now; a failure also when there is nothing. */
  abstract getRemoteCheckoutNotification(): Answer<RemoteCheckoutNotification>;
}
