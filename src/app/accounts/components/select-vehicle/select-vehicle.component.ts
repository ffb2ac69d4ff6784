import { ChangeDetectionStrategy, Component, inject, output, viewChild } from '@angular/core';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { VantroModalComponent } from '../../../ui/modal/vantro-modal.component';
import { ViewContainerHolder } from '../../../ui/overlay/view-container-holder';
import { HeaderSectionComponent } from '../../../ui/shell/header-section/header-section.component';
import { Vehicle } from '../../records/vehicle';
import { VehiclesStateService } from '../../stores/vehicles-state.service';
import { AddPlateComponent } from '../add-plate/add-plate.component';
import { CarPlateComponent } from '../car-plate/car-plate.component';
import { leavePageOnClose } from '../leave-page';

/** Lets the user say which vehicle they are parking. The app's selected vehicle stays as it is. */
@Component({
  selector: 'app-select-vehicle',
  imports: [CarPlateComponent, DsButtonComponent, HeaderSectionComponent, VantroModalComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './select-vehicle.component.html',
  styleUrl: './select-vehicle.component.scss',
})
export class SelectVehicleComponent {
  /** The vehicle that was tapped; nothing when the picker was closed without a choice. */
  readonly emitClose = output<Vehicle | undefined>();

  private readonly container = inject(ViewContainerHolder);
  private readonly store = inject(VehiclesStateService);
  private readonly modal = viewChild.required(VantroModalComponent);
  private readonly leavePage = leavePageOnClose();
  private picked?: Vehicle;

  protected readonly vehicles = this.store.vehicles;
  protected readonly close = (): void => this.modal().closeModal();

  constructor() {
    void this.store.loadVehicles();
  }

  protected pick(vehicle: Vehicle): void {
    this.picked = vehicle;
    this.close();
  }

  protected reportClosing(): void {
    this.emitClose.emit(this.picked);
    this.leavePage();
  }

  protected addVehicle(): void {
    this.container.vcr
      ?.createComponent(AddPlateComponent)
      .instance.emitClose.subscribe(() => void this.store.loadVehicles());
  }
}
