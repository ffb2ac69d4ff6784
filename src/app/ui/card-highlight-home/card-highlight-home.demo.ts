/*
 * Shows the home page card in its variants, first enabled and then disabled. The template needs no
 * data from the class, which is why the class is empty.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';
import { CardHighlightHomeComponent } from './card-highlight-home.component';

export const title = 'Cartão de destaque da página inicial';

/**
 * Each pass of the loop draws four cards: a brand and a light one with a tag, a light one without
 * it, and a light one without tag or arrow. The same `isDisabled` goes to the four of them, so the
 * two groups can be compared card by card. In the grid, `minmax(0, 1fr)` keeps both columns
 * equally wide even if a long title would push one wider.
 */
@Component({
  selector: 'app-card-highlight-home-demo',
  imports: [CardHighlightHomeComponent, KitStateComponent],
  template: `
    @for (isDisabled of [false, true]; track isDisabled) {
      <app-kit-state [label]="isDisabled ? 'desabilitado' : 'normal'">
        <div class="row">
          <app-card-highligth-home
            variant="brand"
            title="Buscar estacionamentos"
            icon="pesquisar"
            nameTagButton="Até 30% off"
            iconStrokeWidth="2"
            [isDisabled]="isDisabled"
          />
          <app-card-highligth-home
            variant="light"
            title="Pagar ticket"
            icon="ticket_avulso"
            nameTagButton="Novo"
            [isDisabled]="isDisabled"
          />
        </div>
        <div class="row">
          <app-card-highligth-home
            variant="light"
            title="Débitos veiculares"
            icon="carro_pare"
            [showTagButton]="false"
            [isDisabled]="isDisabled"
          />
          <app-card-highligth-home
            variant="light"
            title="Seguro veicular"
            icon="carro_escudo"
            iconStrokeWidth="2"
            [showTagButton]="false"
            [showActionIcon]="false"
            [isDisabled]="isDisabled"
          />
        </div>
      </app-kit-state>
    }
  `,
  styles: `
    .row {
      display: grid;
      grid-template-columns: repeat(2, minmax(0, 1fr));
      gap: var(--spacing-lg);
    }
  `,
})
export default class CardHighlightHomeDemo {}
