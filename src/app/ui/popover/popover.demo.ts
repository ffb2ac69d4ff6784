/*
 * Shows the popover service at work on a page of the kit. Each button hands one set of options to
 * open, and the service finds the element with the same id in this template. Two sets are presets
 * of the app, two are made here to show other settings. While one popover is open, a further
 * request does nothing.
 */
import { Component, inject } from '@angular/core';
import { DsButtonComponent } from '../button/ds-button.component';
import { IconComponent } from '../icon/icon.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { TextFieldComponent } from '../text-field/text-field.component';
import { PopoverOptions } from './popover-options';
import { questionBlackPopover, ticketStayCheckoutButtonPopover } from './popover-presets';
import { PopoverService } from './popover.service';

export const title = 'Popover';

/**
 * The ids in this template are what ties it to the options: question-black and
 * app-ticket-stay-checkout-button come from the presets, corner and field from the class below.
 * Renaming one here alone leaves its button without effect.
 */
@Component({
  selector: 'app-popover-demo',
  imports: [DsButtonComponent, IconComponent, KitStateComponent, TextFieldComponent],
  template: `
    <app-kit-state label="PopoverService">
      <app-ds-button label="Ajuda no canto" (action)="open(corner)" />
      <app-ds-button label="Ícone de ajuda" (action)="open(question)" />
      <app-ds-button label="Campo" (action)="open(field)" />
      <app-ds-button label="Encerrar estadia" (action)="open(checkout)" />
    </app-kit-state>
    <div class="row">
      <span>Mensal</span> <app-icon id="question-black" name="duvidas" />
      <app-icon id="corner" name="duvidas" />
    </div>
    <app-kit-state label="Alvos">
      <div id="field"><app-text-field title="Placa" placeholder="ABC1D23" /></div>
      <app-ds-button
        id="app-ticket-stay-checkout-button"
        label="Ler QR Code"
        variant="secondary"
        icon="qr_code"
      />
    </app-kit-state>
  `,
  styles: `
    .row {
      display: flex;
      gap: var(--spacing-md);
      padding: 0 var(--spacing-xl);
    }

    #corner {
      margin-left: auto;
    }
  `,
})
export default class PopoverDemo {
  private readonly popovers = inject(PopoverService);

  /**
   * Has a storageKey, so once retired it no longer opens from its button until sign-out.
   */
  protected readonly checkout = ticketStayCheckoutButtonPopover;
  protected readonly question = questionBlackPopover;
  /**
   * Fixed 24 from the right edge instead of following its target: a bubble 222 wide on a page of
   * 390 starts at 390 - 24 - 222 = 144. The arrow's outline of 9 leaves a fill of 7.
   */
  protected readonly corner: PopoverOptions = {
    id: 'corner',
    text: 'O valor cobrado é referente aos nossos custos operacionais.',
    popoverMaxWidth: '222px',
    popoverRightPosition: 24,
    popoverArrowWidth: 9,
    popoverBgColor: '#fadf4b',
    popoverBorderColor: '#000000',
    popoverColor: '#000000',
    popoverBottom: true,
    instantOpen: true,
  };
  protected readonly field: PopoverOptions = {
    id: 'field',
    popoverTitle: 'A placa do seu carro',
    text: 'Ela identifica a sua estadia.',
    instantOpen: true,
  };

  protected open(options: PopoverOptions): void {
    // The promise is dropped on purpose, as the demo has no use for the popover it yields.
    void this.popovers.openPopover(options);
  }
}
