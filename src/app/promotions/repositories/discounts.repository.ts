import { Either } from '../../core/either/either';
import { Coupon, DiscountProductType, Promotion } from '../records/coupon';
import { DiscountsFailure } from '../records/discounts.failure';

export interface CouponQuery {
  readonly productType?: DiscountProductType;
}

export interface PromotionQuery extends CouponQuery {
  readonly flow?: string;
  readonly isGlobal?: boolean;
  readonly subscriptionPlanId?: string;
}

/** The user's coupons, and the offers that can become one. No operation throws. */
export abstract class DiscountsRepository {
  abstract getCoupons(query?: CouponQuery): Promise<Either<DiscountsFailure, readonly Coupon[]>>;
  abstract getPromotions(query?: PromotionQuery): Promise<Either<DiscountsFailure, readonly Promotion[]>>;
}
