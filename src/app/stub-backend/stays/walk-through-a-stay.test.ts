/*
 * Walks a stay from the scanned board through check-in, a refused second check-in, a restart
 * without a connection and the check-out, to the savings summary. The same steps run once for
 * pay-per-stay and once for the plan; each table row supplies the repository, the store and the
 * check-out call. Connectivity is a signal that the test switches itself.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { VehiclesStateService } from '../../accounts/stores/vehicles-state.service';
import { Nothing } from '../../core/either/maybe';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { ParkingService } from '../../parks/services/parking.service';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { BoardQrResult } from '../../stays/records/board-qr-result';
import { QrScanRepository } from '../../stays/repositories/qr-scan.repository';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { ZibPassStayStateService } from '../../stays/stores/zib-pass-stay-state.service';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';

describe('Without a backend', () => {
  // Shared by both cases, which is why it is set back to true before each one.
  const isConnected = signal(true);
  let single: SinglePaymentRepository;
  let zibPass: ZibPassRepository;

  beforeEach(() => {
    isConnected.set(true);
    // Has to come before the first inject, because TestBed refuses further configuration once its
    // injector exists.
    TestBed.configureTestingModule({
      providers: [{ provide: ConnectivityState, useValue: { isConnected, onStatus: () => undefined } }],
    });
    single = TestBed.inject(SinglePaymentRepository);
    zibPass = TestBed.inject(ZibPassRepository);
  });

  it.each([
    {
      plan: 'pay-per-stay',
      // A function, because the table is evaluated before beforeEach has assigned the
      // repositories.
      repository: () => single,
      store: () => TestBed.inject(SingleStayStateService),
      checkOut: (qrCode: BoardQrResult) => single.checkOut({ qrCode, discount: Nothing }),
    },
    {
      plan: 'ZibPass',
      repository: () => zibPass,
      store: () => TestBed.inject(ZibPassStayStateService),
      // The plan's repository takes the board as qrcode, the other one as qrCode.
      checkOut: (qrcode: BoardQrResult) => zibPass.checkOut({ qrcode, discount: Nothing }),
    },
  ])('a $plan stay is known everywhere from the board to the savings', async (given) => {
    const [repository, store] = [given.repository(), given.store()];
    await TestBed.inject(StorageRepository).setStorage('isZibPassUser', given.plan === 'ZibPass');
    await TestBed.inject(ParkingService).loadParks();
    // Takes the second vehicle, so that code which simply falls back to the first one would fail
    // the comparison below.
    const [, vehicle] = await TestBed.inject(VehiclesStateService).loadVehicles();
    const board = (
      await TestBed.inject(QrScanRepository).scanQrCodeSinglePayment('checkIn')
    ).extract() as BoardQrResult;

    const request = { ...board, vehicleId: vehicle!.id };
    expect((await repository.checkIn(request)).isRight()).toBe(true);
    // The same request again is refused, since a stay is now open.
    expect((await repository.checkIn(request)).isLeft()).toBe(true);
    await store.getActiveStay();
    const told = store.activeStay().extract();
    expect(told?.vehicle).toEqual(vehicle);

    store.clear(); // the next start, in the car park's cellar
    isConnected.set(false);
    // The store was emptied and there is no connection, so the stay found now must come from what
    // was kept outside the store.
    await store.getActiveStay();
    const kept = store.activeStay().extract();
    expect([kept?.park.id, kept?.vehicle]).toEqual([told?.park.id, vehicle]);

    isConnected.set(true);
    await given.checkOut(board);
    await store.getActiveStay();
    expect(store.hasActiveStay()).toBe(false);
    // Read from the plan's repository in both cases: a pay-per-stay visit counts in the same
    // summary.
    expect((await zibPass.getStaysSummary()).extract()).toMatchObject({ totalStaysQty: 1 });
  });
});
