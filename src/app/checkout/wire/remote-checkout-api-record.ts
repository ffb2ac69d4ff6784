/** A request to end a stay from afar, as far as the app reads it. */
export interface RemoteCheckoutApiRecord {
  readonly _id: string;
  readonly status: 'STILL_PARKED' | 'CS' | 'STARTED' | 'CLOSED' | 'ERROR' | 'FAILURE';
  /** Customer service, or the driver. */
  readonly startedBy: 'CS' | 'USER';
  /** Customer service looks into it. */
  readonly customerServiceTicket?: unknown;
  readonly stay: { readonly _id: string };
}
