/*
 * Shows the picker in the container that ViewContainerHolder currently offers and turns its
 * outcome into an Either. A closing without a choice, a missing container and a failed import all
 * become undefined in pick, or by its catch, and end as the same Left.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { ViewContainerHolder } from '../../ui/overlay/view-container-holder';
import { Vehicle } from '../records/vehicle';
import { VehicleRepositoryFailure } from '../records/vehicle-repository.failure';

/** The picker of vehicles over whatever page is open. */
@Injectable({ providedIn: 'root' })
export class VehiclePickerService {
  private readonly container = inject(ViewContainerHolder);

  async selectVehicle(): Promise<Either<VehicleRepositoryFailure, Vehicle>> {
    const vehicle = await this.pick().catch(() => undefined); // without a network the picker may be out of reach
    return vehicle ? Right(vehicle) : Left(VehicleRepositoryFailure.failToGetVehicles());
  }

  private async pick(): Promise<Vehicle | undefined> {
    const { SelectVehicleComponent } = await import('../components/select-vehicle/select-vehicle.component');
    const picker = this.container.vcr?.createComponent(SelectVehicleComponent);
    if (!picker) return undefined;
    // A promise keeps its first resolution, so a destruction after emitClose can't replace the
    // chosen vehicle with undefined.
    return new Promise((resolve) => {
      picker.instance.emitClose.subscribe(resolve);
      picker.onDestroy(() => resolve(undefined));
    });
  }
}
