import { ChargeType } from './charge-type';

/** What is owed of one kind; anything but "RESULTS" means nothing. */
export interface PendingPaymentGroup<Data> {
  readonly status: string;
  readonly data: Data;
}

export interface PendingPaymentPark {
  readonly id?: string;
  readonly name?: string;
  readonly street?: string;
}

/** The state of the plan's own payment. */
export interface SubscriptionCharge {
  readonly id?: string;
  /** In cents. */
  readonly value?: number;
  readonly startAt?: string;
  readonly cardId?: string;
  readonly active?: boolean;
  readonly currentPaymentStatus?: string;
}

/** A pay-per-stay charge that failed. It is paid by the id of its stay. */
export interface UnpaidStayCharge {
  readonly _id: string;
  readonly stay: {
    readonly _id?: string;
    readonly ticket: string | null;
    readonly usedZibId?: boolean;
    readonly parkId?: string;
    readonly checkinTimestamp?: number;
    readonly checkoutTimestamp?: number;
    readonly cardId?: string;
    readonly plate: { readonly plate?: string };
    readonly park: PendingPaymentPark;
  };
  readonly chargeData: {
    /** In cents. */
    readonly value: number;
    readonly card: { readonly id?: string; readonly lastFourdigits?: string; readonly flag?: string };
  };
}

/** The excess time of a stay. It is paid by its own id. */
export interface OverdueStayCharge {
  readonly _id: string;
  /** In cents. */
  readonly value: number;
  readonly type: Extract<ChargeType, 'overdue-subscription-stays' | 'overdue-single-stays'>;
  readonly stay: {
    readonly _id?: string;
    readonly ticket: string | null;
    readonly externalReferences: { readonly ticket: string | null };
    readonly checkinTimestamp?: number;
    readonly checkoutTimestamp?: number;
    readonly plate: { readonly plate?: string };
    readonly park: PendingPaymentPark;
  };
}

/** A printed ticket of the partner operator left unpaid. It is paid by its own id. */
export interface CorvaneOverdueTicket {
  readonly _id: string;
  readonly ticket: string;
  readonly startDate: number;
  readonly endDate: number;
  /** What is still owed, in cents. */
  readonly overdueValue: number;
  /** In cents. */
  readonly initialPaidValue: number;
  readonly park: PendingPaymentPark;
}

/** What the user still owes after the fact. */
export interface PendingPayments {
  /** Never counts as owed here: the plan's own pages settle it. */
  readonly subscription: PendingPaymentGroup<SubscriptionCharge | undefined>;
  readonly unpaidStays: PendingPaymentGroup<readonly UnpaidStayCharge[]>;
  readonly overdueStays: PendingPaymentGroup<readonly OverdueStayCharge[]>;
  readonly corvaneTickets: PendingPaymentGroup<readonly CorvaneOverdueTicket[]>;
}

export function isAnythingOwed({ unpaidStays, overdueStays, corvaneTickets }: PendingPayments): boolean {
  return [unpaidStays, overdueStays, corvaneTickets].some(({ status }) => status === 'RESULTS');
}
