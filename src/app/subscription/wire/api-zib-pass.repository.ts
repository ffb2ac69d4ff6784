/*
 * Carries out subscription and stay operations over HTTP and answers with an Either, so a failed
 * request reaches callers as a ZibPassFailure in a Left. Each request runs inside an attempt
 * helper that is also given the way to turn an error into that failure: noConnection, a refusal
 * table through refusedBy, or one fixed failure. The private get, getExisting and patch unwrap the
 * answer's data, and imported mappers reshape the records. Stay history is the one part with
 * memory: the id kept from one page decides where the next one starts. Analytics events go out
 * only after their request has succeeded.
 */
import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { PendingNotifications } from '../../core/device/pending-notifications';
import { Either, Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt, attemptAnswer } from '../../core/errors/attempt';
import { attemptQuietly } from '../../core/errors/attempt-quietly';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData, jsonBody } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { toQueryString } from '../../core/http/to-query-string';
import { ActiveStayQuery } from '../../stays/records/active-stay-query';
import { CheckinRequest } from '../../stays/records/checkin-request';
import { StayType } from '../../stays/records/stay-type';
import { ZibPassActiveStay } from '../../stays/records/zib-pass-active-stay';
import { zibPassStayFromApi } from '../../stays/wire/active-stay-api-record';
import { STAYS_URL, StayCalls } from '../../stays/wire/stay-calls';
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
import { ZibPassRepository } from '../repositories/zib-pass.repository';
import { PastStayApiRecord, toStayHistoryItems } from './stay-history-item';
import { StaysSummaryApiRecord, staysSummaryFromApi } from './stays-summary-from-api';
import { SubscriptionApiRecord, subscriptionFromApi } from './subscription-api-record';
import {
  CANCEL_REFUSALS,
  CARD_REFUSALS,
  CHANGE_REFUSALS,
  CHECKIN_REFUSALS,
  CHECKOUT_REFUSALS,
  REACTIVATE_REFUSALS,
  SIGN_REFUSALS,
  checkoutFailed,
  noConnection,
  refusedBy,
} from './zib-pass-refusals';

type Answer<Value> = Promise<Either<ZibPassFailure, Value>>;

/**
 * Both fields are optional, so a reader has to handle an answer with neither of them.
 */
interface Body<Data> {
  readonly data?: Data;
  /** Some refusals come with a good status. */
  readonly error?: { readonly message?: string };
}

/**
 * The private patch puts this in front of its path, so callers pass only what follows it, such as
 * "/plans".
 */
const SUBSCRIPTIONS_URL = `${environment.apiBaseURL}/subscriptions`;
const INVOICE_URL = `${environment.apiBaseURL}/invoice/charge`;

/** The figure that the purchase reports have always been made with; not what was paid. */
const PURCHASE = { amount: 59.9, product: '[zibPass]_purchase' };

/**
 * One instance serves the whole app, so all callers share the same place in the stay history.
 */
@Injectable({ providedIn: 'root' })
export class ApiZibPassRepository extends ZibPassRepository {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly http = inject(CustomHttpClient);
  private readonly notifications = inject(PendingNotifications);
  private readonly stays = inject(StayCalls);

  /** Where the listing of past stays goes on. */
  private lastStayHistoryId?: string;

  /**
   * Uses attemptAnswer rather than attempt because the callback itself chooses between Right and
   * Left: an answer without a productId counts as having no subscription, even though the request
   * went well.
   */
  override getSubscriptionInfo(): Answer<SubscriptionInfo> {
    return attemptAnswer(async () => {
      const subscription = await this.get<SubscriptionApiRecord>(SUBSCRIPTIONS_URL);
      return subscription?.productId
        ? Right(subscriptionFromApi(subscription))
        : Left(ZibPassFailure.noSubscriptionsFound());
    }, noConnection);
  }

  /**
   * An answer without data becomes an empty list, so callers never get undefined in a Right.
   */
  override getSubscriptionPlans(): Answer<readonly SubscriptionPlan[]> {
    return attempt(async () => (await this.get(`${SUBSCRIPTIONS_URL}/plans`)) ?? [], noConnection);
  }

