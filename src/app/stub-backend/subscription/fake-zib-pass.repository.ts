/*
 * Plays the backend of the plan from memory, on top of the shared StubState and canned records.
 * Signing puts a new subscription into the state, and the later edits to it pass through one
 * merging helper. A check-in leaves a function in the state that works out the running stay
 * whenever it is asked for; check-out has the state finish that stay, and history and summary are
 * built from the finished ones. With startsCanned set, canned stays are added to the history and a
 * canned summary takes the place of the counted one.
 */
import { Injectable, inject } from '@angular/core';
import { addMonths } from 'date-fns/addMonths';
import { Either, Left, Right } from '../../core/either/either';
import { PendingNotifications } from '../../core/device/pending-notifications';
import { CheckinRequest } from '../../stays/records/checkin-request';
import { StayType } from '../../stays/records/stay-type';
import { ZibPassActiveStay } from '../../stays/records/zib-pass-active-stay';
import { StayOnDevice } from '../../stays/stores/stay-on-device';
import { StayHistoryPage } from '../../subscription/records/stay-history';
import { StaysSummary } from '../../subscription/records/stays-summary';
import { SubscriptionInfo } from '../../subscription/records/subscription-info';
import { SubscriptionPlan } from '../../subscription/records/subscription-plan';
import {
  CancellationAnswer,
  ReactivateRequest,
  RetryPaymentValues,
  SubscriptionCardRequest,
  ZibPassSignRequest,
} from '../../subscription/records/subscription-requests';
import { ZibPassFailure } from '../../subscription/records/zib-pass.failure';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { toStayHistoryItems } from '../../subscription/wire/stay-history-item';
import { staysSummaryFromApi } from '../../subscription/wire/stays-summary-from-api';
import { fakePlans } from '../canned/fake-plans';
import { cannedStayHistory, cannedStaysSummary } from '../canned/fake-subscription';
import { openStay, planStayNow } from '../stays/running-stays';
import { FinishedStay, pastStayOf, summaryOf } from '../stays/finished-stay';
import { StubState, startsCanned } from '../stub-state';

type Done = Promise<Either<ZibPassFailure, void>>;

/**
 * A productId that matches no plan takes the first canned plan, and an empty list gives a value of
 * 0 and one month. The id is fixed, so signing again yields a subscription with the same id.
 */
function newSubscription({ cardId, productId }: ZibPassSignRequest): SubscriptionInfo {
  const now = new Date();
  const subscriptionPlan = fakePlans.find(({ id }) => id === productId) ?? fakePlans[0];
  const value = subscriptionPlan?.value ?? 0;
  // addMonths stops at the end of a shorter month: one month from 31 January is the last day of
  // February.
  const validUntil = addMonths(now, subscriptionPlan?.months ?? 1);
  return {
    id: 'Subscription123',
    productId,
    cardId,
    status: 'active',
    monthlyPaymentStatus: 'processed',
    value,
    valueWithDiscount: value,
    startedAt: now.toISOString(),
    validUntil,
    nextCycleDate: validUntil.toISOString(),
    dateToBeAbleToCancel: null,
    paused: false,
    invoices: [{ date: now.toISOString(), value, paid: true }],
    pendingInstallmentsProgress: [],
    subscriptionPlan,
    isFreeTrial: false,
    isScheduledUpgrade: false,
  };
}

@Injectable({ providedIn: 'root' })
export class FakeZibPassRepository extends ZibPassRepository {
  private readonly device = inject(StayOnDevice);
  private readonly notifications = inject(PendingNotifications);
  private readonly state = inject(StubState);

  override async getSubscriptionInfo(): Promise<Either<ZibPassFailure, SubscriptionInfo>> {
    const { subscription } = this.state;
    return subscription ? Right(subscription) : Left(ZibPassFailure.noSubscriptionsFound());
  }

  override getSubscriptionPlans = async (): Promise<Either<never, readonly SubscriptionPlan[]>> =>
    Right(fakePlans);

  /**
   * Replaces whatever subscription was held, so an earlier pause or cancellation request does not
   * carry over.
   */
  override async sign(request: ZibPassSignRequest): Done {
    const subscription = newSubscription(request);
    this.state.subscription = subscription;
    this.state.keepCharge({
      type: 'subscription',
      value: subscription.value,
      ...this.state.payingCard(request.cardId),
    });
    return Right();
  }

  /**
   * A change of plan is a fresh signing: the period starts now and the new plan's full value is
   * kept as a charge.
   */
  override patchSubscriptionPlans(request: ZibPassSignRequest): Done {
    return this.sign(request);
  }

  override reactivate({ cardId }: ReactivateRequest): Done {
    return this.change({ cardId, status: 'active' });
  }

