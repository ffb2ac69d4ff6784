/*
 * Checks how the repository turns HTTP answers into results and failures, and what it sends. The
 * HTTP client is a fake whose recorded calls give the addresses and bodies, while storage and the
 * repository itself are real. Further cases cover the running stay, the copy of a check-in kept on
 * the device, and paging through past stays. The last block tests the mapping of a subscription
 * record by itself.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { aCheckinRequest, aPlanStayApiRecord, aSingleStayApiRecord } from '../../../testing/stays';
import { PendingNotifications } from '../../core/device/pending-notifications';
import { Nothing } from '../../core/either/maybe';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ZibPassFailureType } from '../records/zib-pass.failure';
import { ApiZibPassRepository } from './api-zib-pass.repository';
import { SubscriptionApiRecord, subscriptionFromApi } from './subscription-api-record';

const api = 'https://api.vantro.example';
const board = { parkId: '213', qrCodeId: 'board' };
/**
 * Has every field that a purchase or a change of plan can carry, so a case can tell which ones
 * were left out of the request.
 */
const purchase = {
  cardId: 'card',
  productId: 'plan',
  nominatedBy: '',
  subscriptionInstallmentId: 'option',
  couponId: 7,
  promotionId: 'offer',
};

describe('ApiZibPassRepository', () => {
  const cancelAll = vi.fn();
  let http: ReturnType<typeof fakeHttp>;
  let repository: ApiZibPassRepository;

  // Cuts the host off the recorded addresses, leaving path and query in the order of the calls.
  const requested = (method: 'get' | 'patch'): string[] =>
    http[method].mock.calls.map(([{ url }]) => (url as string).replace(api, ''));

  beforeEach(() => {
    http = fakeHttp();
    // This mock is shared by all cases, so calls left from an earlier one would spoil the count of
    // cancelled reminders.
    cancelAll.mockClear();
    TestBed.configureTestingModule({
      providers: [
        { provide: CustomHttpClient, useValue: http },
        { provide: PendingNotifications, useValue: { cancelAll } },
      ],
    });
    repository = TestBed.inject(ApiZibPassRepository);
  });

  // A code has its meaning only within an operation: 597 is a very short stay at check-out but the
  // general failure for the summary. Code 999 shows the fallback, which also differs:
  // failToUnsubscribe when cancelling, failToCommunicateWithTheServer when checking in.
  it.each([
    ['sign', 900, 'discountNotValidForPlanError', () => repository.sign(purchase)],
    ['reactivate', 717, 'pendingPayment', () => repository.reactivate({ cardId: 'card' })],
    [
      'patchSubscriptionPlans',
      916,
      'pausedSubscriptionUpgradePlanError',
      () => repository.patchSubscriptionPlans(purchase),
    ],
    ['cancelZibPass', 330, 'subscriptionIsAlreadyCanceled', () => repository.cancelZibPass()],
    ['cancelZibPass', 999, 'failToUnsubscribe', () => repository.cancelZibPass()],
    [
      'changeSubscriptionCard',
      34,
      'activeStayNotFound',
      () => repository.changeSubscriptionCard({ cardId: '1', subscriptionId: '2' }),
    ],
    ['checkIn', 30, 'userHasAlreadyUsedParkTodayError', () => repository.checkIn(aCheckinRequest())],
    ['checkIn', 999, 'failToCommunicateWithTheServer', () => repository.checkIn(aCheckinRequest())],
    ['checkOut', 597, 'veryShortStay', () => repository.checkOut({ qrcode: board, discount: Nothing })],
    ['getStaysSummary', 597, 'failToGetStaysSummary', () => repository.getStaysSummary()],
  ] as const)('%s refused with code %i fails with %s', async (_operation, code, type, run) => {
    // Every HTTP method refuses, so a row needn't say which one its operation uses.
    Object.values(http).forEach((method) => method.mockRejectedValue(refusal(code)));
    expect((await run()).extract()).toMatchObject({ type: ZibPassFailureType[type] });
  });

  // Both bodies arrive as successful answers. An empty record means that there is no subscription,
  // while a page of HTML isn't an answer from the server at all and mustn't be read as one.
  it.each([
    ['no subscription', answer({}), 'noSubscriptionsFound'],
    [
      'a web page of the car park’s Wi-Fi',
      { status: 200, data: '<html>Entrar</html>' },
      'failToCommunicateWithTheServer',
    ],
  ] as const)('tells %s from a subscription', async (_case, body, type) => {
    http.get.mockResolvedValue(body);
    expect((await repository.getSubscriptionInfo()).extract()).toMatchObject({
      type: ZibPassFailureType[type],
    });
  });

  it('buys without the promotion and changes plan with it', async () => {
    await repository.sign(purchase);
    await repository.patchSubscriptionPlans(purchase);
    // The same purchase goes to both calls, so the missing promotionId is the work of sign and not
    // of the input.
    expect(http.post.mock.lastCall?.[0].data).not.toHaveProperty('promotionId');
    expect(http.patch.mock.lastCall?.[0].data).toEqual(purchase);
  });

  it('keeps a subscription’s id within its place in the address', async () => {
    await repository.resumeZibPass('a/../b', 'card');
    const refused = await repository.pauseZibPass('..');
    // Encoding turns the slashes of "a/../b" into %2F, which keeps the id one path segment.
    // Encoding leaves ".." as it is, so that id is refused before any request, and only the first
    // address is recorded.
    expect(requested('patch')).toEqual(['/subscriptions/a%2F..%2Fb/resume']);
    expect(refused.isLeft()).toBe(true);
  });

  it('reads the running stay with one look at the clock', async () => {
    // Fixes the clock so that the minutes below are exact. Time left and overdue must be exact
    // opposites, 149 and -149, which two readings of the clock could break.
    vi.setSystemTime('2027-03-05T10:30:30Z');
    http.get.mockResolvedValue(answer(aPlanStayApiRecord({ externalReferences: { ticket: '' } })));
    expect((await repository.getActiveStayFromAPI()).extract()).toMatchObject({
      autoTicketNumber: 'stay-7',
      vehicle: { id: '001', brandModel: 'hyundai', plate: 'ABC-1234' },
      stayTimeInMinutes: 30,
      timeLeftInMinutes: 149,
      overdueInMinutes: -149,
      isToday: true,
    });
    // Without a coupon the query is empty but its question mark stays.
    expect(requested('get')).toEqual(['/stays/active?']);
    // Gives the real clock back, since the fixed date would otherwise hold for the cases that
    // follow.
    vi.useRealTimers();
  });

  it('takes a pay-per-stay stay for none, and the reminders back', async () => {
    http.get.mockResolvedValue(answer(aSingleStayApiRecord()));
    const failure = (await repository.getActiveStayFromAPI({ couponId: 7 })).extract();
    expect(failure).toMatchObject({ type: ZibPassFailureType.noActiveStay });
    expect(requested('get')).toEqual(['/stays/active?couponId=7']);
    // Finding no plan stay also cancels the pending notifications, which is why the mock is
    // counted here.
    expect(cancelAll).toHaveBeenCalledOnce();
  });

  it('keeps a new check-in on the device, with the ticket’s code to show', async () => {
    const storage = TestBed.inject(StorageRepository);
    await repository.checkIn(aCheckinRequest({ isCheckinOffline: true, checkinOfflineTimestamp: 5 }));
    // A check-in that was itself made offline isn't stored; Left means that nothing was found
    // under the key.
    expect((await storage.getStorage('offlineCheckinData')).isLeft()).toBe(true);

    await repository.checkIn(aCheckinRequest({ ticketCode: 'T-1' }));
    expect(http.post.mock.lastCall?.[0].data).toEqual({
      parkId: '213',
      checkinQrCode: 'board',
      isCheckinOffline: false,
      deviceIdCheckin: 'DeviceId123',
      plateId: '001',
      externalReferences: { ticket: 'T-1', vtReferenceCode: '213' },
    });
    // The ticket's code is stored twice, once as itself and once as the code to display.
    expect((await storage.getStorage('offlineCheckinData')).extract()).toMatchObject({
      ticketCode: 'T-1',
      cachedQrCodeForDisplay: 'T-1',
    });
  });

  it('goes on in the list of past stays after the last one it got', async () => {
    // The times have no zone and are read as local, so the hours expected below hold on a machine
    // in any ordinary zone. From 09:05 to 11:10 the next day is 26 hours and 5 minutes, written
    // "26h5" without padding the minutes.
    const past = (id: string): object => ({
      _id: id,
      parkId: '213',
      park: { description: 'Jacarandá' },
      checkinTimestamp: new Date('2027-03-05T09:05:00').getTime(),
      checkoutTimestamp: new Date('2027-03-06T11:10:00').getTime(),
    });
    http.get.mockResolvedValueOnce(answer({ nextPage: true, stays: [past('1'), past('2')] }));
    // An empty page that still claims a next one: it has no last stay to continue from.
    http.get.mockResolvedValue(answer({ nextPage: true, stays: [] }));

    const first = await repository.getStayHistory(2, 'first');
    await repository.getStayHistory(2, 'next');
    await repository.getStayHistory(2, 'next');
    await repository.getStayHistory(2, 'first');

    expect(first.extract()).toMatchObject({
      stays: [
        { dateStay: '5 de março de 2027', hourCheckin: '09:05', hourCheckout: '11:10', stayDuration: '26h5' },
        {},
      ],
    });
    const start = '/stays?qty=2&type=subscription';
    // The first page ends with stay 2, so the next request starts there. The empty page leaves
    // that position as it was, hence the same address again, and asking for "first" drops it.
    expect(requested('get')).toEqual([start, `${start}&startPageAtId=2`, `${start}&startPageAtId=2`, start]);
  });
});

describe('subscriptionFromApi', () => {
  // The first row shows that a cancelled plan which is still active isn't inactive yet. The
  // payment words are translated too: "failure" becomes failed, "PENDING" pending, and "NEW"
  // counts as processed.
  it.each([
    [
      { active: true, canceled: true, currentPaymentStatus: 'failure' },
      'active-but-asked-to-cancel',
      'failed',
    ],
    [{ active: false, canceled: true, currentPaymentStatus: 'PENDING' }, 'inactive', 'pending'],
    [{ active: true, canceled: false, currentPaymentStatus: 'NEW' }, 'active', 'processed'],
  ])('reads %o', (record, status, monthlyPaymentStatus) => {
    // The cast lets a row give only the three fields that decide the status and the payment.
    const subscription = subscriptionFromApi(record as SubscriptionApiRecord);
    expect(subscription).toMatchObject({ status, monthlyPaymentStatus });
  });
});
