import { TestBed } from '@angular/core/testing';
import { DynamicCampaignService } from '../../promotions/services/dynamic-campaign.service';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';
import { openedStayCoupon } from '../../stub-backend/canned/fake-coupons';
import { ZibPassPromotionService } from '../../subscription/services/zib-pass-promotion.service';
import { UserData } from './user-data';

it('leaves no coupon of one user to the next, but keeps them in the middle of a purchase', () => {
  const campaign = TestBed.inject(DynamicCampaignService);
  const discounts = TestBed.inject(DiscountStateService);
  const promotion = TestBed.inject(ZibPassPromotionService);
  const held = (): unknown[] => [
    campaign.coupon(),
    discounts.selectedZibMovingCoupon(),
    promotion.couponSelected(),
  ];
  campaign.set('coupon', openedStayCoupon);
  discounts.setSelectedZibMovingCoupon(openedStayCoupon);
  promotion.couponSelected.set(openedStayCoupon);

  const userData = TestBed.inject(UserData);
  userData.clear();
  expect(held()).toEqual(Array(3).fill(openedStayCoupon));
  userData.clearChoices();
  expect(held()).toEqual(Array(3).fill(undefined));
});
