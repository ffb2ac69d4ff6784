import { Either } from '../../core/either/either';
import { RemoteCheckoutNotification } from '../records/remote-checkout-notification';
import { RemoteCheckoutFailure } from '../records/remote-checkout.failure';

/** Ends stays that the driver has left without a check-out. */
export abstract class RemoteCheckoutRepository {
  /** What the driver should know about it now; a failure also when there is nothing. */
  abstract getRemoteCheckoutNotification(): Promise<
    Either<RemoteCheckoutFailure, RemoteCheckoutNotification>
  >;
}
