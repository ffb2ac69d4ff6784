/*
 * Opens the blocking overlay from two buttons, one with a message and one with an empty text, and
 * takes it away again after three seconds.
 */
import { Component, inject } from '@angular/core';
import { ButtonComponent } from '../button/button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { LoadingController } from './loading-controller';

export const title = 'Espera';

@Component({
  selector: 'app-loading-demo',
  imports: [ButtonComponent, KitStateComponent],
  template: `
    <app-kit-state label="3 segundos">
      <app-button (click)="waitFor('Salvando cartão...')">Com mensagem</app-button>
      <app-button (click)="waitFor('')">Sem mensagem</app-button>
    </app-kit-state>
  `,
})
export default class LoadingDemo {
  private readonly loading = inject(LoadingController);

  protected async waitFor(message: string): Promise<void> {
    await this.loading.createLoading(message);
    // The three seconds start once createLoading has resolved, so the time the overlay needs to
    // appear is not taken from them.
    setTimeout(() => this.loading.destroyLoading(), 3000);
  }
}
