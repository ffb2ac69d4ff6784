/*
 * Lists the user's vehicles and lets them add or remove plates. On entering, a stored list is
 * shown as it is; the backend is asked when nothing is stored, and after each attempt to add or
 * remove. All these paths meet in load, which updates the list, the storage and the text for an
 * empty list. Answers come as an Either: right holds the result, left the error.
 */
import { Component, inject, signal } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { openAlert } from '../../../ui/alert/open-alert';
import { ButtonComponent } from '../../../ui/button/button.component';
import { messageHtml } from '../../../ui/overlay/message-html';
import { ViewContainerHolder } from '../../../ui/overlay/view-container-holder';
import { ActionContainerComponent } from '../../../ui/shell/actions-container/action-container.component';
import { AppBarWithBackButtonComponent } from '../../../ui/shell/app-bars/app-bar-with-back-button.component';
import { ToastController } from '../../../ui/toast/toast-controller';
import { AddPlateComponent } from '../../components/add-plate/add-plate.component';
import { PlateBadgeComponent } from '../../components/plate-badge/plate-badge.component';
import { Vehicle, knownModel } from '../../records/vehicle';
import { VehicleRepository } from '../../repositories/vehicle.repository';
import { VehicleChangesService } from '../../services/vehicle-changes.service';

const NONE = 'Nenhum veículo encontrado';

/** The user's plates: see, add, remove. */
@Component({
  selector: 'app-manager',
  imports: [
    ActionContainerComponent,
    AppBarWithBackButtonComponent,
    ButtonComponent,
    IonContent,
    IonIcon,
    IonSkeletonText,
    PlateBadgeComponent,
  ],
  templateUrl: './vehicle-manager.page.html',
  styleUrl: './vehicle-manager.page.scss',
})
export class VehicleManagerPage {
  private readonly alerts = inject(AlertController);
  private readonly changes = inject(VehicleChangesService);
  private readonly container = inject(ViewContainerHolder);
  private readonly repository = inject(VehicleRepository);
  private readonly storage = inject(StorageRepository);
  private readonly toasts = inject(ToastController);

  protected readonly vehicles = signal<readonly Vehicle[]>([]);
  /** Why there are none. */
  protected readonly noVehicles = signal(NONE);
  /**
   * Starts as true, so the page doesn't claim to be empty before storage has answered.
   */
  protected readonly loading = signal(true);
  protected readonly knownModel = knownModel;

  ionViewWillEnter(): void {
    void this.showVehicles();
  }

  /**
   * emitClose fires after a failed attempt as well, so the list is fetched again in both cases.
   */
  protected addVehicle(): void {
    this.container.vcr
      ?.createComponent(AddPlateComponent)
      .instance.emitClose.subscribe(() => void this.load());
  }

  /**
   * A tap outside doesn't close the alert; one of the buttons must be chosen. The handler returns
   * nothing, so the alert closes at once and the removal goes on behind it.
   */
  protected async confirmRemoval({ plate }: Vehicle): Promise<void> {
    await openAlert(this.alerts, {
      backdropDismiss: false,
      header: 'Remover Placa?',
      message: messageHtml(`Deseja realmente remover a placa de número ${plate}?`),
      buttons: [{ text: 'Cancelar' }, { text: 'Remover', handler: () => void this.remove(plate) }],
    });
  }

  private async showVehicles(): Promise<void> {
    const stored = await this.storage.read('vehicles');
    // Only a missing list leads to the backend. A stored one ends the loading without a request.
    if (!stored) return this.load();
    this.vehicles.set(stored);
    this.loading.set(false);
  }

  /**
   * Takes the plate and not the id, because the backend call and the filter both go by plate.
   */
  private async remove(plate: string): Promise<void> {
    this.loading.set(true);
    const removed = await this.changes.remove(plate);
    // Done before the reload because load keeps the old list when it fails; the removed plate
    // would then still be on show.
    if (removed.isRight())
      this.vehicles.update((vehicles) => vehicles.filter((each) => each.plate !== plate));
    // Runs after a failed removal too, and also ends the loading state set above.
    await this.load();
  }

  /** What was on show stays when the backend can't say. */
  private async load(): Promise<void> {
    this.loading.set(true);
    const answer = await this.repository.getVehicles();
    if (answer.isRight()) {
      this.vehicles.set(answer.extract());
      // An empty answer is not written to storage.
      if (this.vehicles().length > 0) await this.storage.setStorage('vehicles', this.vehicles());
    } else void this.toasts.showErrorMessage(answer.extract().errorMessage);
    // An empty list is explained by the last answer: NONE when the backend replied, its error
    // message when it failed.
    this.noVehicles.set(answer.isRight() ? NONE : answer.extract().errorMessage);
    this.loading.set(false);
  }
}
