/** What a charge settles, in the backend's words. */
export type ChargeType =
  | 'subscription'
  /** A payment of the plan that failed before. */
  | 'failure-subscription'
  /** Stays past the plan's time. */
  | 'overdue-subscription-stays'
  | 'overdue-single-stays'
  | 'single-stay'
  /** A stay whose payment failed before. */
  | 'failure-single-stay'
  /** A ticket of the partner operator's parks. */
  | 'corvane-stay'
  | 'corvane-ticket-overdue'
  | 'vehicle-debt';
