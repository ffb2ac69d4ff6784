/*
 * Shows the warning page with sample texts, a titled header and a footer with one button, over the
 * full height of its frame.
 */
import { Component } from '@angular/core';
import { DsPageFooter } from '../ds-page/ds-page-config';
import { WarningPageComponent } from './warning-page.component';

export const title = 'Página de aviso';
export const frame = 'screen';

@Component({
  selector: 'app-warning-page-demo',
  imports: [WarningPageComponent],
  template: `
    <app-warning
      [config]="{
        title: 'Cartão não cadastrado',
        description: 'Para iniciar uma estadia offline, é preciso de um cartão de crédito cadastrado',
      }"
      [header]="{ appBar: 'header-section', title: 'Estadia offline', hasIcon: true }"
      [footer]="footer"
    />
  `,
  styles: `
    :host {
      display: block;
      height: 100%;
    }
  `,
})
export default class WarningPageDemo {
  /**
   * The button has a label and no handler, so the demo itself gives a tap nothing to do.
   */
  readonly footer: DsPageFooter = { buttons: [{ label: 'Cadastrar cartão' }] };
}
