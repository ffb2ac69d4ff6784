/*
 * Explains why the right plate matters and lists the vehicles from the store, emitting the one
 * that is tapped. Creating the component starts a load, and the list follows the store's signal
 * from then on. Vehicles the store already holds show at once, even during the load; the skeleton
 * and the text for no vehicles appear only for an empty list.
 */
import { Component, inject, output, signal } from '@angular/core';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { Vehicle, knownModel } from '../../records/vehicle';
import { VehiclesStateService } from '../../stores/vehicles-state.service';
import { CarPlateComponent } from '../car-plate/car-plate.component';

/** What every picker of vehicles holds: why the plate matters, and the user's plates. */
@Component({
  selector: 'app-vehicle-choice',
  imports: [CarPlateComponent, IonSkeletonText],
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
        [model]="knownModel(vehicle) ?? 'Modelo não identificado'"
        (click)="choose.emit(vehicle)"
      />
    } @empty {
      @if (isLoading()) {
        <ion-skeleton-text animated aria-label="Carregando" />
      } @else {
        <p class="text-md-regular none">Nenhum veículo encontrado.</p>
      }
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

    ion-skeleton-text {
      height: 68px;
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
  /**
   * Held as a field because a template can only call members of its component.
   */
  protected readonly knownModel = knownModel;
  /**
   * The store's own signal, so a reload started elsewhere, as after adding a plate, shows here
   * too.
   */
  protected readonly vehicles = this.store.vehicles;
  /**
   * Starts as true, or an empty list would claim there are no vehicles before the first answer.
   */
  protected readonly isLoading = signal(true);

  constructor() {
    // finally also runs when the load fails, so the skeleton can't stay forever. Later reloads
    // don't bring it back.
    void this.store.loadVehicles().finally(() => this.isLoading.set(false));
  }
}
