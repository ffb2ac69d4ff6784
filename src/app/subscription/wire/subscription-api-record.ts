/*
 * Translates the backend's subscription record into the app's SubscriptionInfo. Two flags become
 * one status, the payment code becomes one of the app's words, and some date texts become Date
 * objects. The remaining fields are copied over by name, so a new one has to be added to the
 * mapping as well as to the type.
 */
import {
  MonthlyPaymentStatus,
  PlanMonth,
  SubscriptionInfo,
  SubscriptionStatus,
} from '../records/subscription-info';

/** The user's subscription as the backend sends it; fields not named here keep their name and form. */
export interface SubscriptionApiRecord extends Omit<
  SubscriptionInfo,
  | 'dateToPause'
  | 'monthlyPaymentStatus'
  | 'pendingInstallmentsProgress'
  | 'startedAt'
  | 'status'
  | 'validUntil'
> {
  readonly startAt: string;
  readonly active: boolean;
  readonly canceled: boolean;
  readonly currentPaymentStatus: string;
  readonly validUntil?: string;
  readonly dateToPause?: string;
  readonly pendingInstallmentsProgress?: readonly (Omit<PlanMonth, 'date'> & { readonly period: string })[];
}

/**
 * Keys are in capitals because the lookup upper-cases the code first, so "paid" and "PAID" both
 * give 'processed'. A missing or unlisted code also ends as 'processed'.
 */
const PAYMENT_STATUS: Readonly<Record<string, MonthlyPaymentStatus>> = {
  PAID: 'processed',
  FAILURE: 'failed',
  PENDING: 'pending',
  CANCELED: 'canceled',
};

/**
 * active is tested first, so a cancelled subscription that is no longer active is 'inactive';
 * 'active-but-asked-to-cancel' needs both flags set.
 */
function statusFrom({ active, canceled }: SubscriptionApiRecord): SubscriptionStatus {
  if (!active) return 'inactive';
  return canceled ? 'active-but-asked-to-cancel' : 'active';
}

/**
 * Keeps an absent date absent; new Date(undefined) would give an Invalid Date object instead.
 */
const dateFrom = (text?: string): Date | undefined => (text ? new Date(text) : undefined);

export function subscriptionFromApi(record: SubscriptionApiRecord): SubscriptionInfo {
  return {
    id: record.id,
    productId: record.productId,
    cardId: record.cardId,
    status: statusFrom(record),
    monthlyPaymentStatus: PAYMENT_STATUS[record.currentPaymentStatus?.toUpperCase()] ?? 'processed',
    value: record.value,
    valueWithDiscount: record.valueWithDiscount,
    startedAt: record.startAt,
    validUntil: dateFrom(record.validUntil),
    nextCycleDate: record.nextCycleDate,
    dateToBeAbleToCancel: record.dateToBeAbleToCancel,
    paused: record.paused,
    dateToPause: dateFrom(record.dateToPause),
    pauseUntilDate: record.pauseUntilDate,
    discount: record.discount,
    invoices: record.invoices,
    pendingInstallmentsProgress: (record.pendingInstallmentsProgress ?? []).map((month) => ({
      ...month,
      date: month.period,
    })),
    subscriptionPlan: record.subscriptionPlan,
    isFreeTrial: record.isFreeTrial,
    isScheduledUpgrade: record.isScheduledUpgrade,
  };
}
