/*
 * Shows the page frame with headers and footers that can be swapped while it is on screen. Links
 * in the page's content set one of two signals, which are bound to the frame's inputs, so each tap
 * redraws that part alone. Header and footer vary independently, which lets every pairing be
 * tried.
 */
import { Component, signal } from '@angular/core';
import { DsButtonConfig } from '../../button/ds-button-config';
import { ButtonComponent } from '../../button/button.component';
import { BottomNavigationTab } from '../bottom-navigation/bottom-navigation-tab';
import { DsPageFooter, DsPageHeader } from './ds-page-config';
import { DsPageComponent } from './ds-page.component';

export const title = 'Moldura de página';
export const frame = 'screen';

/**
 * None has an onClick, so tapping a tab changes nothing here.
 */
const TABS: BottomNavigationTab[] = [
  { name: 'Estacionar', icon: 'carro_coberto', isActive: true },
  { name: 'Meu veículo', icon: 'carro_escudo', isActive: false },
  { name: 'Ajuda', icon: 'duvidas', isActive: false },
];
/**
 * The second has no variant and shows the button's default look.
 */
const BUTTONS: DsButtonConfig[] = [{ label: 'Cancelar', variant: 'secondary' }, { label: 'Continuar' }];

@Component({
  selector: 'app-ds-page-demo',
  imports: [ButtonComponent, DsPageComponent],
  template: `
    <app-ds-page [header]="header()" [footer]="footer()">
      @for (choice of headers; track choice.name) {
        <app-button role="link" (click)="header.set(choice.header)">{{ choice.name }}</app-button>
      }
      @for (choice of footers; track choice.name) {
        <app-button role="link" (click)="footer.set(choice.footer)">{{ choice.name }}</app-button>
      }
      @for (line of lines; track $index) {
        <p class="text-lg-regular">Estacione, toque em iniciar e leia o QR Code da placa.</p>
      }
    </app-ds-page>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export default class DsPageDemo {
  /**
   * The name is both the link's text and its key in the loop, so it must be unique. The last entry
   * has no header: choosing it sets undefined, and the frame gets none.
   */
  readonly headers: { name: string; header?: DsPageHeader }[] = [
    { name: 'Título', header: { appBar: 'header-section', title: 'Meios de pagamento' } },
    {
      name: 'Título longo e descrição',
      header: {
        appBar: 'header-section',
        title: 'Qual estacionamento você gostaria de indicar?',
        description: 'Conte onde ele fica e entraremos em contato com os responsáveis.',
        hasIcon: true,
      },
    },
    { name: 'Sem cabeçalho' },
  ];
  readonly footers: { name: string; footer?: DsPageFooter }[] = [
    { name: 'Botões', footer: { buttons: BUTTONS } },
    { name: 'Abas', footer: { tabs: TABS } },
    {
      name: 'Botões e abas',
      footer: { buttons: BUTTONS, tabs: TABS, title: 'Deseja sair?', type: 'vertical' },
    },
    { name: 'Sem rodapé' },
  ];
  /**
   * Twelve empty slots: only their number counts, to make the content long. They are all
   * undefined, so the template tracks them by index.
   */
  readonly lines = Array.from({ length: 12 });
  /**
   * Starts with the long title and description, at index 1. Fields are set in the order they are
   * written, so the lists must stay above the signals.
   */
  readonly header = signal(this.headers[1]?.header);
  /**
   * Index 1 is the footer with tabs only.
   */
  readonly footer = signal(this.footers[1]?.footer);
}
