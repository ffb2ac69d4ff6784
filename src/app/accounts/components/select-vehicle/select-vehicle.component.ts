/*
 * Shows the user's vehicles in a modal and reports the choice when it closes. A tap only notes the
 * vehicle and asks the modal to close; the answer goes out in reportClosing, so a choice and a
 * plain dismissal share one way out.
 */
import { Component, inject, output, viewChild } from '@angular/core';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { VantroModalComponent } from '../../../ui/modal/vantro-modal.component';
import { ViewContainerHolder } from '../../../ui/overlay/view-container-holder';
import { HeaderSectionComponent } from '../../../ui/shell/header-section/header-section.component';
import { Vehicle } from '../../records/vehicle';
import { VehiclesStateService } from '../../stores/vehicles-state.service';
import { AddPlateComponent } from '../add-plate/add-plate.component';
import { leavePageOnClose } from '../leave-page';
import { VehicleChoiceComponent } from '../vehicle-choice/vehicle-choice.component';

/** Lets the user say which vehicle they are parking. The app's selected vehicle stays as it is. */
@Component({
  selector: 'app-select-vehicle',
  imports: [DsButtonComponent, HeaderSectionComponent, VantroModalComponent, VehicleChoiceComponent],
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
  /**
   * Stays undefined until a tap, which is how listeners tell a dismissal from a choice.
   */
  private picked?: Vehicle;

  protected readonly close = (): void => this.modal().closeModal();

  protected pick(vehicle: Vehicle): void {
    this.picked = vehicle;
    this.close();
  }

  /**
   * The choice is emitted before going back, while the page is still there.
   */
  protected reportClosing(): void {
    this.emitClose.emit(this.picked);
    this.leavePage();
  }

  /**
   * Adds the form over this picker, or does nothing when there is no container. emitClose also
   * fires after a failed attempt, so the list is reloaded either way, and VehicleChoiceComponent
   * shows it from the same store.
   */
  protected addVehicle(): void {
    this.container.vcr
      ?.createComponent(AddPlateComponent)
      .instance.emitClose.subscribe(() => void this.store.loadVehicles());
  }
}
