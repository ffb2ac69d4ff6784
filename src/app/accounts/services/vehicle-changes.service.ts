import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { isFeatureEnabled } from '../../core/remote-config/is-feature-enabled';
import { StorageRepository } from '../../core/storage/storage.repository';
import { VehicleDebtsService } from '../../vehicle-debts/stores/vehicle-debts.service';
import { LicensePlate } from '../records/license-plate';
import { VehicleRepositoryFailure } from '../records/vehicle-repository.failure';
import { VehicleRepository } from '../repositories/vehicle.repository';

/** Registers and removes plates, with what hangs on the list: its copy on the device and the vehicles' debts. */
@Injectable({ providedIn: 'root' })
export class VehicleChangesService {
  private readonly debts = inject(VehicleDebtsService);
  private readonly repository = inject(VehicleRepository);
  private readonly storage = inject(StorageRepository);

  async register(plate: LicensePlate): Promise<Either<VehicleRepositoryFailure, void>> {
    const registered = await this.repository.createPlate(plate);
    if (registered.isRight()) {
      await this.storage.deleteFromStorage('vehicles');
      await this.refreshDebts();
    }
    return registered;
  }

  async remove(plate: string): Promise<Either<VehicleRepositoryFailure, void>> {
    const removed = await this.repository.deleteVehicle(plate);
    // Without a network the copy is all there is to check in with.
    if (removed.isRight()) await this.storage.deleteFromStorage('vehicles');
    void this.refreshDebts();
    return removed;
  }

  private async refreshDebts(): Promise<void> {
    if (await isFeatureEnabled('VehicleDebts')) await this.debts.getVehicleDebtsStateTotalValue();
  }
}