  /**
   * promotionId is taken out here so that the request body doesn't carry it; the other fields are
   * sent as they are.
   */
  override sign({ promotionId: _promotionId, ...data }: ZibPassSignRequest): Answer<void> {
    return attempt(async () => {
      await this.http.post({ url: SUBSCRIPTIONS_URL, data });
      // Not awaited: the answer to the signing doesn't wait for the report, and a rejected report
      // can't turn a completed signing into a Left.
      void this.analytics.trackPurchase(PURCHASE);
    }, refusedBy(SIGN_REFUSALS));
  }

  override patchSubscriptionPlans(request: ZibPassSignRequest): Answer<void> {
    // The await lets a rejected request reach refusedBy; void then drops the body, as callers get
    // no value.
    return attempt(async () => void (await this.patch('/plans', request)), refusedBy(CHANGE_REFUSALS));
  }

  override reactivate(request: ReactivateRequest): Answer<void> {
    return attempt(async () => void (await this.patch('/react', request)), refusedBy(REACTIVATE_REFUSALS));
  }

  /**
   * The two ids are picked out one by one, so anything else on the request object stays out of the
   * body.
   */
  override changeSubscriptionCard({ cardId, subscriptionId }: SubscriptionCardRequest): Answer<void> {
    return attempt(async () => {
      await this.patch('/card', { cardId, subscriptionId });
      void this.analytics.trackEvent('[zibPass]_change-payment-method');
    }, refusedBy(CARD_REFUSALS));
  }

  override getRetryPaymentValues(subscriptionId: string): Answer<RetryPaymentValues> {
    const url = `${INVOICE_URL}/value?${toQueryString({ subscriptionId })}`;
    return attempt(() => this.getExisting(url), noConnection);
  }

  /**
   * Posts to the address whose "/value" getRetryPaymentValues reads. No refusal table applies, so
   * a server error becomes the general failure with the server's own message.
   */
  override retryFailedPayment({ cardId, subscriptionId }: SubscriptionCardRequest): Answer<void> {
    return attempt(async () => {
      await this.http.post({ url: INVOICE_URL, data: { subscriptionId, cardId } });
    }, noConnection);
  }

  override cancelZibPass(): Answer<CancellationAnswer> {
    return attemptAnswer(
      async () => {
        const answer = await this.http.delete<Body<CancellationAnswer> | undefined>({
          url: SUBSCRIPTIONS_URL,
        });
        // A refusal can arrive with a good status, so the body is checked for an error as well. An
        // empty body counts as a cancellation without details and gives {}.
        return answer.data?.error ? Left(ZibPassFailure.failToUnsubscribe()) : Right(answer.data?.data ?? {});
      },
      refusedBy(CANCEL_REFUSALS, ZibPassFailure.failToUnsubscribe),
    );
  }

  override pauseZibPass(subscriptionId: string): Answer<Date> {
    return attempt(async () => {
      const answer = await this.patch<{ dateToPause?: string }>(`/${pathSegment(subscriptionId)}/pause`);
      // Without a dateToPause in the answer the present moment is returned, never an invalid date.
      return new Date(answer?.data?.dateToPause ?? Date.now());
    }, noConnection);
  }

  override resumeZibPass(subscriptionId: string, cardId: string): Answer<void> {
    return this.change(subscriptionId, 'resume', { cardId });
  }

  override acceptRetentionOffer(subscriptionId: string, couponId: number): Answer<void> {
    return this.change(subscriptionId, 'discount', { couponId });
  }

  /**
   * The answer is kept in a variable instead of being returned at once, because a Left has a side
   * effect here.
   */
  override async getActiveStayFromAPI(filter?: ActiveStayQuery): Answer<ZibPassActiveStay> {
    const answer = await attemptAnswer(async () => {
      const stay = await this.stays.getActive(filter);
      // An open stay of another type is reported just like no stay at all: this method answers for
      // subscription stays only.
      return stay?.type === StayType.subscription
        ? Right(zibPassStayFromApi(stay))
        : Left(ZibPassFailure.noActiveStay());
    }, noConnection);
    // Left covers a missing stay, a stay of another type and a failed request alike; each of them
    // clears the pending notifications.
    if (answer.isLeft()) this.cancelAllPendingNotifications();
    return answer;
  }

  override checkIn(request: CheckinRequest): Answer<void> {
    return attempt(async () => {
      await this.stays.checkIn(`${STAYS_URL}/checkin`, request);
      void this.analytics.trackEvent('[stay]_check-in', { parkId: request.parkId, stayType: 'zibPass' });
    }, refusedBy(CHECKIN_REFUSALS));
  }

