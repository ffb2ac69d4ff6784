/*
 * Runs the alert against a set clock and five plates, for a signed-in user. The cases cover the
 * weekday's digits, the edges of the hours, and the memory of what was shown. Each one loads the
 * plates first, as the other answers build on them.
 */
import { TestBed } from '@angular/core/testing';
import { VehicleRepository } from '../../accounts/repositories/vehicle.repository';
import { Right } from '../../core/either/either';
import { IdentityUser } from '../../core/identity/identity-user';
import { SessionService } from '../../core/session/session.service';
import { VehicleRotationAlertService } from './vehicle-rotation-alert.service';

const THURSDAY = 4;
const at = (hour: number, minute = 0, day = THURSDAY): void => {
  // Months count from 0, so 3 is April: Thursday gives 4 + 4, the 8th.
  vi.setSystemTime(new Date(2027, 3, 4 + day, hour, minute)); // the 4th is a Sunday
};

describe('the rotation alert', () => {
  let alert: VehicleRotationAlertService;

  beforeEach(() => {
    // Only `Date` is faked; real timers keep running, so nothing that waits on one gets stuck.
    vi.useFakeTimers({ toFake: ['Date'] });
    at(7);
    // The last characters decide: 7 and 8 fall on Thursday, 0 on Friday. A final letter matches no
    // day, and the empty plate is dropped.
    const plates = ['ABC-1237', 'ABC1D28', 'XYZ-0000', 'OLD-123A', ''];
    vi.spyOn(TestBed.inject(VehicleRepository), 'getVehicles').mockResolvedValue(
      Right(plates.map((plate) => ({ id: plate, plate, brandModel: '' }))),
    );
    TestBed.inject(SessionService).set('firebaseUser', { uid: '7' } as IdentityUser);
    alert = TestBed.inject(VehicleRotationAlertService);
  });

  afterEach(() => vi.useRealTimers());

  it.each([
    ['Thursday', THURSDAY, ['ABC-1237', 'ABC1D28']],
    ['Friday', 5, ['XYZ-0000']],
    ['Saturday', 6, []],
  ])('knows the plates restricted on a %s', async (_name, day, plates) => {
    at(7, 0, day);
    expect(await alert.loadLastVehiclePlate()).toEqual(plates);
  });

  it.each([
    ['5:59', 5, 59, false],
    ['6:00', 6, 0, true],
    ['9:59', 9, 59, true],
    ['10:00', 10, 0, false],
    ['15:59', 15, 59, false],
    ['19:59', 19, 59, true],
    ['20:00', 20, 0, false],
  ])('at %s', async (_time, hour, minute, canShow) => {
    await alert.loadLastVehiclePlate();
    at(hour, minute);
    // Upper case and no tilde, to show that the spelling of the city doesn't matter.
    expect(alert.canShowRodizioAlert('Av. Paulista, SAO PAULO')).toBe(canShow);
    expect(alert.canShowRodizioAlert('Praça XV, Rio de Janeiro')).toBe(false);
  });

  it('is shown once in the morning and once in the afternoon, or never again', async () => {
    await alert.loadLastVehiclePlate();
    expect(await alert.shouldShowAlert()).toBe(true);
    await alert.recordNoticeDisplayed();
    // Still the morning of the recorded notice; at 16 the period changes, and the alert is due
    // again on the same day.
    at(9, 59);
    expect(await alert.shouldShowAlert()).toBe(false);
    at(16);
    expect(await alert.shouldShowAlert()).toBe(true);
    await alert.disableVehicleRotationAlert();
    expect(await alert.shouldShowAlert()).toBe(false);
  });
});
