/*
 * Takes a plate from the input, checks it and registers it through VehicleChangesService. An
 * invalid plate stops at the field with a message; a valid one is sent under a loading notice, and
 * then the modal closes whether or not that worked. When the modal reports its closing, leavePage
 * goes back, but only if the component was opened as a page.
 */
import { Component, DestroyRef, computed, inject, output, signal, viewChild } from '@angular/core';
import { ButtonComponent } from '../../../ui/button/button.component';
import { InputV2Component } from '../../../ui/input/input-v2.component';
import { LoadingController } from '../../../ui/loading/loading-controller';
import { whileLoading } from '../../../ui/loading/while-loading';
import { VantroModalComponent } from '../../../ui/modal/vantro-modal.component';
import { ToastController } from '../../../ui/toast/toast-controller';
import { LicensePlate } from '../../records/license-plate';
import { VehicleChangesService } from '../../services/vehicle-changes.service';
import { leavePageOnClose } from '../leave-page';

/** Registers one plate, over another page or as a page of its own. */
@Component({
  selector: 'app-add',
  imports: [ButtonComponent, InputV2Component, VantroModalComponent],
  template: `
    <app-vantro-modal (emitClose)="leavePage()">
      <div class="body-modal">
        <h1 class="heading-4-bold">Cadastrar um novo veículo</h1>
        <app-input-v2
          data-test-id="add-plate-page-plate-input"
          iconPath="assets/icons/vantro/id.svg"
          label="Digite a placa do seu veículo"
          mask="xxx9*99"
          maxLength="8"
          isPlate
          [value]="plate()"
          [errorMessage]="errorMessage()"
          (valueChange)="plate.set($event)"
          (keydown.enter)="addPlate()"
        />
      </div>
      <footer>
        <app-button dataTestId="add-plate-page-confirm-button" (click)="addPlate()">Cadastrar</app-button>
      </footer>
    </app-vantro-modal>
  `,
  styles: `
    h1 {
      margin-bottom: var(--spacing-3xl);
    }
  `,
})
export class AddPlateComponent {
  /** The plate was registered. */
  readonly closeModal = output();
  /** An attempt to register a whole plate has ended, well or not. */
  readonly emitClose = output();

  private readonly changes = inject(VehicleChangesService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loading = inject(LoadingController);
  private readonly toasts = inject(ToastController);
  private readonly field = viewChild.required(InputV2Component);
  private readonly modal = viewChild.required(VantroModalComponent);

  /**
   * Must stay a field initialiser or move to the constructor, since leavePageOnClose calls
   * inject().
   */
  protected readonly leavePage = leavePageOnClose();
  protected readonly plate = signal('');
  /**
   * Set by each attempt: true after an invalid plate, false again after a valid one.
   */
  private readonly showErrorMessages = signal(false);
  /**
   * No message while the first plate is being typed. After a failed attempt it is worked out anew
   * with each change of the plate.
   */
  protected readonly errorMessage = computed(() =>
    this.showErrorMessages() ? new LicensePlate(this.plate()).getErrorMessage() : '',
  );

  ionViewDidEnter(): void {
    this.field().setFocus();
  }

  protected async addPlate(): Promise<void> {
    const plate = new LicensePlate(this.plate());
    this.showErrorMessages.set(!plate.isValid);
    if (!plate.isValid) return;

    await whileLoading(this.loading, 'Salvando Placa', async () => {
      const registered = await this.changes.register(plate);
      if (registered.isLeft()) void this.toasts.showErrorMessage(registered.extract().errorMessage);
      // A failed registration closes the modal too, after its toast; then emitClose fires without
      // closeModal.
      this.close({ isRegistered: registered.isRight() });
    });
  }

  /**
   * The outputs go before the modal closes, as closing can take this component down.
   */
  private close({ isRegistered }: { isRegistered: boolean }): void {
    // An output of a destroyed component throws when it emits, so this check has to precede both
    // emits.
    if (this.destroyRef.destroyed) return; // the phone's back button was quicker
    if (isRegistered) this.closeModal.emit();
    this.emitClose.emit();
    this.modal().closeModal();
  }
}
