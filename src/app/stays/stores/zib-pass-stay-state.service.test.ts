/*
 * Checks the plan holder's stay store with faked time and a stub backend: its clock, its requests,
 * and what it keeps on the device and shows from there. The stubs for network and app lifecycle
 * hand their listeners to the tests, which can then play a network change or a wake-up themselves.
 * Storage is the link between the online and offline cases: a load with a network writes what a
 * later load without one reads back.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { AppLifecycle } from '../../core/device/app-lifecycle';
import { SessionService, SignStatus } from '../../core/session/session.service';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { fakeParks } from '../../stub-backend/canned/fake-parks';
import { fakeVehicles } from '../../stub-backend/canned/fake-vehicles';
import { OpenedStay, planStayNow } from '../../stub-backend/stays/running-stays';
import { StubState } from '../../stub-backend/stub-state';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { OFFLINE_STAY_KEYS, OfflineSyncStatus } from '../records/offline-stay';
import { ZibPassStayStateService } from './zib-pass-stay-state.service';

const MINUTE = 60_000;
/**
 * Text without an offset is read as local time, so the expected hours hold in whatever time zone
 * the tests run.
 */
const localTime = (text: string): number => new Date(text).getTime();

describe('ZibPassStayStateService', () => {
  const isConnected = signal(true);
  // This and wakeUp are filled while the store is built in beforeEach, and hold the last listener
  // registered.
  let changeNetwork: () => void;
  let wakeUp: () => void;
  let storage: StorageRepository;
  let store: ZibPassStayStateService;

  /** Parks a car, with the phone's clock at the given moment. */
  const park = (checkinAt: string, now = checkinAt): void => {
    // Moves the clock without firing timers. A later second moment gives a stay that has already
    // run for a while when it is first loaded.
    vi.setSystemTime(localTime(now));
    const stay: OpenedStay = {
      id: 'stay-1',
      checkinTimestamp: localTime(checkinAt),
      checkinQrCode: 'board',
      autoTicketNumber: 'ticket-9',
      park: fakeParks.operator,
      vehicle: fakeVehicles[0]!,
    };
    // A function, so the plan's figures are worked out when the stub calls it and not while the
    // car is being parked.
    TestBed.inject(StubState).planStay = () => planStayNow(stay);
  };
  // Counts from the call on: taken before a load it includes that load, taken after it only what
  // the clock asks.
  const requests = (): ReturnType<typeof vi.spyOn> =>
    vi.spyOn(TestBed.inject(ZibPassRepository), 'getActiveStayFromAPI');

  beforeEach(() => {
    vi.useFakeTimers();
    isConnected.set(true);
    TestBed.configureTestingModule({
      providers: [
        { provide: AppLifecycle, useValue: { onActive: (listener: () => void) => (wakeUp = listener) } },
        {
          provide: ConnectivityState,
          useValue: { isConnected, onStatus: (listener: () => void) => (changeNetwork = listener) },
        },
      ],
    });
    storage = TestBed.inject(StorageRepository);
    store = TestBed.inject(ZibPassStayStateService);
  });

  afterEach(() => {
    // Ends the stay, and with it the clock, before the real timers return.
    store.setActiveStayFail();
    vi.useRealTimers();
  });

  it('counts on at each full minute and asks the backend every fifth', async () => {
    park('2027-03-05T10:00:20', '2027-03-05T10:03:20');
    const asked = requests();
    await store.getActiveStay();
    expect(store.stayTimeInHourAndMinutes()).toBe('00h03');

    // The first full minute after a load only recounts, so it sends no request.
    await vi.advanceTimersByTimeAsync(40_000); // 10:04:00
    await vi.advanceTimersByTimeAsync(MINUTE); // 10:05:00
    // The plan covers three hours. At 10:05:00 the stay is 4 minutes 40 seconds old, which leaves
    // 175 whole minutes, or 02h55.
    expect(store.timeLeftInHourAndMinutes()).toBe('02h55');
    // The load at 10:03:20 was the first request. The four minutes up to 10:09:00 add none to
    // these two.
    expect(asked).toHaveBeenCalledTimes(2);

    await vi.advanceTimersByTimeAsync(4 * MINUTE);
    expect(store.timeLeftInHourAndMinutes()).toBe('02h51');
    expect(asked).toHaveBeenCalledTimes(2);
  });

  it('tells the day of the check-in once midnight has passed', async () => {
    park('2027-05-31T23:57:10');
    await store.getActiveStay();
    expect(store.arrivalTime()).toBe('23h57');

    // Now it is 00:00:10 on 1 June. The change of month shows that the day told is the check-in's
    // and not today's.
    await vi.advanceTimersByTimeAsync(3 * MINUTE);
    expect(store.arrivalTime()).toBe('31/05 - 23h57');
  });

  it('is right as soon as the app is back after hours of sleep', async () => {
    park('2027-03-05T08:00:00');
    await store.getActiveStay();
    // Without a network the right times can come only from the phone's clock.
    isConnected.set(false);

    vi.setSystemTime(localTime('2027-03-05T11:20:30')); // no timer runs meanwhile
    // Waking recounts at once and replaces the timer set before the sleep, which would have fired
    // late. From 08:00:00 to 11:20:30 is 03h20, 20 minutes over the three hours.
    wakeUp();
    expect([store.stayTimeInHourAndMinutes(), store.exceededTimeInHourAndMinutes()]).toEqual([
      '03h20',
      '00h20',
    ]);

    // From 11:20:30 this passes the full minutes 11:21 and 11:22, so the clock must have found its
    // beat again.
    await vi.advanceTimersByTimeAsync(90_000);
    expect(store.exceededTimeInHourAndMinutes()).toBe('00h22');
  });

  it('is looked for again after a change of the network, for who is signed in', async () => {
    const asked = requests();
    changeNetwork();
    expect(asked).not.toHaveBeenCalled();

    TestBed.inject(SessionService).set('signStatus', SignStatus.authenticated);
    changeNetwork();
    // The listener starts the load without handing back its promise, so the request has to be
    // waited for.
    await vi.waitFor(() => expect(asked).toHaveBeenCalledOnce());
  });

  it('stops with the stay', async () => {
    park('2027-03-05T10:00:00');
    await store.getActiveStay();
    TestBed.inject(StubState).planStay = undefined;
    // This load learns that the stay is gone and stops the clock; the spy comes after it so as not
    // to count it.
    await store.getActiveStay();
    const asked = requests();

    await vi.advanceTimersByTimeAsync(60 * MINUTE);
    expect(store.hasActiveStay()).toBe(false);
    expect(asked).not.toHaveBeenCalled();
  });

  it('keeps the check-in on the device, unless it is there', async () => {
    park('2027-03-05T10:00:00');
    await store.getActiveStay();
    // The ticket number differs from the stay's id, so it is kept as ticketCode too, and it goes
    // before the board's code as the one to display.
    expect((await storage.getStorage('offlineCheckinData')).extract()).toEqual({
      checkinTimestamp: localTime('2027-03-05T10:00:00'),
      parkId: '213',
      park: expect.objectContaining({ id: '213' }),
      plateId: '001',
      checkinQrCode: 'board',
      isCheckinOffline: false,
      ticketCode: 'ticket-9',
      cachedQrCodeForDisplay: 'ticket-9',
    });
    expect((await storage.getStorage('hasActiveStay')).extract()).toEqual({ type: 'zibPass' });

    await storage.setStorage('statusSyncOffline', OfflineSyncStatus.done);
    // The kept check-in already has a code to display and its park, so nothing is rewritten. A
    // rewrite would set the status back to checkinSynced.
    await store.getActiveStay();
    expect((await storage.getStorage('statusSyncOffline')).extract()).toBe('done');
  });

  // What is kept goes only if it is done and of this plan. The second row still has syncing ahead
  // of it, the third belongs to the other plan, so both keep the two keys stored below.
  it.each([
    [OfflineSyncStatus.done, 'zibPass', 0],
    [OfflineSyncStatus.checkinSynced, 'zibPass', 2],
    [OfflineSyncStatus.done, 'zib-moving', 2],
  ] as const)(
    'without a stay, status "%s" and a %s stay kept, leaves %i keys',
    async (status, type, left) => {
      await storage.setStorage('statusSyncOffline', status);
      await storage.setStorage('hasActiveStay', { type });
      await store.getActiveStay();

      const kept = await Promise.all(OFFLINE_STAY_KEYS.map((key) => storage.getStorage(key)));
      expect(kept.filter((value) => value.isRight())).toHaveLength(left);
    },
  );

  it('shows it without a network also after the list of parks has expired', async () => {
    park('2027-03-05T10:00:00');
    // Only the park is kept inside the check-in; the vehicle is looked up in this list, which
    // therefore has to be there.
    await storage.setStorage('vehicles', [...fakeVehicles]);
    await storage.setStorage('isZibPassUser', true);
    await store.getActiveStay();
    await storage.deleteFromStorage('parks');
    // With a stay still held, the load without a network would return before reading the device.
    store.clear();
    isConnected.set(false);

    await store.getActiveStay();
    expect(store.hasActiveStay()).toBe(true);
  });

  it.each([
    [true, '02h05', '00h55'],
    [false, '', ''],
  ])(
    'without a network, for a plan holder (%s), shows the stay kept on the device',
    async (isHolder, stayed, left) => {
      const now = localTime('2027-03-05T10:05:00');
      vi.setSystemTime(now);
      await storage.setStorage('parks', [fakeParks.operator]);
      await storage.setStorage('vehicles', [...fakeVehicles]);
      await storage.setStorage('isZibPassUser', isHolder);
      // Checked in 125 minutes ago, which is 02h05 and leaves 180 - 125 = 55 minutes. The rows
      // differ only in whether the device belongs to a plan holder.
      await storage.setStorage('offlineCheckinData', {
        checkinTimestamp: now - 125 * MINUTE,
        parkId: '213',
        plateId: '002',
        checkinQrCode: 'board',
        isCheckinOffline: true,
        cachedQrCodeForDisplay: 'shown',
      });
      isConnected.set(false);
      await store.getActiveStay();

      expect([store.stayTimeInHourAndMinutes(), store.timeLeftInHourAndMinutes()]).toEqual([stayed, left]);
      // The code kept for display wins over the board's code.
      expect(store.qrCodeData().deepLink).toBe(isHolder ? 'shown' : '');
    },
  );
});
