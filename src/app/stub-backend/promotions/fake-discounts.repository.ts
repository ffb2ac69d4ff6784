import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { Coupon, Promotion } from '../../promotions/records/coupon';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';

@Injectable({ providedIn: 'root' })
export class FakeDiscountsRepository extends DiscountsRepository {
  override getCoupons = async (): Promise<Either<never, readonly Coupon[]>> => Right([]);
  override getPromotions = async (): Promise<Either<never, readonly Promotion[]>> => Right([]);
}
