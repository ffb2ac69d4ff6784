/*
 * Presents the closed park's notice and turns each button into an output for whoever opened it. It
 * neither navigates nor picks the alternative itself. With an open park nearby the main button
 * switches to that one, otherwise it leads back; the route to the closed park is offered in both
 * cases.
 */
import { Component, input, output, viewChild } from '@angular/core';
import { AnimationComponent } from '../../../ui/animation/animation.component';
import { ButtonComponent } from '../../../ui/button/button.component';
import { VantroModalComponent } from '../../../ui/modal/vantro-modal.component';
import { DistancePipe } from '../../../ui/pipes/distance.pipe';

/** Tells that the chosen park is closed, and offers an open one near it when there is one. */
@Component({
  selector: 'app-closed',
  imports: [AnimationComponent, ButtonComponent, DistancePipe, VantroModalComponent],
  template: `
    <app-vantro-modal height="100%" maxHeight="100%" borderRadius="0" [hasHeader]="false">
      <div class="body-modal">
        <app-animation src="assets/animations/closed-sign.json" />
        <h2 class="heading-4-bold">Infelizmente, essa garagem está fechada no momento</h2>
        @if (parkNearby()) {
          <p class="body-1-regular">
            Mas não se preocupe! Temos um estacionamento aberto a {{ distanceInMeters() | distance }} desse.
          </p>
        }
        <p class="body-2-regular">
          Os horários dos estacionamentos não são determinados pela Vantro, e sim por seus proprietários
        </p>
      </div>
      <footer>
        @if (parkNearby()) {
          <app-button role="primary" (click)="changePark()">Mostrar a garagem alternativa aberta</app-button>
        } @else {
          <app-button role="primary" (click)="navigateToHome()">Voltar para início</app-button>
        }
        <app-button role="link" fontColorVariable="--neutral-primary" linkNoMargin (click)="navigateToPark()">
          Traçar rota para garagem fechada
        </app-button>
      </footer>
    </app-vantro-modal>
  `,
  styleUrl: './closed-park-modal.component.scss',
})
export class ClosedParkModalComponent {
  /**
   * True unless the opener says otherwise, so an opener without an alternative has to set it to
   * false.
   */
  readonly parkNearby = input(true);
  /** From the closed park to the open one. */
  readonly distanceInMeters = input(0);

  readonly emitChangePark = output();
  readonly emitNavigateToPark = output();
  readonly emitBack = output();

  /**
   * Available only once the view exists, which holds for the handlers below, as they are run by
   * buttons in it.
   */
  private readonly modal = viewChild.required(VantroModalComponent);

  protected changePark(): void {
    // The choice is emitted before the modal closes, because an output can no longer emit once its
    // component is destroyed. The two methods below keep the same order.
    this.emitChangePark.emit();
    this.modal().closeModal();
  }

  /**
   * Offered whether or not there is an alternative, for a driver who wants this park all the same.
   */
  protected navigateToPark(): void {
    this.emitNavigateToPark.emit();
    this.modal().closeModal();
  }

  /**
   * Reached only when no open park is nearby.
   */
  protected navigateToHome(): void {
    this.emitBack.emit();
    this.modal().closeModal();
  }
}