  /**
   * A refusal outside CHECKOUT_REFUSALS gets the fixed text of checkoutFailed instead of the
   * server's message.
   */
  override checkOut(request: PlanCheckoutRequest): Answer<void> {
    const { parkId } = request.qrcode;
    return attempt(
      async () => {
        await this.stays.checkOut(`${STAYS_URL}/checkout`, request.qrcode, request);
        void this.analytics.trackEvent('[stay]_check-out', { parkId, stayType: 'zibPass' });
        // Comes after the awaited check-out, so a refused one keeps its notifications while the
        // stay is still open.
        this.cancelAllPendingNotifications();
      },
      refusedBy(CHECKOUT_REFUSALS, checkoutFailed),
    );
  }

  override getStayHistory(pageSize: number, page: 'first' | 'next'): Answer<StayHistoryPage> {
    // Has to happen before fetchStayHistory builds its query. With 'next' the kept id stays, and
    // if no page was read yet, 'next' starts at the beginning too.
    if (page === 'first') this.lastStayHistoryId = undefined;
    return attemptQuietly(() => this.fetchStayHistory(pageSize), ZibPassFailure.failToGetStayHistory);
  }

  override getStaysSummary(type?: StayType): Answer<StaysSummary> {
    const url = `${STAYS_URL}/savings/summary/totals?${toQueryString({ type })}`;
    return attemptQuietly(
      async () => staysSummaryFromApi(await this.getExisting<StaysSummaryApiRecord>(url)),
      ZibPassFailure.failToGetStaysSummary,
    );
  }

  override getIsFreeOverdue(): Answer<{ readonly isFreeOverdue: boolean }> {
    return attemptQuietly(
      () => this.getExisting(`${environment.apiBaseURL}/overdue/is-free`),
      ZibPassFailure.failToGetStaysSummary,
    );
  }

  override cancelAllPendingNotifications(): void {
    this.notifications.cancelAll();
  }

  private async fetchStayHistory(pageSize: number): Promise<StayHistoryPage> {
    // startPageAtId is the last id of the page before, or undefined for the first page.
    const query = { qty: pageSize, type: StayType.subscription, startPageAtId: this.lastStayHistoryId };
    const { nextPage, stays } = await this.getExisting<{ nextPage: boolean; stays: PastStayApiRecord[] }>(
      `${STAYS_URL}?${toQueryString(query)}`,
    );
    // Mapped before the id moves on: if a record can't be formatted, the error leaves the id alone
    // and asking for 'next' again requests the same page.
    const items = toStayHistoryItems(stays);
    // An empty page has no last stay, so the former id is kept; otherwise 'next' would begin again
    // from the first page.
    this.lastStayHistoryId = stays.at(-1)?._id ?? this.lastStayHistoryId;
    return { nextPage, stays: items };
  }

  /** A step of an existing subscription. */
  private change(subscriptionId: string, step: string, data: object): Answer<void> {
    // Shared by resumeZibPass and acceptRetentionOffer, which differ only in the last part of the
    // path and in the body.
    return attemptAnswer(async () => {
      // An error in the body of a good answer becomes a Left here, while a rejected request goes
      // through noConnection. An answer without a body counts as done.
      const error = (await this.patch(`/${pathSegment(subscriptionId)}/${step}`, data))?.error;
      return error ? Left(ZibPassFailure.failToCommunicateWithTheServer(error.message ?? '')) : Right();
    }, noConnection);
  }

  /**
   * For answers that may lack data: the caller has to deal with undefined, as getSubscriptionInfo
   * and getSubscriptionPlans do.
   */
  private async get<Data>(url: string): Promise<Data | undefined> {
    return jsonBody(await this.http.get<Body<Data>>({ url })).data;
  }

  /**
   * For reads that can't go on without data: the result type leaves out undefined, so callers take
   * it apart directly.
   */
  private async getExisting<Data>(url: string): Promise<Data> {
    return answeredData(await this.http.get<{ data: Data }>({ url }));
  }

  /** What is done is done: whatever the answer's form, only an error in it counts against it. */
  private async patch<Data>(path: string, data?: object): Promise<Body<Data> | undefined> {
    const answer = await this.http.patch<Body<Data> | undefined>({
      url: `${SUBSCRIPTIONS_URL}${path}`,
      data,
    });
    return answer.data;
  }
}
