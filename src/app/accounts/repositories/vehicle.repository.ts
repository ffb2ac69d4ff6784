import { Either } from '../../core/either/either';
import { LicensePlate } from '../records/license-plate';
import { Vehicle } from '../records/vehicle';
import { VehicleRepositoryFailure } from '../records/vehicle-repository.failure';

/** The plates that the user registered. */
export abstract class VehicleRepository {
  abstract createPlate(plate: LicensePlate): Promise<Either<VehicleRepositoryFailure, void>>;
  /** The list that the device keeps, or else the backend's; `forceRefresh` asks the backend in any case. */
  abstract getVehicles(options?: {
    forceRefresh?: boolean;
  }): Promise<Either<VehicleRepositoryFailure, readonly Vehicle[]>>;
  /** Takes the plate as the list has it. */
  abstract deleteVehicle(plate: string): Promise<Either<VehicleRepositoryFailure, void>>;
  /** Lets the user pick one of their vehicles; closing the picker without a choice is a failure. */
  abstract selectVehicle(): Promise<Either<VehicleRepositoryFailure, Vehicle>>;
}
