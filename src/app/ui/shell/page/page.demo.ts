/*
 * Shows the legacy page frame with headers and footers that a viewer can combine freely. The
 * header and the footer each have their own signal, and a tap on a link replaces one while the
 * other stays. With six headers and two footers, twelve combinations can be seen.
 */
import { Component, signal } from '@angular/core';
import { ButtonComponent } from '../../button/button.component';
import { PageFooterConfig, PageHeaderConfig } from './page-config';
import { PageComponent } from './page.component';

export const title = 'Moldura de página (kit antigo)';
export const frame = 'screen';

@Component({
  selector: 'app-page-demo',
  imports: [ButtonComponent, PageComponent],
  template: `
    <app-page [header]="header()" [footer]="footer()">
      @for (choice of headers; track choice.name) {
        <app-button role="link" (click)="header.set(choice.header)">{{ choice.name }}</app-button>
      }
      @for (choice of footers; track choice.name) {
        <app-button role="link" (click)="footer.set(choice.footer)">{{ choice.name }}</app-button>
      }
    </app-page>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export default class PageDemo {
  /**
   * The last entry leaves its header out on purpose: choosing it sets the signal to undefined and
   * shows the page without a bar. Names serve as tracking keys and must differ within the list.
   */
  readonly headers: { name: string; header?: PageHeaderConfig }[] = [
    {
      name: 'Com voltar',
      header: { appBar: 'app-bar-with-back-button', title: 'Assinatura zibPass', applyShadow: true },
    },
    {
      name: 'Com voltar, preto e título longo',
      header: {
        appBar: 'app-bar-with-back-button',
        title: 'Qual estacionamento você gostaria de indicar?',
        type: 'secondary',
      },
    },
    { name: 'Transparente', header: { appBar: 'app-bar-transparent', title: 'Seguros Veiculares' } },
    {
      name: 'Transparente com ícone',
      header: { appBar: 'app-bar-transparent', title: 'Seguros', icon: 'assets/icons/ds/carro_escudo.svg' },
    },
    { name: 'Sem botão', header: { appBar: 'app-bar-without-any-button', title: 'Estacionamentos' } },
    { name: 'Sem cabeçalho' },
  ];
  /**
   * These buttons have no callback, as they are here to be looked at. The second entry sets
   * undefined, for a page with no footer.
   */
  readonly footers: { name: string; footer?: PageFooterConfig }[] = [
    {
      name: 'Dois botões',
      footer: {
        boxShadow: true,
        buttons: [
          { label: 'Continuar', role: 'primary' },
          { label: 'Agora não', role: 'link' },
        ],
      },
    },
    { name: 'Sem rodapé' },
  ];
  /**
   * Starts with the first entry, so the lists must be declared above. The type includes undefined,
   * which the entry without a header needs.
   */
  readonly header = signal(this.headers[0]?.header);
  readonly footer = signal(this.footers[0]?.footer);
}
