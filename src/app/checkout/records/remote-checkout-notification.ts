import { RemoteCheckoutStatus } from './remote-checkout-status';

/** Where the driver's check-out from afar stands, and of which stay and request. */
export interface RemoteCheckoutNotification {
  readonly status: RemoteCheckoutStatus;
  readonly stayId?: string;
  readonly remoteCheckoutId?: string;
}
