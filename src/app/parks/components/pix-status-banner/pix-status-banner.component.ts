/*
 * Draws a two-line banner whose wording and background both follow one payment status. It has no
 * output of its own, so a parent binds to the host element.
 */
import { Component, input } from '@angular/core';
import { TapTargetDirective } from '../../../ui/tap-target/tap-target.directive';

/** Says how a Pix payment stands; listen to taps on the element. */
@Component({
  selector: 'app-pix-status-banner',
  hostDirectives: [TapTargetDirective],
  template: `
    <p class="text-md-bold">
      {{
        status() === 'PENDING'
          ? 'Aguardando confirmação de pagamento por Pix'
          : 'O seu pagamento por Pix foi confirmado'
      }}
    </p>
    <p class="text-md-regular">Toque aqui para ver mais detalhes</p>
  `,
  styles: `
    :host {
      display: block;
      flex: none;
      padding: calc(var(--ion-safe-area-top, 0px) + var(--spacing-lg)) var(--spacing-3xl) var(--spacing-lg);
      cursor: pointer;
      background: var(--surface-warning);
    }

    :host(.paid) {
      background: var(--surface-success);
    }
  `,
  host: { '[class.paid]': 'status() === "PAID"' },
})
export class PixStatusBannerComponent {
  /**
   * The text tests for PENDING and the `paid` class for PAID, so a third status would need both
   * places changed.
   */
  readonly status = input.required<'PENDING' | 'PAID'>();
}
