/*
 * Fetches coupons, coupon groups and promotions from the backend, and has coupons made from a code
 * or a promotion. The reads share get, which builds the address and unwraps the answer. Requests
 * run inside attempt with one common failure, so callers get a Left to check. getCoupons and
 * getBestCouponsGrouped wait for currentParkId before they ask; the other reads send their query
 * as it is.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { appInjector } from '../../core/injector/app-injector';
import { Coupon, CouponGroup, CouponValueSum, Promotion } from '../records/coupon';
import { DiscountsFailure } from '../records/discounts.failure';
import { CouponQuery, DiscountsRepository, PromotionQuery } from '../repositories/discounts.repository';

type Answer<Value> = Promise<Either<DiscountsFailure, Value>>;

const { apiBaseURL } = environment;
const failed = DiscountsFailure.failToCommunicateWithTheServer;

@Injectable({ providedIn: 'root' })
export class ApiDiscountsRepository extends DiscountsRepository {
  private readonly http = inject(CustomHttpClient);

  override async getCoupons(query: CouponQuery = {}): Answer<readonly Coupon[]> {
    // For productType 'SINGLE' and park 213 the address ends in
    // ?productType=SINGLE&currentParkId=213.
    return this.get('/coupon/valid', { ...query, currentParkId: await this.currentParkId() });
  }

  override async getBestCouponsGrouped(onlyProvider: boolean): Answer<readonly CouponGroup[]> {
    return this.get('/coupon/best-discount-grouping', {
      onlyProvider,
      currentParkId: await this.currentParkId(),
    });
  }

  override getPromotions(query: PromotionQuery = {}): Answer<readonly Promotion[]> {
    return this.get('/promotion', query);
  }

  override getEarnedCouponsValueSum(query: { flow: string }): Answer<CouponValueSum> {
    return this.get('/coupon/sum-value', query);
  }

  override getBestCoupons(query: object = {}): Answer<unknown> {
    return this.get('/coupon/best-discount', query);
  }

  /**
   * The body isn't unwrapped as elsewhere, since answeredData takes an answer without data for a
   * failure and this one has nothing to give back.
   */
  override createCouponFromCode(code: string): Answer<void> {
    return attempt(async () => {
      await this.http.post({ url: `${apiBaseURL}/coupon/code`, data: { code } });
    }, failed);
  }

  override createCouponFromPromotion({ promotionId }: { promotionId: string }): Answer<Coupon> {
    const request = { url: `${apiBaseURL}/coupon`, data: { discountId: promotionId } };
    return attempt(async () => answeredData(await this.http.post<{ data: Coupon }>(request)), failed);
  }

  private get<Data>(path: string, query: object): Answer<Data> {
    const parameters = toQueryString(query);
    // With no parameters the && gives the empty text itself, so the address gets no lone question
    // mark.
    const url = `${apiBaseURL}${path}${parameters && `?${parameters}`}`;
    // Unwrapping happens inside attempt, so an answer that arrives without usable data becomes a
    // Left as well.
    return attempt(async () => answeredData(await this.http.get<{ data: Data }>({ url })), failed);
  }

  /** Of a pay-per-stay stay only: the plan's coupons are good at every park. */
  private currentParkId(): Promise<string | undefined> {
    // The store is imported and looked up only when a request needs it. An empty or zero id
    // becomes undefined, which keeps the parameter out of the address. The second callback covers
    // a failed import only.
    return import('../../stays/stores/single-stay-state.service').then(
      ({ SingleStayStateService }) => appInjector.get(SingleStayStateService).parkId() || undefined,
      () => undefined, // no network: the request that comes next says so
    );
  }
}
