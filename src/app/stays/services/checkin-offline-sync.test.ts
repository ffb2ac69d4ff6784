/*
 * Runs the offline sync against the injected repositories and reads the outcome back from storage.
 * Each test starts with a check-in kept on the device, then sets the stored status, and a
 * check-out where it needs one, to choose the path that the run takes. Spies on the two plans'
 * repositories show what was sent, and how often. Unless a test stores the plan flag, the run goes
 * to the pay-per-stay repository.
 */
import { TestBed } from '@angular/core/testing';
import { OfflineCheckoutData } from '../../checkout/records/offline-checkout-data';
import { Left } from '../../core/either/either';
import { StorageKey } from '../../core/storage/storage-keys';
import { StorageRepository } from '../../core/storage/storage.repository';
import { StoredValue } from '../../core/storage/stored-values';
import { SinglePaymentFailure } from '../../pay-per-stay/records/single-payment.failure';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { ZibPassFailure } from '../../subscription/records/zib-pass.failure';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { OfflineCheckinData, OfflineSyncStatus } from '../records/offline-stay';
import { SingleStayStateService } from '../stores/single-stay-state.service';
import { ZibPassStayStateService } from '../stores/zib-pass-stay-state.service';
import { CheckinOfflineSync } from './checkin-offline-sync';

const checkinTimestamp = Date.parse('2027-03-05T10:00:00Z');
const checkin: OfflineCheckinData = {
  checkinTimestamp,
  parkId: '213',
  plateId: '001',
  checkinQrCode: 'board',
  isCheckinOffline: true,
  cachedQrCodeForDisplay: 'board',
};
/**
 * Ended an hour after the check-in. It doesn't say under which plan, so the sync falls back on the
 * plan that the driver holds now.
 */
const checkout: OfflineCheckoutData = {
  qrcode: { parkId: '213', qrCodeId: 'board', isReferralQrCode: false },
  cardId: 'card',
  checkoutOfflineTimestamp: checkinTimestamp + 3_600_000,
};

