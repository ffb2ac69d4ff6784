/*
 * Shows the success page twice in one scrolling frame: first with the default surface and button,
 * then with the light surface and a button of its own.
 */
import { Component } from '@angular/core';
import { SuccessPageDsComponent } from './success-page-ds.component';

export const title = 'Página de sucesso';
export const frame = 'screen';

/**
 * The first page's notice appears just when there is no connection as the demo opens.
 */
@Component({
  selector: 'app-success-page-ds-demo',
  imports: [SuccessPageDsComponent],
  template: `
    <app-success-page-ds
      title="Sua estadia foi iniciada com sucesso"
      description="Na hora de ir embora, não esqueça de encerrar sua estadia"
      noConnectivityMessage="Essa estadia será sincronizada quando houver acesso a internet."
    />
    <app-success-page-ds
      surface="light"
      title="Sua pendência foi regularizada com sucesso"
      [button]="{ label: 'Voltar' }"
    />
  `,
  styles: `
    :host {
      display: block;
      height: 100%;
      overflow: auto;
    }
  `,
})
export default class SuccessPageDsDemo {}
