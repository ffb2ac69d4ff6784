import { Either } from '../../core/either/either';
import { VehicleDebtCharge } from '../records/vehicle-debt-charge';
import { VehicleDebtsPlateTotal } from '../records/vehicle-debts-plate-total';
import { VehicleDebtsFailure } from '../records/vehicle-debts.failure';

type Answer<Value> = Promise<Either<VehicleDebtsFailure, Value>>;

export abstract class VehicleDebtsRepository {
  /** The user's plates, each with what is owed for it. */
  abstract getVehicleDebtsTotalValue(): Answer<VehicleDebtsPlateTotal[]>;
  /** One payment of debts. */
  abstract getVehicleDebtChargeById(chargeId: string): Answer<VehicleDebtCharge>;
}
