/*
 * Opens two dialogs through DialogService: one with an illustration and buttons, one that holds a
 * component. The buttons only set the service's config; the `app-dialog` in the template does the
 * drawing, and without it nothing would appear.
 */
import { Component, inject, input } from '@angular/core';
import { DsButtonConfig } from '../button/ds-button-config';
import { DsButtonComponent } from '../button/ds-button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { DialogConfig } from './dialog-config';
import { DialogComponent } from './dialog.component';
import { DialogService } from './dialog.service';

export const title = 'Diálogo';

@Component({
  selector: 'app-savings-demo',
  template: `<p class="display-md-bold">Você economizou R$ {{ value() }}</p>`,
})
class SavingsDemo {
  readonly value = input('0,00');
}

@Component({
  selector: 'app-dialog-demo',
  imports: [DialogComponent, DsButtonComponent, KitStateComponent],
  template: `
    <app-kit-state label="app-dialog">
      <app-ds-button label="Ilustração e botões" (action)="open(invitation)" />
      <app-ds-button label="Componente" (action)="open(savings)" />
    </app-kit-state>
    <app-dialog />
  `,
})
export default class DialogDemo {
  private readonly dialog = inject(DialogService);
  /**
   * Stands before `invitation`, which reads it while the fields are initialised.
   */
  private readonly later: DsButtonConfig = {
    label: 'Agora não',
    variant: 'text',
    onClick: () => this.dialog.close(),
  };

  /**
   * The key in componentInputs has to be the name of an input of the component; here it replaces
   * the default '0,00'.
   */
  protected readonly savings: DialogConfig = {
    component: SavingsDemo,
    componentInputs: { value: '12,90' },
  };
  /**
   * Its first button opens the other dialog without closing this one, since open replaces what is
   * shown.
   */
  protected readonly invitation: DialogConfig = {
    image: 'purple-pin',
    title: 'Indique um estacionamento',
    description: 'Conhece um estacionamento que deveria estar aqui? Conte para a gente.',
    buttons: [{ label: 'Trocar de diálogo', onClick: () => this.open(this.savings) }, this.later],
  };

  protected open(config: DialogConfig): void {
    this.dialog.open(config);
  }
}
