/*
 * Runs the repository against a fake HTTP client and checks the addresses it asks for, the body it
 * posts and the failure it gives after a bad answer. Unless a test says otherwise, a get is
 * answered with an empty list.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { aSingleStayApiRecord } from '../../../testing/stays';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { singleStayFromApi } from '../../stays/wire/active-stay-api-record';
import { ApiDiscountsRepository } from './api-discounts.repository';

describe('ApiDiscountsRepository', () => {
  let http: ReturnType<typeof fakeHttp>;
  let repository: ApiDiscountsRepository;

  // Cuts off scheme and host, so the expected addresses don't depend on the environment.
  const lastRequest = (): string => http.get.mock.lastCall?.[0].url.replace(/^https:\/\/[^/]+/, '');

  beforeEach(() => {
    http = fakeHttp();
    http.get.mockResolvedValue(answer([]));
    // Has to come before the first inject, after which TestBed refuses to be configured.
    TestBed.configureTestingModule({ providers: [{ provide: CustomHttpClient, useValue: http }] });
    repository = TestBed.inject(ApiDiscountsRepository);
  });

  it('tells the backend where the driver is parked, if they pay by the stay', async () => {
    const stay = TestBed.inject(SingleStayStateService);

    // No stay is active, so the park is undefined and left out, and without parameters the
    // question mark goes too.
    await repository.getCoupons();
    expect(lastRequest()).toBe('/coupon/valid');
    // A false value is sent, unlike an undefined one.
    await repository.getBestCouponsGrouped(false);
    expect(lastRequest()).toBe('/coupon/best-discount-grouping?onlyProvider=false');

    stay.setActiveStay(singleStayFromApi(aSingleStayApiRecord()));
    await repository.getCoupons({ productType: 'SINGLE' });
    expect(lastRequest()).toBe('/coupon/valid?productType=SINGLE&currentParkId=213');
    // The stay is still active here, but promotions are asked for without the park.
    await repository.getPromotions({ flow: 'MGM' });
    expect(lastRequest()).toBe('/promotion?flow=MGM');
    stay.setActiveStayFailure();
  });

  it('turns a promotion into a coupon', async () => {
    http.post.mockResolvedValue(answer({ id: 7 }));
    const coupon = await repository.createCouponFromPromotion({ promotionId: 'offer' });
    expect(coupon.extract()).toEqual({ id: 7 });
    // What the caller names promotionId goes out as discountId.
    expect(http.post.mock.lastCall?.[0].data).toEqual({ discountId: 'offer' });
  });

  // The request is refused, the body isn't the expected record, or the record has no data: all
  // three must end in the same failure.
  it.each([
    ['a refusal', () => Promise.reject(refusal(1))],
    ['a web page', async () => ({ status: 200, data: '<html></html>' })],
    ['an answer without a list', async () => answer(undefined)],
  ])('has no coupons after %s', async (_, reply) => {
    http.get.mockImplementation(reply);
    const coupons = await repository.getCoupons();
    expect(coupons.isLeft() && coupons.extract().errorMessage).toBe('Falha ao buscar cupons.');
  });
});
