/*
 * Tells which plates are barred from driving today and lets the user turn the alert off. The
 * plates start from what the service holds and are replaced once its load ends; heading and list
 * follow the signal. The list joins all but the last plate with commas, then adds the last with "
 * e ". For a single plate the first part is empty and filtered out, so no stray " e " appears.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { DsCheckboxComponent } from '../../../ui/checkbox/ds-checkbox.component';
import { VehicleRotationAlertService } from '../../services/vehicle-rotation-alert.service';
import { ParkingListStore } from '../../stores/parking-list.store';

/** Which cars may not drive today: the content of a dialog, which brings the buttons. */
@Component({
  selector: 'app-rotation-alert',
  imports: [DsCheckboxComponent],
  template: `
    <img
      src="assets/illustrations/ds/purple-pin.svg"
      width="160"
      height="160"
      alt="Imagem ilustrativa do diálogo"
    />
    <h2 class="display-sm-bold">
      Hoje é dia de rodízio {{ plates().length === 1 ? 'do seu carro' : 'dos seus carros' }} de placa:
    </h2>
    <h2 class="plates display-sm-bold">{{ platesText() }}</h2>
    <p class="text-lg-regular">
      Esses veículos não podem transitar hoje no Centro Expandido de São Paulo, das 7h às 10h e das 17h às
      20h.
    </p>
    <app-checkbox
      label="Não mostrar novamente"
      (checkedChange)="store.setDisableVehicleRotationAlert($event)"
    />
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-md);
      align-items: center;
    }

    .plates {
      color: var(--text-brand);
    }

    app-checkbox {
      margin-top: var(--spacing-md);
    }
  `,
})
export class RotationAlertComponent {
  private readonly alert = inject(VehicleRotationAlertService);
  /**
   * The template hands it the checkbox's value on each change, so unticking takes the choice back.
   */
  protected readonly store = inject(ParkingListStore);

  /**
   * A first value without waiting, so the dialog can name plates before the load resolves.
   */
  protected readonly plates = signal(this.alert.platesInRodizio);
  /** "ABC-1234, DEF-5678 e GHI-9012" */
  protected readonly platesText = computed(() =>
    [this.plates().slice(0, -1).join(', '), ...this.plates().slice(-1)].filter(Boolean).join(' e '),
  );

  constructor() {
    // A constructor can't wait; the signal redraws the text when the plates arrive.
    void this.loadPlates();
  }

  private async loadPlates(): Promise<void> {
    this.plates.set(await this.alert.loadLastVehiclePlate());
  }
}
