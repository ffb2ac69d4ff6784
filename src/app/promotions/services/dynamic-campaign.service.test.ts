/*
 * Checks how a published campaign page is matched to the user's coupons and how the promotional
 * plan is then bought. The page text goes into a fake remote config, verifyIfHasCampaignDynamic
 * chooses the coupon, and contractPromotionalZibPass uses that choice, so the purchase test calls
 * them in this order. Navigation, toasts and loading are replaced by mocks that record their
 * calls.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Right } from '../../core/either/either';
import { openedStayCoupon } from '../../stub-backend/canned/fake-coupons';
import { FakeRemoteConfig } from '../../stub-backend/core/fake-remote-config';
import { StubState } from '../../stub-backend/stub-state';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { LoadingController } from '../../ui/loading/loading-controller';
import { ToastController } from '../../ui/toast/toast-controller';
import { Coupon } from '../records/coupon';
import { DiscountsRepository } from '../repositories/discounts.repository';
import { DiscountStateService } from '../stores/discount-state.service';
import { DynamicCampaignService } from './dynamic-campaign.service';

/**
 * Copies the canned coupon and changes only the id and the flow, the two values these tests look
 * at.
 */
const ofFlow = (id: number, flow: string): Coupon => ({
  ...openedStayCoupon,
  id,
  discount: { ...openedStayCoupon.discount, flow },
});

describe('DynamicCampaignService', () => {
  const loading = { createLoading: vi.fn(), destroyLoading: vi.fn() };
  let campaign: DynamicCampaignService;
  let sign: ReturnType<typeof vi.spyOn>;
  let showError: ReturnType<typeof vi.spyOn>;
  let visited: () => string[];

  // Takes raw text and not an object, so that broken JSON can be published too.
  const publish = (text: string): unknown => TestBed.inject(FakeRemoteConfig).values.set('dynamicPage', text);

  beforeEach(() => {
    // The loading mocks are created once for the whole suite; without this, their call counts
    // would run on from test to test.
    vi.clearAllMocks();
    TestBed.configureTestingModule({ providers: [{ provide: LoadingController, useValue: loading }] });
    campaign = TestBed.inject(DynamicCampaignService);
    sign = vi.spyOn(TestBed.inject(ZibPassRepository), 'sign');
    showError = vi.spyOn(TestBed.inject(ToastController), 'showErrorMessage').mockResolvedValue();
    const router = TestBed.inject(Router);
    const byUrl = vi.spyOn(router, 'navigateByUrl').mockResolvedValue(true);
    visited = () => byUrl.mock.calls.map(([url]) => String(url));
    TestBed.inject(DiscountsRepository).getCoupons = async () =>
      Right([ofFlow(1, 'OTHER'), ofFlow(2, 'SUMMER'), ofFlow(3, 'SUMMER')]);
  });

  // Empty text, cut-off JSON, a plain null and a flow without a coupon must all give false without
  // throwing.
  it.each([
    ['', false],
    ['{"id":', false],
    ['null', false],
    ['{"id":1,"flow":"WINTER"}', false],
    ['{"id":1,"flow":"SUMMER"}', true],
  ])('with %j published, there is a campaign for the user: %s', async (published, hasCampaign) => {
    publish(published);
    expect(await campaign.verifyIfHasCampaignDynamic()).toBe(hasCampaign);
    const chosen = TestBed.inject(DiscountStateService).selectedZibPassCoupon();
    // Coupons 2 and 3 both have the flow SUMMER; the first in the list is expected to win.
    expect(chosen?.id).toBe(hasCampaign ? 2 : undefined);
  });

  it('buys the monthly plan once, however often it is tapped', async () => {
    publish('{"id":1,"flow":"SUMMER"}');
    await campaign.verifyIfHasCampaignDynamic();
    // Both calls start before either has finished, as with a quick double tap.
    await Promise.all([campaign.contractPromotionalZibPass(), campaign.contractPromotionalZibPass()]);

    const [card] = TestBed.inject(StubState).cards;
    expect(sign).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({
        cardId: card?.id,
        productId: '1',
        subscriptionInstallmentId: '1',
        couponId: 2,
      }),
    );
    expect(TestBed.inject(ZibPassStateService).hasZibPass()).toBe(true);
    expect(visited()).toEqual(['dynamic-campaign-success']);
    // One loading overlay opened and one closed: the second tap must not leave one behind.
    expect([loading.createLoading, loading.destroyLoading].map(({ mock }) => mock.calls.length)).toEqual([
      1, 1,
    ]);
  });

  it('says what went wrong, and leads home only whoever came by a link', async () => {
    // No campaign was verified in this test, so no coupon is chosen and the purchase fails before
    // signing.
    await campaign.contractPromotionalZibPass();
    expect(visited()).toEqual([]);
    await campaign.contractPromotionalZibPass({ returnsHomeOnFailure: true });
    expect(visited()).toEqual(['home-main']);
    // One message for each of the two calls, whether or not it leads home.
    expect(showError.mock.calls).toEqual(
      Array(2).fill(['Erro ao selecionar cupom, por favor tente novamente!']),
    );
    expect(sign).not.toHaveBeenCalled();
  });

  it('sends a driver without a card to register one', async () => {
    // No coupon is chosen here either, yet no error is expected: the missing card has to be
    // noticed first.
    TestBed.inject(StubState).cards = [];
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    await campaign.contractPromotionalZibPass();
    expect(navigate).toHaveBeenCalledExactlyOnceWith(['activate-free-trial', { zibPassFlow: true }], {
      queryParams: { redirectTo: 'vantro-pass-sign-up' },
    });
    expect([sign.mock.calls, showError.mock.calls]).toEqual([[], []]);
  });
});
