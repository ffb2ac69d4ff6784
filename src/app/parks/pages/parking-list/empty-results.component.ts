/*
 * Tells the user that a search found nothing and suggests checking the spelling or searching by
 * address. It has no inputs or state, so its parent decides when to show it.
 */
import { Component } from '@angular/core';

/**
 * The picture shrinks on low screens: at 800px of height, 14vh gives 112px instead of 120px.
 */
@Component({
  selector: 'app-empty',
  template: `
    <img src="assets/illustrations/map-pin.svg" alt="" width="120" height="120" />
    <h2 class="display-sm-bold">Não conseguimos achar resultados para esta busca</h2>
    <p class="text-lg-regular">
      Verifique se o local está digitado corretamente ou tente buscar pelo endereço do local
    </p>
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-lg);
      align-items: center;
      padding: min(var(--spacing-4xl), 3.8vh) 0;
      text-align: center;
    }

    /* On a short phone the text stays clear of the floating button. */
    img {
      height: min(120px, 14vh);
    }
  `,
})
export class EmptyResultsComponent {}
