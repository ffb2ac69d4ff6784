/** What is owed of one kind; anything but "RESULTS" means nothing. */
interface PendingPaymentGroup {
  readonly status: string;
}

/** What the user still owes after the fact. */
export interface PendingPayments {
  /** Pay-per-stay charges that failed. */
  readonly unpaidStays: PendingPaymentGroup;
  /** Excess time of stays. */
  readonly overdueStays: PendingPaymentGroup;
  /** Printed tickets of the partner operator left unpaid. */
  readonly corvaneTickets: PendingPaymentGroup;
}

export function isAnythingOwed({ unpaidStays, overdueStays, corvaneTickets }: PendingPayments): boolean {
  return [unpaidStays, overdueStays, corvaneTickets].some(({ status }) => status === 'RESULTS');
}