  /**
   * A missing card is refused before the state is touched, so the old card goes on paying.
   */
  override async changeSubscriptionCard({ cardId }: SubscriptionCardRequest): Done {
    return cardId ? this.change({ cardId }) : Left(ZibPassFailure.failToCommunicateWithTheServer(''));
  }

  /**
   * Fixed cents, 5990 being R$ 59,90; they do not depend on the subscription held.
   */
  override getRetryPaymentValues = async (): Promise<Either<never, RetryPaymentValues>> =>
    Right({ subscriptionPlanValue: 5990, total: 2389, installmentValue: 123 });

  override retryFailedPayment({ cardId }: SubscriptionCardRequest): Done {
    return this.change({ cardId, monthlyPaymentStatus: 'processed' });
  }

  /**
   * The status only moves to the asked-to-cancel one, so getSubscriptionInfo still finds the plan.
   * The object read before the change serves for the answer, because neither its id nor its
   * validUntil is altered.
   */
  override async cancelZibPass(): Promise<Either<ZibPassFailure, CancellationAnswer>> {
    const { subscription } = this.state;
    if (!subscription) return Left(ZibPassFailure.noSubscriptionsFound());
    await this.change({ status: 'active-but-asked-to-cancel' });
    return Right({
      subscriptionId: subscription.id,
      inactivationDueDate: subscription.validUntil?.getTime() ?? Date.now(),
    });
  }

  /**
   * One Date goes both into the subscription and back to the caller, so the two agree to the
   * millisecond.
   */
  override async pauseZibPass(): Promise<Either<ZibPassFailure, Date>> {
    const dateToPause = new Date();
    await this.change({ paused: true, dateToPause, pauseUntilDate: addMonths(dateToPause, 1).toISOString() });
    return Right(dateToPause);
  }

  /**
   * The dates are named with undefined because a spread copies such keys over the old values; left
   * out, the old pause dates would survive.
   */
  override resumeZibPass(_subscriptionId: string, cardId: string): Done {
    return this.change({ cardId, paused: false, dateToPause: undefined, pauseUntilDate: undefined });
  }

  override acceptRetentionOffer(): Done {
    return this.change({ status: 'active' });
  }

  /**
   * Without a running stay the reminders are taken back too, so asking is enough to clear those of
   * a stay that has ended.
   */
  override async getActiveStayFromAPI(): Promise<Either<ZibPassFailure, ZibPassActiveStay>> {
    const stay = this.state.planStay?.();
    if (stay) return Right(stay);
    this.cancelAllPendingNotifications();
    return Left(ZibPassFailure.noActiveStay());
  }

  override async checkIn(request: CheckinRequest): Done {
    if (this.state.hasOpenStay) return Left(ZibPassFailure.userAlreadyHasOpenStay());
    const stay = openStay(request, this.state.vehicles);
    // Keeps a function instead of a result, so each question is worked out anew from the same
    // opened stay.
    this.state.planStay = () => planStayNow(stay);
    // parkId stands after the spread so that the opened stay's park wins over one in the request.
    await this.device.keepNewCheckin({ ...request, parkId: stay.park.id });
    return Right();
  }

  override async checkOut(): Done {
    this.state.finishPlanStay();
    this.cancelAllPendingNotifications();
    return Right();
  }

  /**
   * All stays come in one page, and nextPage is false so that a caller asks for no more.
   */
  override async getStayHistory(): Promise<Either<never, StayHistoryPage>> {
    const stays = toStayHistoryItems(this.finishedStays(StayType.subscription).map(pastStayOf));
    return Right({ nextPage: false, stays: startsCanned ? [...stays, ...cannedStayHistory] : stays });
  }

  override async getStaysSummary(type?: StayType): Promise<Either<never, StaysSummary>> {
    return Right(
      startsCanned ? cannedStaysSummary() : staysSummaryFromApi(summaryOf(this.finishedStays(type))),
    );
  }

  override getIsFreeOverdue = async (): Promise<Either<never, { isFreeOverdue: boolean }>> =>
    Right({ isFreeOverdue: false });

  override cancelAllPendingNotifications(): void {
    this.notifications.cancelAll();
  }

  /**
   * Without a type every finished stay passes. The test is against undefined, so a type with a
   * falsy value would still filter.
   */
  private finishedStays(type?: StayType): readonly FinishedStay[] {
    return this.state.finishedStays.filter((stay) => type === undefined || stay.type === type);
  }

  /**
   * Succeeds without doing anything when there is no subscription; an operation that must refuse
   * then has to check first, as cancelZibPass does.
   */
  private async change(changes: Partial<SubscriptionInfo>): Done {
    const { subscription } = this.state;
    if (subscription) this.state.subscription = { ...subscription, ...changes };
    return Right();
  }
}
