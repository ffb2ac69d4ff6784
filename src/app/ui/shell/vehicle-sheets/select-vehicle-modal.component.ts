/*
 * Lets the user pick a vehicle on a sheet of full height and stores the choice in
 * `VehiclesStateService`. Picking ends the sheet; adding a vehicle leaves it open and creates
 * `AddVehicleComponent` in the held view container. Its `vehicleAdded` makes the store load the
 * vehicles again.
 */
import { Component, inject, output, viewChild } from '@angular/core';
import { VehicleChoiceComponent } from '../../../accounts/components/vehicle-choice/vehicle-choice.component';
import { Vehicle } from '../../../accounts/records/vehicle';
import { VehiclesStateService } from '../../../accounts/stores/vehicles-state.service';
import { BottomSheetComponent } from '../../bottom-sheet/bottom-sheet.component';
import { DsButtonComponent } from '../../button/ds-button.component';
import { ViewContainerHolder } from '../../overlay/view-container-holder';
import { HeaderSectionComponent } from '../header-section/header-section.component';
import { AddVehicleComponent } from './add-vehicle.component';

/** The home header's picker: the vehicle tapped is the one that the whole app takes from then on. */
@Component({
  selector: 'app-modal-select-vehicle',
  imports: [BottomSheetComponent, DsButtonComponent, HeaderSectionComponent, VehicleChoiceComponent],
  template: `
    <app-vantro-bottom-sheet height="100%" maxHeight="100%">
      <app-header-section title="Seguro do seu veículo" [backAction]="close" />
      <app-vehicle-choice class="body-bottom-sheet" (choose)="onSelectVehicle($event)" />
      <footer>
        <app-ds-button label="Cadastrar outro veículo" variant="secondary" (action)="onAddVehicle()" />
      </footer>
    </app-vantro-bottom-sheet>
  `,
  styles: `
    :host {
      --sheet-radius: 0;
    }

    app-header-section {
      flex: none;
    }
  `,
})
export class SelectVehicleModalComponent {
  readonly selectVehicle = output<Vehicle>();

  private readonly container = inject(ViewContainerHolder);
  private readonly sheet = viewChild.required(BottomSheetComponent);
  private readonly store = inject(VehiclesStateService);

  /**
   * An arrow function, because the template hands it to the header as a value and a plain method
   * would lose its `this`. The sheet is looked up at the call, when the view exists.
   */
  readonly close = (): void => this.sheet().closeBottomSheet();

  onSelectVehicle(vehicle: Vehicle): void {
    // The store comes first, so that a listener to `selectVehicle` already finds the new choice
    // there.
    this.store.setSelectedVehicle(vehicle);
    this.selectVehicle.emit(vehicle);
    this.close();
  }

  /**
   * Without a held container nothing opens. The subscription needs no clearing up, as Angular ends
   * it with the component that owns the output. The reload is forced because the vehicles loaded
   * before lack the new plate.
   */
  onAddVehicle(): void {
    this.container.vcr
      ?.createComponent(AddVehicleComponent)
      .instance.vehicleAdded.subscribe(() => void this.store.loadVehicles({ forceRefresh: true }));
  }
}
