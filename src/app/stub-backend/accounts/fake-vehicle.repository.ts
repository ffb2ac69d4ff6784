/*
 * Keeps the driver's vehicles as a list in the shared stub state, where adding and deleting
 * replace the whole array instead of editing it. Choosing a vehicle is left to the picker service.
 */
import { Injectable, inject } from '@angular/core';
import { LicensePlate } from '../../accounts/records/license-plate';
import { Vehicle } from '../../accounts/records/vehicle';
import { VehicleRepositoryFailure } from '../../accounts/records/vehicle-repository.failure';
import { VehicleRepository } from '../../accounts/repositories/vehicle.repository';
import { VehiclePickerService } from '../../accounts/services/vehicle-picker.service';
import { Either, Left, Right } from '../../core/either/either';
import { StubState } from '../stub-state';

@Injectable({ providedIn: 'root' })
export class FakeVehicleRepository extends VehicleRepository {
  private readonly picker = inject(VehiclePickerService);
  private readonly state = inject(StubState);

  override async createPlate(plate: LicensePlate): Promise<Either<VehicleRepositoryFailure, void>> {
    if (!plate.isValid) return Left(VehicleRepositoryFailure.invalidParametersToCreateALicensePlate());
    // The id is the current time in milliseconds, so two plates added within the same millisecond
    // would share it.
    const vehicle = { id: String(Date.now()), plate: plate.withoutHyphen(), brandModel: '' };
    this.state.vehicles = [...this.state.vehicles, vehicle];
    return Right();
  }

  override async getVehicles(): Promise<Either<VehicleRepositoryFailure, readonly Vehicle[]>> {
    return Right(this.state.vehicles);
  }

  override async deleteVehicle(plate: string): Promise<Either<VehicleRepositoryFailure, void>> {
    if (plate === '') return Left(VehicleRepositoryFailure.failToDeleteVehicle());
    // Plates are compared as exact text, and `createPlate` stores them in their `withoutHyphen`
    // form, so the argument has to come in that form. A plate that isn't in the list removes
    // nothing and still counts as a success.
    this.state.vehicles = this.state.vehicles.filter((vehicle) => vehicle.plate !== plate);
    return Right();
  }

  override selectVehicle(): Promise<Either<VehicleRepositoryFailure, Vehicle>> {
    return this.picker.selectVehicle();
  }
}
