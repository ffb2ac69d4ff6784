/*
 * Renders sample cards in three labelled groups: with an icon, with smaller titles and projected
 * content, and disabled. Inputs that a sample leaves out keep the component's defaults, so only
 * the card that turns its right icon off goes without one.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';
import { SelectableCardComponent } from './selectable-card.component';

export const title = 'Cartão selecionável';

/**
 * The boolean inputs need brackets: they have no transform, so a bare attribute would pass an
 * empty string instead of true.
 */
@Component({
  selector: 'app-selectable-card-demo',
  imports: [KitStateComponent, SelectableCardComponent],
  template: `
    <app-kit-state label="com ícone">
      <app-selectable-card title="Receber por e-mail" iconPath="assets/icons/ds/email.svg" />
      <app-selectable-card
        title="Receber por SMS"
        subtitle="Enviaremos para o número que termina em 4321, cadastrado na sua conta"
        iconPath="assets/icons/ds/celular.svg"
      />
    </app-kit-state>
    <app-kit-state label="títulos menores, sombra, conteúdo da página">
      <app-selectable-card
        title="Chamado #1234"
        fontSizeTitle="small"
        subtitle="Em andamento"
        [hasBoxShadow]="true"
      >
        <span class="body-3-regular">12/03</span>
      </app-selectable-card>
      <app-selectable-card title="Cobrança em dobro" fontSizeTitle="extraSmall" [hasRightIcon]="false" />
    </app-kit-state>
    <app-kit-state label="desativado">
      <app-selectable-card title="Receber por SMS" iconPath="assets/icons/ds/celular.svg" [disabled]="true" />
    </app-kit-state>
  `,
})
export default class SelectableCardDemo {}
