import { ChangeDetectionStrategy, Component, inject, output, viewChild } from '@angular/core';
import { VantroModalComponent } from '../../../ui/modal/vantro-modal.component';
import { Vehicle } from '../../records/vehicle';
import { VehiclesStateService } from '../../stores/vehicles-state.service';
import { CarPlateComponent } from '../car-plate/car-plate.component';

/** Lets the user say which vehicle they are parking. */
@Component({
  selector: 'app-select-vehicle',
  imports: [CarPlateComponent, VantroModalComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './select-vehicle.component.html',
  styleUrl: './select-vehicle.component.scss',
})
export class SelectVehicleComponent {
  /** The vehicle that was tapped, or none. */
  readonly emitClose = output<Vehicle | undefined>();

  protected picked?: Vehicle;

  private readonly store = inject(VehiclesStateService);
  private readonly modal = viewChild.required(VantroModalComponent);

  protected readonly vehicles = this.store.vehicles;

  constructor() {
    void this.store.loadVehicles();
  }

  protected pick(vehicle: Vehicle): void {
    this.picked = vehicle;
    this.modal().closeModal();
  }
}
