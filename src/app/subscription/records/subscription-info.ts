import { SubscriptionPlan } from './subscription-plan';

export type SubscriptionStatus = 'active' | 'active-but-asked-to-cancel' | 'inactive';

export type MonthlyPaymentStatus = 'processed' | 'failed' | 'pending' | 'canceled';

/** One charge of the plan. */
export interface PlanMonth {
  readonly date: string;
  /** In cents; 0 is a free month. */
  readonly value: number;
  readonly paid: boolean;
  readonly period?: string;
}

/** The user's subscription. Money is cents; dates kept as text are the backend's own. */
export interface SubscriptionInfo {
  readonly id: string;
  readonly productId: string;
  /** The card that pays the plan. */
  readonly cardId: string;
  readonly status: SubscriptionStatus;
  readonly monthlyPaymentStatus: MonthlyPaymentStatus;
  readonly value: number;
  readonly valueWithDiscount: number;
  readonly startedAt: string;
  /** The end of the period already paid. */
  readonly validUntil?: Date;
  readonly nextCycleDate?: string;
  /** From this day on a cancellation breaks no minimum term. */
  readonly dateToBeAbleToCancel: string | null;
  readonly paused: boolean;
  readonly dateToPause?: Date;
  readonly pauseUntilDate?: string;
  readonly discount?: { readonly title?: string } | null;
  readonly invoices: readonly PlanMonth[];
  readonly pendingInstallmentsProgress: readonly PlanMonth[];
  readonly subscriptionPlan?: SubscriptionPlan;
  readonly isFreeTrial: boolean;
  /** A change to another plan is on its way. */
  readonly isScheduledUpgrade: boolean;
}
