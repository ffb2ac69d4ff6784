/*
 * Hands out the canned coupons, a new copy for each call, so that a caller who changes its list
 * does not affect the next one. The remaining members share a single function that throws.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { Coupon } from '../../promotions/records/coupon';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';
import { cannedCoupons } from './canned-coupons';

/**
 * Throws before there is a promise, so a catch chained to the result is never reached; the call
 * itself has to stand inside a try. The return type never lets it fill members of different result
 * types.
 */
function notImplemented(): never {
  throw new Error('Method not implemented.');
}

/** Knows the user's coupons. Whatever else is asked fails at the call itself, which callers must survive. */
@Injectable({ providedIn: 'root' })
export class FakeDiscountsRepository extends DiscountsRepository {
  override getCoupons = async (): Promise<Either<never, readonly Coupon[]>> => Right(cannedCoupons());

  override getBestCouponsGrouped = notImplemented;
  override getPromotions = notImplemented;
  override getEarnedCouponsValueSum = notImplemented;
  override getBestCoupons = notImplemented;
  override createCouponFromCode = notImplemented;
  override createCouponFromPromotion = notImplemented;
}
