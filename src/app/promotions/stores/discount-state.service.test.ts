/*
 * Checks which coupons are chosen once the groups are loaded, what a lost request leaves alone,
 * and which stays are priced again. The store is the real one; findGroups replaces one repository
 * method to decide the answer. The result is read through selected, a pair with the stay's coupon
 * first and the plan's second, and through pricedWith, the coupon ids that getActiveStay was asked
 * with.
 */
import { TestBed } from '@angular/core/testing';
import { Left, Right } from '../../core/either/either';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { ZibPassStayStateService } from '../../stays/stores/zib-pass-stay-state.service';
import { openedStayCoupon } from '../../stub-backend/canned/fake-coupons';
import { Coupon, CouponDiscount, CouponGroup, Promotion } from '../records/coupon';
import { DiscountsFailure } from '../records/discounts.failure';
import { DiscountsRepository } from '../repositories/discounts.repository';
import { DiscountStateService } from './discount-state.service';
import { EmotionalStateService } from './emotional-state.service';

/**
 * Merges the discount separately, so a case that names only autoChoose keeps the other fields of
 * the canned discount.
 */
const aCoupon = (id: number, discount: Partial<CouponDiscount> = {}, valid = true): Coupon => ({
  ...openedStayCoupon,
  id,
  valid,
  discount: { ...openedStayCoupon.discount, ...discount },
});
const forStays = { productType: 'SINGLE', autoChoose: true } as const;
const forThePlan = { productType: 'SUBSCRIPTION', autoChoose: true } as const;

describe('DiscountStateService', () => {
  let store: DiscountStateService;
  let pricedWith: () => unknown[];

  const findGroups = (...groups: Coupon[][]): void => {
    const told = groups.map((userDiscounts): CouponGroup => ({
      partner: 'Parceiro',
      logo: '',
      animation: '',
      userDiscounts,
    }));
    // Assigned to the injected instance, which the store already holds, so it takes effect after
    // the store was created.
    TestBed.inject(DiscountsRepository).getBestCouponsGrouped = async () => Right(told);
  };
  const selected = (): unknown[] => [store.selectedZibMovingCoupon()?.id, store.selectedZibPassCoupon()?.id];

  beforeEach(() => {
    store = TestBed.inject(DiscountStateService);
    // Spied on before any coupon is chosen, because choosing one for the stay asks at once. The
    // spy records the query and still calls the real method.
    const ask = vi.spyOn(TestBed.inject(SinglePaymentRepository), 'getActiveStay');
    pricedWith = () => ask.mock.calls.map(([query]) => query?.couponId);
  });

  it('chooses the first good coupon of each plan that wants to be chosen', async () => {
    // Chosen by hand, to show that an automatic choice replaces it.
    store.setSelectedZibMovingCoupon(aCoupon(1, { autoChoose: false }));
    // Coupon 1 doesn't ask to be chosen and 2 isn't valid, so 3 is the first for stays and 4 comes
    // too late. Coupon 5 is the first for the plan, though it is in the second group.
    findGroups(
      [aCoupon(1, { autoChoose: false }), aCoupon(2, forStays, false), aCoupon(3, forStays)],
      [aCoupon(4, forStays), aCoupon(5, forThePlan)],
    );
    await store.setGroupedCoupons();
    expect(selected()).toEqual([3, 5]);
    // One request for the choice by hand and one for the automatic choice; choosing 5 for the plan
    // asks for no price here.
    expect(pricedWith()).toEqual([1, 3]);
  });

  it('drops a chosen coupon of the stay that is no longer good, and only that', async () => {
    const [ofStay, ofPlan] = [aCoupon(1, { autoChoose: false }), aCoupon(2, { productType: 'SUBSCRIPTION' })];
    store.setSelectedZibMovingCoupon(ofStay);
    store.setSelectedZibPassCoupon(ofPlan);

    // The plan's coupon 2 isn't in this answer at all and still stays, since only the stay's
    // coupon is checked against it.
    findGroups([{ ...ofStay, valid: false }]);
    await store.setGroupedCoupons();
    expect(selected()).toEqual([undefined, 2]);
  });

  // A failure given as a Left and an error that is thrown have to end alike.
  it.each([
    ['is lost', async () => Left(DiscountsFailure.failToCommunicateWithTheServer())],
    [
      'breaks off',
      () => {
        throw new Error('Method not implemented.');
      },
    ],
  ])('takes no discount away when the request %s', async (_, answer) => {
    // A first load that works fills the groups, so the empty list at the end shows that the failed
    // load emptied them.
    findGroups([aCoupon(1)]);
    await store.setGroupedCoupons();
    store.setSelectedZibMovingCoupon(aCoupon(1));

    TestBed.inject(DiscountsRepository).getBestCouponsGrouped = answer;
    await store.setGroupedCoupons();
    expect([store.groupedCoupons(), selected()]).toEqual([[], [1, undefined]]);
  });

  it('prices both running stays with a universal coupon', async () => {
    const askPlan = vi.spyOn(TestBed.inject(ZibPassStayStateService), 'getActiveStay').mockResolvedValue();
    store.setSelectedUniversalCoupon(aCoupon(9, { productType: 'NONE' }));
    // The pay-per-stay request starts within the setter and can be checked at once. The plan's
    // store is reached through a dynamic import, so that call has to be waited for.
    expect(pricedWith()).toEqual([9]);
    await vi.waitFor(() => expect(askPlan).toHaveBeenCalledOnce());
  });

  it('hands on what a coupon or an offer wants to show, and keeps what the next one doesn’t replace', () => {
    const celebration = TestBed.inject(EmotionalStateService).customContent;
    const receipt = { '/stays-common-checkout#after-checkout': '<p>Obrigado</p>' };
    store.setSelectedZibMovingCoupon(
      aCoupon(1, { customContent: { ...receipt, '/emotional#coupon': 'Oba', '/zibmoving-details': '' } }),
    );
    // Coupon 2 brings no content for these places, so what coupon 1 left must still be there.
    store.setSelectedZibMovingCoupon(aCoupon(2));
    expect([celebration(), store.customContentsAfterCheckout()]).toEqual(['Oba', receipt]);

    // The setter reads nothing of the offer but its customContent, so this bare object is enough.
    const offer = { discount: {}, customContent: { '/emotional#promotion': 'Viva' } };
    store.setSelectedZibMovingPromotion(offer as unknown as Promotion);
    expect(celebration()).toBe('Viva');
  });
});
