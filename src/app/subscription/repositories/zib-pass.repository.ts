import { Either } from '../../core/either/either';
import { ActiveStayQuery } from '../../stays/records/active-stay-query';
import { CheckinRequest } from '../../stays/records/checkin-request';
import { StayType } from '../../stays/records/stay-type';
import { ZibPassActiveStay } from '../../stays/records/zib-pass-active-stay';
import { PlanCheckoutRequest } from '../records/plan-checkout-request';
import { StayHistoryPage } from '../records/stay-history';
import { StaysSummary } from '../records/stays-summary';
import { SubscriptionInfo } from '../records/subscription-info';
import { SubscriptionPlan } from '../records/subscription-plan';
import {
  CancellationAnswer,
  ReactivateRequest,
  RetryPaymentValues,
  SubscriptionCardRequest,
  ZibPassSignRequest,
} from '../records/subscription-requests';
import { ZibPassFailure } from '../records/zib-pass.failure';

type Answer<Value> = Promise<Either<ZibPassFailure, Value>>;

/** The ZibPass plan: the subscription itself, and the stays under it. No operation throws. */
export abstract class ZibPassRepository {
  /** The user's subscription; `noSubscriptionsFound` for a user without one. */
  abstract getSubscriptionInfo(): Answer<SubscriptionInfo>;
  /** The plans on offer. */
  abstract getSubscriptionPlans(): Answer<readonly SubscriptionPlan[]>;
  /** Buys a plan. */
  abstract sign(request: ZibPassSignRequest): Answer<void>;
  /** Changes to another plan. */
  abstract patchSubscriptionPlans(request: ZibPassSignRequest): Answer<void>;
  /** Takes a cancelled plan up again. */
  abstract reactivate(request: ReactivateRequest): Answer<void>;
  abstract changeSubscriptionCard(request: SubscriptionCardRequest): Answer<void>;
  /** What a failed charge costs when it is paid now. */
  abstract getRetryPaymentValues(subscriptionId: string): Answer<RetryPaymentValues>;
  abstract retryFailedPayment(request: SubscriptionCardRequest): Answer<void>;
  abstract cancelZibPass(): Answer<CancellationAnswer>;
  /** Gives the moment from which the plan is paused. */
  abstract pauseZibPass(subscriptionId: string): Answer<Date>;
  abstract resumeZibPass(subscriptionId: string, cardId: string): Answer<void>;
  /** Takes a discount instead of cancelling. */
  abstract acceptRetentionOffer(subscriptionId: string, couponId: number): Answer<void>;

  /** The stay still running under the plan, priced with the coupon; `noActiveStay` when there is none. */
  abstract getActiveStayFromAPI(filter?: ActiveStayQuery): Answer<ZibPassActiveStay>;
  abstract checkIn(request: CheckinRequest): Answer<void>;
  abstract checkOut(request: PlanCheckoutRequest): Answer<void>;
  /** Past stays, newest first. "first" begins a new listing, "next" goes on after the last stay received. */
  abstract getStayHistory(pageSize: number, page: 'first' | 'next'): Answer<StayHistoryPage>;
  /** What the stays of one kind saved, or all of them. */
  abstract getStaysSummary(type?: StayType): Answer<StaysSummary>;
  /** Whether the user's first stay past the plan's time goes free. */
  abstract getIsFreeOverdue(): Answer<{ readonly isFreeOverdue: boolean }>;
  /** Takes back the reminders of a stay that is over; nobody waits for it. */
  abstract cancelAllPendingNotifications(): void;
}