describe('CheckinOfflineSync', () => {
  let single: SinglePaymentRepository;
  let storage: StorageRepository;
  let sync: CheckinOfflineSync;
  let zibPass: ZibPassRepository;

  const keep = <Key extends StorageKey>(key: Key, value: StoredValue<Key>): Promise<void> =>
    storage.setStorage(key, value);
  // A key that holds nothing reads as undefined, which lets the tests below compare removed
  // entries directly.
  const kept = async <Key extends StorageKey>(key: Key): Promise<unknown> => {
    const stored = await storage.getStorage(key);
    return stored.isRight() ? stored.extract() : undefined;
  };

  beforeEach(async () => {
    single = TestBed.inject(SinglePaymentRepository);
    storage = TestBed.inject(StorageRepository);
    sync = TestBed.inject(CheckinOfflineSync);
    zibPass = TestBed.inject(ZibPassRepository);
    await keep('offlineCheckinData', checkin);
  });

  // Which store a run fills depends on the plan, so both are called after every test.
  afterEach(() => {
    TestBed.inject(SingleStayStateService).checkOutUnsubscribeTimeCount();
    TestBed.inject(ZibPassStayStateService).checkOutUnsubscribeTimeCount();
  });

  // A run that the phone stopped leaves "syncing" behind.
  it.each([OfflineSyncStatus.pending, OfflineSyncStatus.syncing])(
    'sends a check-in found as "%s" once, with its own time, and gets ready for a check-out offline',
    async (status) => {
      await keep('statusSyncOffline', status);
      const send = vi.spyOn(single, 'checkIn');
      // The second call starts while the first is still under way, so the in-flight flag has to
      // keep it from sending the check-in again.
      await Promise.all([sync.trySyncOfflineData(), sync.trySyncOfflineData()]);

      // The request also has a ticketCode of undefined, which this matcher takes as absent.
      expect(send).toHaveBeenCalledExactlyOnceWith({
        parkId: '213',
        qrCodeId: 'board',
        vehicleId: '001',
        isCheckinOffline: true,
        checkinOfflineTimestamp: checkinTimestamp,
      });
      const stay = TestBed.inject(SingleStayStateService).activeStay().extract();
      expect(stay?.checkinTimestamp).toBe(checkinTimestamp);
      expect(await kept('statusSyncOffline')).toBe('done');
      expect(await kept('offlinePriceLists')).toBeDefined();
      expect(await kept('offlineAllowedPaymentMethods')).toBeDefined();
    },
  );

  // The run skips the sending but still loads what a check-out offline needs, and so moves the
  // status on from "checkin-synced" to "done".
  it('sends no check-in that the backend already knows', async () => {
    await keep('statusSyncOffline', OfflineSyncStatus.checkinSynced);
    const send = vi.spyOn(single, 'checkIn');
    await sync.trySyncOfflineData();
    expect(send).not.toHaveBeenCalled();
    expect(await kept('statusSyncOffline')).toBe('done');
  });

  it('tries a refused check-in again in the next run, and until then no check-out', async () => {
    await keep('statusSyncOffline', OfflineSyncStatus.pending);
    await keep('offlineCheckOutData', checkout);
    await keep('isZibPassUser', true);
    const send = vi.spyOn(zibPass, 'checkIn');
    const end = vi.spyOn(zibPass, 'checkOut');

    // Refuses the first call alone; the second run reaches the repository itself.
    send.mockResolvedValueOnce(Left(ZibPassFailure.failToCommunicateWithTheServer('')));
    await expect(sync.trySyncOfflineData()).rejects.toThrow('Erro ao realizar checkin');
    // The status is back at "pending", and the error ended the run before the check-out's turn.
    expect([await kept('statusSyncOffline'), end.mock.calls]).toEqual(['pending', []]);

    await sync.trySyncOfflineData();
    // The second run sends the check-in again and then, for the first time, the check-out.
    expect([send.mock.calls.length, end.mock.calls.length]).toEqual([2, 1]);
  });

  // Without a refusal the check-out goes through. A stay that the backend no longer finds counts
  // as over too, while one that is too short to end goes on, and its check-out stays on the
  // device.
  it.each([
    ['was taken', undefined, true],
    ['came too late', SinglePaymentFailure.activeStayNotFound('34'), true],
    ['was refused', SinglePaymentFailure.veryShortStay('35'), false],
  ])('when a check-out %s (%s), the stay is over: %s', async (_, refusal, isOver) => {
    await keep('statusSyncOffline', OfflineSyncStatus.done);
    await keep('offlineCheckOutData', checkout);
    const end = vi.spyOn(single, 'checkOut');
    if (refusal) end.mockResolvedValue(Left(refusal));

    await sync.trySyncOfflineData();
    // A partial match, because the request carries a discount as well.
    expect(end.mock.lastCall?.[0]).toMatchObject({
      cardId: 'card',
      qrCode: checkout.qrcode,
      isCheckoutOffline: true,
      checkoutOfflineTimestamp: checkout.checkoutOfflineTimestamp,
    });
    // The flag is written when the stay is over and otherwise not at all, so a refused check-out
    // leaves undefined rather than false.
    expect(await kept('hasDoneCheckout')).toBe(isOver || undefined);
    expect(await kept('offlineCheckOutData')).toEqual(isOver ? undefined : checkout);
    expect(await kept('offlineCheckinData')).toEqual(isOver ? undefined : checkin);
  });

  // The stored false has to win over the driver's present plan, which is true here; a check for
  // truthiness in place of the one for null would send this check-out to the wrong repository.
  it('ends the stay under the plan that it was ended under, whatever the driver holds by now', async () => {
    await keep('offlineCheckOutData', { ...checkout, checkoutAsZibPass: false });
    await keep('isZibPassUser', true);
    const [endPlan, endSingle] = [vi.spyOn(zibPass, 'checkOut'), vi.spyOn(single, 'checkOut')];
    await sync.trySyncOfflineData();
    expect([endPlan.mock.calls.length, endSingle.mock.calls.length]).toEqual([0, 1]);
  });
});
