import { ChangeDetectionStrategy, Component, inject, output } from '@angular/core';
import { Vehicle } from '../../records/vehicle';
import { VehiclesStateService } from '../../stores/vehicles-state.service';
import { CarPlateComponent } from '../car-plate/car-plate.component';

/** What every picker of vehicles holds: why the plate matters, and the user's plates. */
@Component({
  selector: 'app-vehicle-choice',
  imports: [CarPlateComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <img src="assets/illustrations/ds/user-with-cellphone-parked-car.svg" alt="Seguro do seu veículo" />
    <p class="text-md-regular">
      Selecione a <strong class="text-md-bold">placa do veículo que está usando</strong> para que seja
      totalmente coberto pelo seguro do estacionamento parceiro.
    </p>
    <p class="text-md-regular">
      É fundamental que você <strong class="text-md-bold">selecione a placa correta.</strong>
    </p>
    @for (vehicle of vehicles(); track vehicle.id) {
      <app-car-plate
        variant="plate-selection"
        [plate]="vehicle.plate"
        [model]="vehicle.brandModel || 'Modelo não identificado'"
        (click)="choose.emit(vehicle)"
      />
    } @empty {
      <p class="text-md-regular none">Nenhum veículo encontrado.</p>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-xl);
    }

    img {
      flex-shrink: 0;
      align-self: center;
      height: clamp(96px, 22vh, 160px); /* the plates are what people come for */
    }

    .none {
      padding: var(--spacing-xl) 0;
      text-align: center;
    }
  `,
})
export class VehicleChoiceComponent {
  readonly choose = output<Vehicle>();

  private readonly store = inject(VehiclesStateService);
  protected readonly vehicles = this.store.vehicles;

  constructor() {
    void this.store.loadVehicles();
  }
}
