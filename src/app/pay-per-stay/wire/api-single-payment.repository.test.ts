/*
 * Runs the repository against a fake HTTP client and a fake stay store, and checks what answers
 * and refusals turn into. Other services come from the injector and are spied on where a test
 * needs their answer or their calls. Side effects are checked too: the stay handed to the store,
 * the coupon dropped, the purchase tracked.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { aCheckinRequest, aPlanStayApiRecord, aSingleStayApiRecord } from '../../../testing/stays';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { Left, Right } from '../../core/either/either';
import { Just, Nothing } from '../../core/either/maybe';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { ParkingRepositoryFailure } from '../../parks/records/parking-repository.failure';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { Promotion } from '../../promotions/records/coupon';
import { DiscountsFailure } from '../../promotions/records/discounts.failure';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { openedStayCoupon } from '../../stub-backend/canned/fake-coupons';
import { SinglePaymentFailureType } from '../records/single-payment.failure';
import { ApiSinglePaymentRepository } from './api-single-payment.repository';

/**
 * Shared by the ticket tests; charging adds a `cardId` to it.
 */
const ticket = { parkId: '213', stayId: '123456789012' };

describe('ApiSinglePaymentRepository', () => {
  // Made once for the whole suite, so its calls must be cleared before each test, or the checks on
  // how often it was called would count earlier ones.
  const setActiveStay = vi.fn();
  let http: ReturnType<typeof fakeHttp>;
  let repository: ApiSinglePaymentRepository;

  beforeEach(() => {
    http = fakeHttp();
    setActiveStay.mockClear();
    // The configuration must be complete before the first `inject`, because TestBed can't take new
    // providers after that.
    TestBed.configureTestingModule({
      providers: [
        { provide: CustomHttpClient, useValue: http },
        { provide: SingleStayStateService, useValue: { setActiveStay } },
      ],
    });
    repository = TestBed.inject(ApiSinglePaymentRepository);
  });

  it('hands the running stay to its store, whoever asks', async () => {
    // The stay's own id becomes `ticketNo`, while the external ticket "T-1" lands in
    // `autoTicketNumber`. The prices fit together as 2000 - 600 = 1400 cents, and 600 is 30% of
    // 2000.
    http.get.mockResolvedValue(answer(aSingleStayApiRecord({ externalReferences: { ticket: 'T-1' } })));
    const stay = (await repository.getActiveStay({ stayId: 'stay-7' })).extract();
    expect(stay).toMatchObject({
      id: 'stay-7',
      ticketNo: 'stay-7',
      autoTicketNumber: 'T-1',
      licensePlate: 'ABC-1234',
      value: { withDiscount: 1400, withoutDiscount: 2000, discountInReal: 600, discountInPercent: 30 },
      checkInToleranceInMinutes: 0,
    });
    expect(setActiveStay).toHaveBeenCalledExactlyOnceWith(stay);
  });

  // The code tells why no stay was found: p-4 when no usable record came back, which covers an
  // empty `parkId`, and p-10 when the stay belongs to the plan.
  it.each([
    ['nothing', undefined, 'p-4'],
    ['a stay without a park', { ...aSingleStayApiRecord(), parkId: '' }, 'p-4'],
    ['a stay under the plan', aPlanStayApiRecord(), 'p-10'],
  ])('answered with %s, knows of no stay', async (_case, data, code) => {
    http.get.mockResolvedValue(answer(data));
    expect((await repository.getActiveStay()).extract()).toMatchObject({
      type: SinglePaymentFailureType.noActiveStay,
      errorMessage: expect.stringContaining(code),
    });
    // A failed lookup leaves the store as it was and doesn't clear it.
    expect(setActiveStay).not.toHaveBeenCalled();
  });

  // The rows hold functions because the table is built before `beforeEach` has assigned
  // `repository`. Code 999 is in no table, so it shows the fallback: the general failure for a
  // check-in, the charge's own one for a ticket.
  it.each([
    [670, 'subscriberAsSingleStayError', () => repository.checkIn(aCheckinRequest())],
    [999, 'failToCommunicateWithTheServer', () => repository.checkIn(aCheckinRequest())],
    [403, 'ticketNotPayableInAppGarageBlocked', () => repository.getTicketValue(ticket)],
    [825, 'prepaidCardWithoutCredit', () => repository.chargeStayTicket({ ...ticket, cardId: '1' })],
    [999, 'failToChargeStayTicket', () => repository.chargeStayTicket({ ...ticket, cardId: '1' })],
  ] as const)('turns the code %i into %s and tells it', async (code, type, run) => {
    // Rejecting every method spares the rows from naming the HTTP verb they use.
    Object.values(http).forEach((method) => method.mockRejectedValue(refusal(code)));
    expect((await run()).extract()).toMatchObject({
      type: SinglePaymentFailureType[type],
      errorMessage: expect.stringContaining(String(code)),
    });
  });

  // The park is looked up before anything is sent. Its failure carries no code of the backend, so
  // the message ends with the unmapped one.
  it('sends no check-in for a park that it can’t find', async () => {
    vi.spyOn(TestBed.inject(ParkingRepository), 'getParkById').mockResolvedValue(
      Left(ParkingRepositoryFailure.noParksFound()),
    );
    expect((await repository.checkIn(aCheckinRequest())).extract()).toMatchObject({
      errorMessage: expect.stringContaining('unmapped-server-error'),
    });
    expect(http.post).not.toHaveBeenCalled();
  });

  // The coupon is selected first, so that the refusal has something to remove.
  it('drops a coupon that the park refuses, so that the next check-out goes without it', async () => {
    const discounts = TestBed.inject(DiscountStateService);
    discounts.setSelectedZibMovingCoupon(openedStayCoupon);
    http.patch.mockRejectedValue(refusal(1034));
    const qrCode = { parkId: '213', qrCodeId: 'board' };
    await repository.checkOut({ qrCode, discount: Just(openedStayCoupon), checkoutOfflineTimestamp: 0 });

    // The timestamp 0 must reach the body; a test for truth on the way would lose it.
    expect(http.patch.mock.lastCall?.[0].data).toMatchObject({ couponId: 2429, checkoutOfflineTimestamp: 0 });
    expect(discounts.selectedZibMovingCoupon()).toBeFalsy();
  });

  // By this point the card has been charged, so an odd answer must not look like a failed payment.
  // The value is read from the inner `data`, then from the outer level, and else counts as 0; 1290
  // cents are tracked as 12.9.
  it.each([
    [{ data: { value: 1290, discount: { percentage: 10 } } }, 12.9, 10],
    [{ value: 1290 }, 12.9, undefined],
    ['', 0, undefined],
    [null, 0, undefined],
  ])('counts a ticket as paid whatever the answer %j says', async (data, amount, discountPercentage) => {
    const trackPurchase = vi.spyOn(TestBed.inject(AnalyticsRepository), 'trackPurchase');
    http.post.mockResolvedValue({ status: 200, data });
    const charge = await repository.chargeStayTicket({ ...ticket, cardId: '1' });
    // A Left makes this `false`, which can't equal the object, so a failure isn't compared by its
    // content.
    expect(charge.isRight() && charge.extract()).toEqual({ discountPercentage });
    expect(trackPurchase).toHaveBeenCalledWith(expect.objectContaining({ amount }));
  });

  // Seconds are cut off and zero parts left out: "02:01:00" becomes 2 and 1, and "00:00:30" leaves
  // no words. The start is cut after the minute, without moving it to another time zone.
  it.each([
    ['01:00:00', '1 hora'],
    ['02:01:00', '2 horas e 1 minuto'],
    ['00:00:30', ''],
  ])('says how long %s is', async (totalStayTimeFormatted, words) => {
    const stay = {
      total: 1,
      discountValue: 0,
      value: 1,
      startDate: '2027-03-05T10:00:31Z',
      totalStayTimeFormatted,
    };
    http.get.mockResolvedValue(answer({ park: { name: 'Jacarandá' }, stay }));
    expect((await repository.getTicketValue(ticket)).extract()).toMatchObject({
      checkinDateTime: '2027-03-05T10:00',
      totalStayTime: words,
    });
  });

  // The first coupon covers 100% but has an empty id, and the second covers just 50%, so the third
  // is chosen. The park "a&b" shows that the query is encoded.
  it('finds the first coupon that pays everything', async () => {
    const coupon = (id: string, percentage: number): object => ({ discount: { id, percentage } });
    http.get.mockResolvedValue(answer([coupon('', 100), coupon('half', 50), coupon('all', 100)]));
    const found = await repository.getFullDiscountForSingleTicketForParkId('a&b', 2000);
    expect(found.extract()).toEqual(coupon('all', 100));
    expect(http.get.mock.lastCall?.[0].url).toMatch(/\?productType=SINGLE&value=2000&parkId=a%26b$/);

    // A failed lookup counts as having no coupon. `toBe` works because `Nothing` is one shared
    // value.
    http.get.mockRejectedValue(refusal(999));
    expect(await repository.getFullDiscountForSingleTicketForParkId('213', 2000)).toBe(Nothing);
  });

  // An offer without an id doesn't redirect, and neither does a failed request for the offers.
  it.each([
    ['an offer', () => Right([{ id: 'offer' } as Promotion]), true],
    ['an offer without an id', () => Right([{} as Promotion]), false],
    ['no offer', () => Right([]), false],
    ['no answer', () => Left(DiscountsFailure.failToCommunicateWithTheServer()), false],
  ])('with %s, decides on the way past the plan', async (_case, promotions, shouldRedirect) => {
    vi.spyOn(TestBed.inject(DiscountsRepository), 'getPromotions').mockResolvedValue(promotions());
    expect(await repository.shouldRedirectToGrowthBeforeCheckout()).toMatchObject({ shouldRedirect });
  });
});
