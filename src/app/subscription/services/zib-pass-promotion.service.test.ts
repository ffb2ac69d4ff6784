/*
 * Checks which page the promotion service leads to and when an offer becomes the user's coupon.
 * Navigation is replaced by a spy, so the cases compare the arguments of the last call and no page
 * is opened. The wallet is faked through getCards and starts out empty; a case that needs a card
 * fills it before starting the flow.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Left, Right } from '../../core/either/either';
import { SessionService } from '../../core/session/session.service';
import { StorageRepository } from '../../core/storage/storage.repository';
import { User } from '../../accounts/records/user';
import { Card } from '../../payments/records/card';
import { CardRepository } from '../../payments/repositories/card.repository';
import { Promotion } from '../../promotions/records/coupon';
import { DiscountsFailure } from '../../promotions/records/discounts.failure';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';
import { openedStayCoupon } from '../../stub-backend/canned/fake-coupons';
import { FakeRemoteConfig } from '../../stub-backend/core/fake-remote-config';
import { ZibPassPromotionService } from './zib-pass-promotion.service';

describe('ZibPassPromotionService', () => {
  let service: ZibPassPromotionService;
  let navigate: ReturnType<typeof vi.spyOn>;

  // Empty objects will do as cards, hence the cast: the service only counts them. Calling it again
  // within a test swaps the wallet for the next flow.
  const hold = (...cards: unknown[]): unknown =>
    vi.spyOn(TestBed.inject(CardRepository), 'getCards').mockResolvedValue(Right(cards as Card[]));
  // Runs one flow and gives the page with its parameters, the first argument of navigate. The
  // extras are the second argument and are checked separately.
  const next = async (variation?: string): Promise<unknown> => {
    await service.startZibPassPromotionFlow(variation);
    return navigate.mock.lastCall?.[0];
  };

  beforeEach(() => {
    service = TestBed.inject(ZibPassPromotionService);
    navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    // Early enough although the service already exists, because cards are fetched only when a flow
    // starts.
    hold();
  });

  const noCard: object[] = [];
  const aCard = [{}];
  const signUp = ['vantro-pass-sign-up', { kmvFlow: true }];
  const signUpFrom = (from: string): object => ['vantro-pass-sign-up', { kmvFlow: true, from }];
  const activate = (from: string, months: number): object => ['kmv-activate', { from, months }];

  // Each row holds what the offer page showed, the wallet and the expected page. In the fifth row
  // buttonsVariation is missing and becomes 1, so variation 2 takes the fuel path, where
  // 'couponPage' leads to the sign-up with from set to 'sidebar'.
  it.each([
    [{ variation: 1, from: 'sidebar' }, noCard, activate('newUser', 1)],
    [{ variation: 1, from: 'banner' }, aCard, signUp],
    [{ variation: 1 }, aCard, ['auth-sign-up', { kmvFlow: true }]],
    [{ variation: 1, buttonsVariation: 2 }, aCard, signUpFrom('banner')],
    [{ variation: 2, from: 'couponPage' }, noCard, signUpFrom('sidebar')],
    [{ variation: 2, buttonsVariation: 2 }, noCard, signUp],
    [{ variation: 3 }, noCard, ['new-success', { kmvFlow: true, flowType: 'zibMoving' }]],
    [{ variation: 3, from: 'couponPage' }, noCard, ['coupon-success']],
    [{ variation: 4, from: 'unloggedBanner' }, noCard, ['auth-sign-up', { kmvFlow: true }]],
    [{ variation: 4 }, noCard, signUpFrom('banner')],
  ])('leads from the offer %j with the cards %j to %j', async (offer, cards, page) => {
    hold(...cards);
    service.loadParams(offer);
    expect(await next('')).toEqual(page);
  });

  it('explains the fuel benefit once; later only whoever can’t go on without it is sent there', async () => {
    service.loadParams({ variation: 2 });
    const session = TestBed.inject(SessionService);
    session.set('currentUser', new User({ accountVerified: true }));

    // Nothing is stored yet, so even a verified account sees the explanation; months is the
    // variation, 2.
    expect(await next()).toEqual(activate('', 2));
    // The stored value is false, yet the next pass counts as a later one: that an entry exists is
    // what matters.
    expect(
      (await TestBed.inject(StorageRepository).getStorage('kmvZibPassCouponFinishedFlow')).extract(),
    ).toBe(false);
    expect(await next()).toEqual(['form-card-add', { kmvFlow: true }]);
    // An account that isn't verified goes back to the explanation, and a card then outweighs both.
    session.set('currentUser', new User({ accountVerified: false }));
    expect(await next()).toEqual(activate('', 2));
    hold({});
    expect(await next()).toEqual(signUp);
  });

  // loadParams is not called, so the variation is undefined, matches no named case and falls
  // through to the plan itself.
  it('asks for a card before the plan itself, unless the start is free', async () => {
    const queryParams = { redirectTo: 'vantro-pass-sign-up' };
    expect(await next()).toEqual(['select-card-type']);
    expect(navigate.mock.lastCall?.[1]).toEqual({ queryParams });

    // The flag is set as text, not as a boolean. Switching it off swaps the choice of card type
    // for the card form, which also gets a state.
    TestBed.inject(FakeRemoteConfig).values.set('featureTicketCarEnabled', 'false');
    expect(await next()).toEqual(['form-card-add']);
    expect(navigate.mock.lastCall?.[1]).toEqual({ queryParams, state: { isOpenedInModal: false } });
  });

  describe('makes an offer the user’s coupon', () => {
    const offer = { id: 'offer', title: 'Fique com a gente' } as Promotion;
    const coupon = openedStayCoupon;
    let discounts: DiscountsRepository;

    beforeEach(() => {
      discounts = TestBed.inject(DiscountsRepository);
      discounts.getPromotions = async () => Right([offer]);
      // Only the id of the offer above yields a coupon, so passing on a wrong id would fail the
      // test.
      discounts.createCouponFromPromotion = async ({ promotionId }) =>
        promotionId === 'offer' ? Right(coupon) : Left(DiscountsFailure.failToCommunicateWithTheServer());
    });

    it('when asked to, and forgets it with the user', async () => {
      expect(await service.setCouponSelected({ create: false })).toBe(true);
      // A mere lookup already sets the title but leaves the coupon unset.
      expect([service.retentionPromotionTitle(), service.couponSelected()]).toEqual([offer.title, undefined]);
      expect(await service.setCouponSelected()).toBe(true);
      expect(service.couponSelected()).toBe(coupon);

      service.forgetUser();
      expect(service.couponSelected()).toBeUndefined();
    });

    // In the third row the lookup itself throws; the service has to answer false there instead of
    // letting the error through.
    it.each([
      ['there is none', async () => Right([])],
      ['it has no id', async () => Right([{ ...offer, id: '' }])],
      ['it can’t be asked for', () => expect.unreachable()],
    ])('but not when %s; an earlier coupon doesn’t count', async (_, getPromotions) => {
      // Set beforehand to show two things: the answer is about this call alone, and a failed call
      // leaves the earlier coupon in place.
      service.couponSelected.set(coupon);
      discounts.getPromotions = getPromotions;
      expect(await service.setCouponSelected()).toBe(false);
      expect(service.couponSelected()).toBe(coupon);
    });
  });
});
