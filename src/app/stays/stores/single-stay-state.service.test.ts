/*
 * Checks the pay-per-stay store against the stub backend with the time faked, so that minutes pass
 * at once and requests can be counted. A test typically puts a stay into StubState, loads it
 * through the store, moves the time on and reads the store's signals. The connection signal is
 * shared by the tests and is set back before each one.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { aSingleStayApiRecord } from '../../../testing/stays';
import { AppLifecycle } from '../../core/device/app-lifecycle';
import { Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';
import { openedStayCoupon } from '../../stub-backend/canned/fake-coupons';
import { fakeParks } from '../../stub-backend/canned/fake-parks';
import { fakeVehicles } from '../../stub-backend/canned/fake-vehicles';
import { StubState } from '../../stub-backend/stub-state';
import { SingleActiveStay } from '../records/single-active-stay';
import { singleStayFromApi } from '../wire/active-stay-api-record';
import { SingleStayStateService } from './single-stay-state.service';

const MINUTE = 60_000;

describe('SingleStayStateService', () => {
  const isConnected = signal(true);
  let state: StubState;
  let store: SingleStayStateService;

  // Checks in at the faked moment of the call. The first number ends up as the price without
  // discount, the second as the price with it.
  const aStay = (value: number, valueTotal = value): SingleActiveStay =>
    singleStayFromApi(aSingleStayApiRecord({ checkinTimestamp: Date.now(), value, valueTotal }));

  // The spy counts from here on only. Ten minutes hold several ticks of a running clock, and with
  // a network each tick asks.
  const expectSilence = async (): Promise<void> => {
    const asked = vi.spyOn(TestBed.inject(SinglePaymentRepository), 'getActiveStay');
    await vi.advanceTimersByTimeAsync(10 * MINUTE);
    expect(asked).not.toHaveBeenCalled();
  };

  beforeEach(() => {
    // At 20 seconds past the minute the clock first waits 60 - 20 = 40 seconds, which the tests
    // below count on.
    vi.useFakeTimers({ now: new Date('2027-03-05T10:00:20') });
    isConnected.set(true);
    // Both listeners are dropped, so no load comes from a wake-up or a network change. The store
    // registers them while it is built, hence the stubs come first.
    TestBed.configureTestingModule({
      providers: [
        { provide: AppLifecycle, useValue: { onActive: () => undefined } },
        { provide: ConnectivityState, useValue: { isConnected, onStatus: () => undefined } },
      ],
    });
    state = TestBed.inject(StubState);
    store = TestBed.inject(SingleStayStateService);
  });

  // Stops the clock while its timer is still a faked one.
  afterEach(() => {
    store.setActiveStayFailure();
    vi.useRealTimers();
  });

  it('follows the price every other minute, and the clock every minute', async () => {
    // Made once, so that later answers keep the check-in at 10:00:20 instead of moving it along
    // with the time.
    const checkedIn = aStay(1000);
    state.singleStay = () => checkedIn;
    await store.getActiveStay();
    const asked = vi.spyOn(TestBed.inject(SinglePaymentRepository), 'getActiveStay');
    state.singleStay = () => ({ ...checkedIn, value: { ...checkedIn.value, withDiscount: 1205 } });

    // After a stay is set, the first full minute only recounts: 40 seconds have passed, the price
    // is still the old one.
    await vi.advanceTimersByTimeAsync(40_000); // 10:01:00
    expect([store.stayTime(), store.valueToPay()]).toEqual([0, 1000]);
    // 10:02:00 is a tick. It asks, gets 1205 cents and sets the stay, which starts the clock anew
    // with a mere recount at 10:03:00. Hence one request every two minutes.
    await vi.advanceTimersByTimeAsync(MINUTE);
    expect([store.stayTime(), store.separatedValueToPay()]).toEqual([1, { int: '12', cents: '05' }]);
    await vi.advanceTimersByTimeAsync(MINUTE);
    expect(store.stayTimeInHourAndMinutes()).toBe('00h02');
    expect(asked).toHaveBeenCalledTimes(1);
    await vi.advanceTimersByTimeAsync(MINUTE);
    expect(asked).toHaveBeenCalledTimes(2);
  });

  it('keeps a stay that the backend no longer tells of until it is loaded again', async () => {
    const checkedIn = aStay(1000);
    state.singleStay = () => checkedIn;
    await store.getActiveStay();
    state.singleStay = undefined;

    // Up to 10:11:00 each tick gets no stay back, yet leaves the held one and goes on counting: 10
    // minutes 40 seconds give 10.
    await vi.advanceTimersByTimeAsync(10 * MINUTE + 40_000);
    expect([store.hasActiveStay(), store.stayTime()]).toEqual([true, 10]);
    await store.getActiveStay();
    expect(store.hasActiveStay()).toBe(false);
    await expectSilence();
  });

  it('finds the stay again after the stores were cleared, and stops asking once there is none', async () => {
    const checkedIn = aStay(1000);
    state.singleStay = () => checkedIn;
    await store.getActiveStay();
    // Clearing empties the state but not the timer, so the tick at 10:02:00 asks and sets the stay
    // again.
    store.clear();
    await vi.advanceTimersByTimeAsync(2 * MINUTE);
    expect(store.hasActiveStay()).toBe(true);

    store.clear();
    state.singleStay = undefined;
    // The tick at 10:04:00 finds a stay neither at the backend nor in the store, and stops the
    // clock.
    await vi.advanceTimersByTimeAsync(2 * MINUTE);
    await expectSilence();
  });

  it('shows the stay though the device has no room to keep it', async () => {
    // StayOnDevice.keep swallows the failed write, so the load goes on to set the stay.
    vi.spyOn(TestBed.inject(StorageRepository), 'setStorage').mockRejectedValue(new Error('full'));
    state.singleStay = () => aStay(1000);
    await store.getActiveStay();
    expect(store.hasActiveStay()).toBe(true);
  });

  it('never asks for less than nothing', () => {
    store.setActiveStay(aStay(1000, -200));
    expect([store.valueToPay(), store.valueNoDiscount(), store.separatedValueToPay()]).toEqual([
      0,
      1000,
      { int: '0', cents: '00' },
    ]);
  });

  it('prices the stay with the loyalty programme’s coupon when no other is chosen', async () => {
    // The store picks the coupon by this flow alone.
    const loyalty = { ...openedStayCoupon, discount: { ...openedStayCoupon.discount, flow: 'KMVZIBMOVING' } };
    vi.spyOn(TestBed.inject(DiscountsRepository), 'getCoupons').mockResolvedValue(
      Right([openedStayCoupon, loyalty]),
    );
    const asked = vi.spyOn(TestBed.inject(SinglePaymentRepository), 'getActiveStay');
    state.singleStay = () => aStay(1000);
    await store.getActiveStay();
    // No minute passes, so the second request is no tick: it follows the coupon's selection.
    await vi.advanceTimersByTimeAsync(0);
    expect(asked.mock.calls).toEqual([[{ couponId: undefined }], [{ couponId: loyalty.id }]]);
  });

  it('shows the check-in kept on the device without a network, at no price', async () => {
    const storage = TestBed.inject(StorageRepository);
    const checkinTimestamp = Date.now() - 65 * MINUTE;
    // The check-in below names park and vehicle by id only, so both lists must be stored for it to
    // be restored.
    await storage.setStorage('parks', [fakeParks.operator]);
    await storage.setStorage('vehicles', [...fakeVehicles]);
    await storage.setStorage('offlineCheckinData', {
      checkinTimestamp,
      parkId: '213',
      plateId: '001',
      checkinQrCode: 'board',
      isCheckinOffline: true,
    });
    isConnected.set(false);
    await store.getActiveStay();

    expect(store.activeStay().extract()).toMatchObject({
      id: `offline-${checkinTimestamp}`,
      licensePlate: 'ABC-1234',
    });
    expect([store.stayTimeInHourAndMinutes(), store.valueToPay()]).toEqual(['01h05', 0]);
  });
});
