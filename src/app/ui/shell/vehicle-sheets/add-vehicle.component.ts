/*
 * Takes a plate in a bottom sheet, checks it and registers it through `VehicleChangesService`. The
 * field writes to the `plate` signal, and `addPlate` reads it from there, whether the button or
 * the Enter key called it. The answer is an Either: a Left becomes a toast and leaves the sheet
 * open, while success reports the vehicle and then closes. `isSubmitting` spans the request and
 * keeps a second one from starting.
 */
import { Component, DestroyRef, inject, output, signal, viewChild } from '@angular/core';
import { LicensePlate } from '../../../accounts/records/license-plate';
import { VehicleChangesService } from '../../../accounts/services/vehicle-changes.service';
import { BottomSheetComponent } from '../../bottom-sheet/bottom-sheet.component';
import { DsButtonComponent } from '../../button/ds-button.component';
import { LoadingController } from '../../loading/loading-controller';
import { whileLoading } from '../../loading/while-loading';
import { TextFieldComponent } from '../../text-field/text-field.component';
import { ToastController } from '../../toast/toast-controller';

const ASK_FOR_PLATE = 'Digite a placa do seu veículo';

/** Registers one more plate; after a failure it stays, with what was typed. */
@Component({
  selector: 'app-add-vehicle',
  imports: [BottomSheetComponent, DsButtonComponent, TextFieldComponent],
  template: `
    <app-vantro-bottom-sheet [closeable]="true">
      <div class="body-bottom-sheet">
        <h2 class="display-md-bold">Cadastrar um novo veículo</h2>
        <app-text-field
          behavior="plate"
          [placeholder]="askForPlate"
          [value]="plate()"
          [helperText]="errorMessage()"
          [state]="errorMessage() ? 'error' : 'default'"
          (valueChange)="takePlate($event)"
          (keydown.enter)="addPlate()"
        />
      </div>
      <footer>
        <app-ds-button label="Cadastrar" [loading]="isSubmitting()" (action)="addPlate()" />
      </footer>
    </app-vantro-bottom-sheet>
  `,
  styles: `
    h2 {
      margin: 0 var(--spacing-4xl) var(--spacing-3xl) 0;
    }
  `,
})
export class AddVehicleComponent {
  /** The plate was registered. */
  readonly vehicleAdded = output();
  readonly emitClose = output();

  private readonly changes = inject(VehicleChangesService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loading = inject(LoadingController);
  private readonly sheet = viewChild.required(BottomSheetComponent);
  private readonly toasts = inject(ToastController);

  protected readonly askForPlate = ASK_FOR_PLATE;
  protected readonly plate = signal('');
  protected readonly errorMessage = signal('');
  protected readonly isSubmitting = signal(false);

  protected takePlate(plate: string): void {
    this.plate.set(plate);
    // The message belongs to the last attempt, so it goes as soon as the text changes.
    this.errorMessage.set('');
  }

  async addPlate(): Promise<void> {
    const plate = new LicensePlate(this.plate());
    // Set on each attempt, before the early return: "ABC-1D" brings the message up, "ABC-1D23"
    // clears it.
    this.errorMessage.set(plate.isValid ? '' : ASK_FOR_PLATE);
    // The Enter key gets here without passing the button, so the button's loading look alone
    // wouldn't stop a second request.
    if (!plate.isValid || this.isSubmitting()) return;

    // Set before the first await, so that a second call already finds it true.
    this.isSubmitting.set(true);
    await whileLoading(this.loading, 'Salvando placa', async () => {
      const registered = await this.changes.register(plate);
      // The toast isn't awaited, so the form can be used again while the message is still showing.
      if (registered.isLeft()) void this.toasts.showErrorMessage(registered.extract().errorMessage);
      else this.finish();
      this.isSubmitting.set(false);
    });
  }

  /**
   * Emits first, since closing the sheet may end this component and its outputs.
   */
  close(): void {
    this.emitClose.emit();
    this.sheet().closeBottomSheet();
  }

  /**
   * The component may be gone when the answer arrives, and Angular throws when an output of a
   * destroyed component emits.
   */
  private finish(): void {
    if (this.destroyRef.destroyed) return; // the phone's back button was quicker
    this.vehicleAdded.emit();
    this.close();
  }
}
