/** How far the backend has come with a request to end a stay from afar. */
export type RemoteCheckoutRequestStatus =
  /** The driver told that the car hasn't left. */
  | 'STILL_PARKED'
  /** Customer service looks into it. */
  | 'CS'
  /** The exit is known; the driver has to pay, or to confirm it. */
  | 'STARTED'
  | 'CLOSED'
  | 'ERROR'
  | 'FAILURE';

export enum RemoteCheckoutStartedBy {
  /** Customer service. */
  cs = 'CS',
  user = 'USER',
}

/** A request to end a stay from afar. */
export interface RemoteCheckoutRequest {
  readonly id: string;
  readonly stayId: string;
  /** The park's name. */
  readonly title: string;
  /** The park's street. */
  readonly subtitle: string;
  /** "subscription" for a stay under the plan. */
  readonly stayType: string;
  readonly stayCheckIn: Date;
  /** The check-in as corrected by the request. */
  readonly updateCheckIn: Date;
  /** The exit that the request settles on; an invalid date until it has. */
  readonly updateCheckOut: Date;
  readonly checkoutRequestDate: Date;
  /** Working days until the request is handled. */
  readonly serviceForecast: number;
  readonly requestStatus: RemoteCheckoutRequestStatus;
  readonly startedBy: RemoteCheckoutStartedBy;
  /** Present when customer service holds a ticket for it. */
  readonly customerServiceTicket?: unknown;
}

export interface RemoteCheckoutCreateRequest {
  readonly stayId: string;
  /** The receipts that were uploaded for it; absent when there are none. */
  readonly zendeskUploads?: readonly string[];
}

export interface RemoteCheckoutFilter {
  readonly stayId?: string;
  readonly status?: readonly RemoteCheckoutRequestStatus[];
}
