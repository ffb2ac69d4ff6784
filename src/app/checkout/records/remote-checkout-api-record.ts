import { RemoteCheckoutRequestStatus, RemoteCheckoutStartedBy } from './remote-checkout-request';

/** A request to end a stay from afar as the backend sends it; times are milliseconds since the epoch. */
export interface RemoteCheckoutApiRecord {
  readonly _id: string;
  readonly status: RemoteCheckoutRequestStatus;
  readonly startedBy: RemoteCheckoutStartedBy;
  readonly startedAt: number;
  /** Working days. */
  readonly sla: number;
  readonly updatedCheckinTimestamp?: number;
  readonly updatedCheckoutTimestamp?: number;
  readonly customerServiceTicket?: unknown;
  readonly stay: {
    readonly _id: string;
    /** "subscription" for a stay under the plan. */
    readonly type: string;
    readonly checkinTimestamp: number;
    /** The end of the time that the plan pays. */
    readonly checkoutLimitTimestamp?: number;
    readonly park: { readonly id: string; readonly name: string; readonly street: string };
    readonly plate: { readonly plate: string };
  };
}
