/*
 * Answers questions about vehicle debts from the shared StubState. The list is built at each call,
 * so it follows the vehicles held at that moment, each with a total of 0.
 */
import { Injectable, inject } from '@angular/core';
import { Left, Right } from '../../core/either/either';
import { VehicleDebtsFailure } from '../../vehicle-debts/records/vehicle-debts.failure';
import { VehicleDebtsRepository } from '../../vehicle-debts/repositories/vehicle-debts.repository';
import { StubState } from '../stub-state';

/** The vehicles of this run owe nothing yet. */
@Injectable({ providedIn: 'root' })
export class FakeVehicleDebtsRepository extends VehicleDebtsRepository {
  private readonly state = inject(StubState);

  override async getVehicleDebtsTotalValue(): ReturnType<
    VehicleDebtsRepository['getVehicleDebtsTotalValue']
  > {
    return Right(
      this.state.vehicles.map(({ id, plate, brandModel }) => ({ id, plate, brandModel, total: 0 })),
    );
  }

  /**
   * With no debts there is no charge to hand out, so the answer is a failure whichever id is asked
   * for.
   */
  override async getVehicleDebtChargeById(): ReturnType<VehicleDebtsRepository['getVehicleDebtChargeById']> {
    return Left(VehicleDebtsFailure.failToGetCharge());
  }
}
