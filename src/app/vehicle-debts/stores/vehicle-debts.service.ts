/*
 * Holds the plate totals, the selected plate and the shown payment in one store for the whole app.
 * The load methods ask the repository, write a good answer into the state and return an empty
 * Right; a failure comes back as Left and leaves the state as it was. Screens therefore read data
 * from the state and only the outcome from the promise.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { UserData } from '../../core/session/user-data';
import { SignalStore } from '../../core/store/signal-store';
import { VehicleDebtCharge } from '../records/vehicle-debt-charge';
import { VehicleDebtsPlateTotal } from '../records/vehicle-debts-plate-total';
import { VehicleDebtsFailure } from '../records/vehicle-debts.failure';
import { VehicleDebtsRepository } from '../repositories/vehicle-debts.repository';

interface VehicleDebtsState {
  readonly totalDebts: readonly VehicleDebtsPlateTotal[];
  /** The plate that the user is looking at. */
  readonly vehicleDebtSelected?: VehicleDebtsPlateTotal;
  /** The payment whose receipt is shown. */
  readonly debtCharge?: VehicleDebtCharge;
  /** The plate of a push that says its registration document is ready. */
  readonly plateIdReceivedByNotification?: string;
}

/** What the user's vehicles owe. */
@Injectable({ providedIn: 'root' })
export class VehicleDebtsService extends SignalStore<VehicleDebtsState> {
  private readonly repository = inject(VehicleDebtsRepository);

  constructor() {
    super();
    // This root service outlives a session, so it registers its own reset; otherwise the next user
    // could see the debts of the last one.
    inject(UserData).forgetAtSignOut(() => this.reset());
  }

  async getVehicleDebtsStateTotalValue(): Promise<Either<VehicleDebtsFailure, void>> {
    const totals = await this.repository.getVehicleDebtsTotalValue();
    if (totals.isLeft()) return Left(totals.extract());

    const totalDebts = totals.extract();
    // Read after the await, so a plate chosen while the request was running is the one compared.
    const selectedId = this.state().vehicleDebtSelected?.id;
    const isStillListed = totalDebts.some(({ id }) => id === selectedId);
    // A selection whose plate has left the new list is dropped in the same update as the list. If
    // it is still listed, the key is left out, which keeps it.
    this.setState({ totalDebts, ...(isStillListed ? {} : { vehicleDebtSelected: undefined }) });
    return Right();
  }

  async getChargeVehicleDebt(chargeId: string): Promise<Either<VehicleDebtsFailure, void>> {
    const charge = await this.repository.getVehicleDebtChargeById(chargeId);
    if (charge.isLeft()) return Left(charge.extract());
    this.set('debtCharge', charge.extract());
    return Right();
  }

  reset(): void {
    this.clear();
  }

  protected override getInitialState(): VehicleDebtsState {
    return { totalDebts: [] };
  }
}
