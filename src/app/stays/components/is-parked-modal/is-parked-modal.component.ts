/*
 * Asks about one stay and sends the driver on by the answer: to a new arrival time if the car is
 * still there, or to the remote checkout if it has left. The stay is read from the two stores
 * once, when the component is built, and its id, the text and both answers rest on that reading.
 * Without a stay the modal renders no question, shows an error and closes itself.
 */
import { Component, afterNextRender, inject, viewChild } from '@angular/core';
import { Router } from '@angular/router';
import { RouteNames } from '../../../core/routes/route-names';
import { ButtonComponent } from '../../../ui/button/button.component';
import { VantroModalComponent } from '../../../ui/modal/vantro-modal.component';
import { ToastController } from '../../../ui/toast/toast-controller';
import { formatTimeElapsed } from '../../records/time-parked';
import { SingleStayStateService } from '../../stores/single-stay-state.service';
import { ZibPassStayStateService } from '../../stores/zib-pass-stay-state.service';

/** Asks a driver whose trip should be over whether the car is still in the park. */
@Component({
  selector: 'app-is-parked-modal',
  imports: [ButtonComponent, VantroModalComponent],
  template: `
    <app-vantro-modal>
      @if (stay) {
        <div class="body-modal">
          <img src="assets/icons/car-covered.svg" width="76" height="76" alt="" />
          <h2 class="heading-5-bold">Seu carro ainda está no estacionamento?</h2>
          <p class="body-1-regular">
            Percebemos que o prazo da sua viagem já terminou e o seu carro ainda está no estacionamento.
          </p>
          <section>
            <p class="body-1-bold">{{ stay.park.name }}</p>
            <p class="body-2-regular">{{ stay.park.county }}, {{ stay.park.city }} - {{ stay.park.state }}</p>
            <p class="elapsed body-2-regular">{{ textParked }}</p>
          </section>
        </div>
        <footer>
          <app-button (click)="goToSetNewArrival()">O carro está no estacionamento</app-button>
          <app-button role="link" (click)="onAlreadyLeftParkClick()">Já saí do estacionamento</app-button>
        </footer>
      }
    </app-vantro-modal>
  `,
  styles: `
    .body-modal {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-xl);
      align-items: center;
      text-align: center;
    }

    section {
      align-self: stretch;
      padding: var(--spacing-xl);
      text-align: start;
      border: var(--border-sm) solid var(--icon-border-hairline);
      border-radius: var(--radius-md);
    }

    .elapsed {
      color: var(--text-tertiary);
    }
  `,
})
export class IsParkedModalComponent {
  private readonly router = inject(Router);
  private readonly toasts = inject(ToastController);
  private readonly modal = viewChild.required(VantroModalComponent);

  /**
   * The signals are read here outside any computed, so a stay that changes or ends later doesn't
   * alter an open modal.
   */
  private readonly singleStay = inject(SingleStayStateService).activeStay().extract();
  private readonly zibPassStay = inject(ZibPassStayStateService).activeStay().extract();
  /**
   * The two kinds of stay keep their id under different names. The single stay comes first here as
   * it does for `stay`, so the id and the details shown belong to the same stay.
   */
  private readonly stayId = this.singleStay ? this.singleStay.id : this.zibPassStay?.stayId;

  protected readonly stay = this.singleStay ?? this.zibPassStay;
  /**
   * Worked out once, so the time doesn't move on while the modal is open. Undefined without a
   * stay, when the template doesn't show it.
   */
  protected readonly textParked = this.stay && formatTimeElapsed(this.stay.checkinTimestamp);

  constructor() {
    // `modal` is a required view child, and reading it in the constructor would throw. Closing has
    // to wait until the template has been rendered.
    if (!this.stay) afterNextRender(() => this.closeWithoutStay());
  }

  protected goToSetNewArrival(): void {
    this.modal().closeModal();
    // The object becomes a matrix parameter of the address: an id of 9 adds `;activeStay=9`.
    // Without an id the empty list spreads to nothing and the page opens without the parameter.
    const ofStay = this.stayId ? [{ activeStay: this.stayId }] : [];
    void this.router.navigate([RouteNames.staysCommon.travelingCheckIn, ...ofStay]);
  }

  protected onAlreadyLeftParkClick(): void {
    // The checkout request needs the id of a stay, so without one the driver gets the error
    // message and no navigation. With one, it travels as the query parameter `stayIdToRequest`.
    if (!this.stayId) return this.closeWithoutStay();
    this.modal().closeModal();
    void this.router.navigate([RouteNames.remoteCheckOut.home], {
      queryParams: { stayIdToRequest: this.stayId },
    });
  }

  /**
   * Shared by the constructor's check and the "already left" answer. The toast isn't awaited, so
   * the modal closes right away.
   */
  private closeWithoutStay(): void {
    void this.toasts.showErrorMessage('Estadia não encontrada');
    this.modal().closeModal();
  }
}
