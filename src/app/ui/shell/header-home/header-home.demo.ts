/*
 * Lets a viewer switch a page's header between its variants by tapping links. Each link puts its
 * header config into one signal, which the page frame reads, so the frame is updated in place
 * rather than built anew. The footer stays the same throughout.
 */
import { Component, signal } from '@angular/core';
import { ButtonComponent } from '../../button/button.component';
import { DsPageFooter, DsPageHeader } from '../ds-page/ds-page-config';
import { DsPageComponent } from '../ds-page/ds-page.component';

export const title = 'Cabeçalho inicial e menu lateral';
export const frame = 'screen';

@Component({
  selector: 'app-header-home-demo',
  imports: [ButtonComponent, DsPageComponent],
  template: `
    <app-ds-page [header]="header()" [footer]="footer">
      @for (choice of headers; track choice.name) {
        <app-button role="link" (click)="header.set(choice.header)">{{ choice.name }}</app-button>
      }
    </app-ds-page>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export default class HeaderHomeDemo {
  /**
   * Names must be unique, as the template tracks the links by them. The cases cover a plate in
   * lower case without a hyphen, a name too long for its row, no vehicle, the search field, and a
   * header with no variant set.
   */
  readonly headers: { name: string; header: DsPageHeader }[] = [
    {
      name: 'Com veículo',
      header: {
        appBar: 'header-home',
        variant: 'modern',
        dataCarPlate: { carName: 'Chevrolet Onix', plate: 'abc1d23', hasZibPass: true },
      },
    },
    {
      name: 'Com veículo de nome longo, sem placa',
      header: {
        appBar: 'header-home',
        variant: 'modern',
        dataCarPlate: {
          carName: 'Volkswagen Nivus Highline 1.0 200 TSI Flex Automático',
          plate: '',
          hasZibPass: true,
        },
      },
    },
    { name: 'Sem veículo', header: { appBar: 'header-home', variant: 'modern' } },
    {
      name: 'Com busca',
      header: { appBar: 'header-home', variant: 'classic', placeholder: 'Para onde você vai?' },
    },
    { name: 'Só o logotipo', header: { appBar: 'header-home' } },
  ];
  readonly footer: DsPageFooter = {
    tabs: [
      { name: 'Estacionar', icon: 'carro_coberto', isActive: true },
      { name: 'Meu veículo', icon: 'carro_escudo', isActive: false },
      { name: 'Ajuda', icon: 'duvidas', isActive: false },
    ],
  };
  /**
   * Has to stay below the list: fields are initialised in order, and this one reads the first
   * entry.
   */
  readonly header = signal(this.headers[0]!.header);
}
