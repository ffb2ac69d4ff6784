import { Either } from '../../core/either/either';
import { Coupon, CouponGroup, CouponValueSum, DiscountProductType, Promotion } from '../records/coupon';
import { DiscountsFailure } from '../records/discounts.failure';

type Answer<Value> = Promise<Either<DiscountsFailure, Value>>;

export interface CouponQuery {
  readonly productType?: DiscountProductType;
}

export interface PromotionQuery extends CouponQuery {
  readonly flow?: string;
  readonly isGlobal?: boolean;
  readonly subscriptionPlanId?: string;
}

/** The user's coupons, and the offers that can become one. */
export abstract class DiscountsRepository {
  /** While a pay-per-stay stay runs, `valid` tells which are good at its park. */
  abstract getCoupons(query?: CouponQuery): Answer<readonly Coupon[]>;
  /** By the partner that grants them, the best group first; with `onlyProvider` without the app's own. */
  abstract getBestCouponsGrouped(onlyProvider: boolean): Answer<readonly CouponGroup[]>;
  abstract getPromotions(query?: PromotionQuery): Answer<readonly Promotion[]>;
  /** What the coupons of a campaign are worth. */
  abstract getEarnedCouponsValueSum(query: { readonly flow: string }): Answer<CouponValueSum>;
  abstract getBestCoupons(query?: object): Answer<unknown>;
  abstract createCouponFromCode(code: string): Answer<void>;
  abstract createCouponFromPromotion(offer: { readonly promotionId: string }): Answer<Coupon>;
}
