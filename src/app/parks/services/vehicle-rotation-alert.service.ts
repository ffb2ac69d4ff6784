/*
 * Decides whether to warn a driver about today's plate restriction. `loadLastVehiclePlate` must
 * run first: it fills `platesInRodizio`, and while that is empty both `canShowRodizioAlert` and
 * `shouldShowAlert` say no. The first of these judges address and hour, the second what the device
 * remembers of earlier notices, so neither answers for the other.
 */
import { Injectable, inject } from '@angular/core';
import { VehicleRepository } from '../../accounts/repositories/vehicle.repository';
import { SessionService } from '../../core/session/session.service';
import { StorageRepository } from '../../core/storage/storage.repository';
import { RotationAlertRecord } from '../records/rotation-alert-record';

/** Last digits of the plates that may not drive, by weekday; Sunday is 0. */
const rodizioMap: Readonly<Record<number, readonly string[]>> = {
  1: ['1', '2'],
  2: ['3', '4'],
  3: ['5', '6'],
  4: ['7', '8'],
  5: ['9', '0'],
};

/**
 * The day in UTC, as in 2027-04-08. At three hours behind UTC, 20:00 is 23:00 there, so the date
 * doesn't turn within the alert hours.
 */
const utcDate = (): string => new Date().toISOString().slice(0, 10);

/** São Paulo's "rodízio": which of the user's cars may not drive into the centre today, and who was told. */
@Injectable({ providedIn: 'root' })
export class VehicleRotationAlertService {
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly vehicles = inject(VehicleRepository);

  /** As of the last `loadLastVehiclePlate`. */
  platesInRodizio: readonly string[] = [];

  async loadLastVehiclePlate(): Promise<readonly string[]> {
    // Saturday and Sunday have no entry, which leaves no digit to match and so no plates.
    const restricted = rodizioMap[new Date().getDay()] ?? [];
    this.platesInRodizio = (await this.plates()).filter(
      (plate) => plate && restricted.includes(plate.slice(-1)),
    );
    return this.platesInRodizio;
  }

  canShowRodizioAlert(address?: string): boolean {
    return (
      this.platesInRodizio.length > 0 && this.isAddressInSaoPaulo(address) && this.isWithinRodizioHours()
    );
  }

  isAddressInSaoPaulo(address = ''): boolean {
    // NFD splits "ã" into "a" and a combining tilde, which the pattern then removes; "São Paulo"
    // and "SAO PAULO" both end up as "sao paulo".
    const withoutAccents = address.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
    return withoutAccents.toLowerCase().includes('sao paulo');
  }

  /** From an hour before each restricted window until its end. */
  isWithinRodizioHours(): boolean {
    const hour = new Date().getHours();
    // The end hours are excluded: 9:59 is inside, 10:00 is not.
    return (hour >= 6 && hour < 10) || (hour >= 16 && hour < 20);
  }

  getCurrentPeriod(): RotationAlertRecord['period'] {
    const hour = new Date().getHours();
    // Every hour outside the morning window counts as afternoon, noon and night included; whether
    // an alert is due at that hour is for `isWithinRodizioHours` to say.
    return hour >= 6 && hour < 10 ? 'morning' : 'afternoon';
  }

  async hasNoticeBeenDisplayed(): Promise<boolean> {
    const notice = await this.storage.read('rotationAlertDisplayedIn');
    if (!notice) return false;
    const { displayed, date, period } = notice;
    // A notice counts only for its own day and period, so one from this morning doesn't silence
    // the afternoon.
    return displayed && date === utcDate() && period === this.getCurrentPeriod();
  }

  async recordNoticeDisplayed(): Promise<void> {
    // One record is kept: the afternoon's notice overwrites the morning's, which no longer matters
    // by then.
    await this.storage.setStorage('rotationAlertDisplayedIn', {
      period: this.getCurrentPeriod(),
      displayed: true,
      date: utcDate(),
    });
  }

  /** For good, or until the user signs out. */
  async disableVehicleRotationAlert(): Promise<void> {
    await this.storage.setStorage('doNotShowRotationAlert', true);
  }

  async shouldShowAlert(): Promise<boolean> {
    if (!this.platesInRodizio.length) return false;
    if (await this.storage.read('doNotShowRotationAlert')) return false;
    return !(await this.hasNoticeBeenDisplayed());
  }

  private async plates(): Promise<readonly string[]> {
    if (await this.session.isGuest()) return [];
    const vehicles = await this.vehicles.getVehicles();
    // A failed request looks like having no cars, so no alert is shown.
    return vehicles.isRight() ? vehicles.extract().map(({ plate }) => plate) : [];
  }
}
