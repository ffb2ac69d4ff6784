/*
 * Sets the app's two toast services side by side, with buttons that show a toast when tapped. Both
 * groups send the same long text as an error, which makes their layouts easy to compare.
 */
import { Component, inject } from '@angular/core';
import { ButtonComponent } from '../button/button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { DsToastService } from './ds-toast.service';
import { ToastController } from './toast-controller';

export const title = 'Toasts';

/**
 * Its sixteen words keep the toast up for 8000 ms. The code at its end is part of the text, so
 * `ToastService` doesn't add a second one.
 */
const LONG =
  'Não foi possível realizar esta operação. Tente novamente ou entre em contato com o suporte [A500]';

@Component({
  selector: 'app-toast-demo',
  imports: [ButtonComponent, KitStateComponent],
  template: `
    <app-kit-state label="ToastController">
      <app-button (click)="toasts.showSuccessMessage('Código enviado')">Sucesso</app-button>
      <app-button (click)="toasts.showWarningMessage('Cupom já utilizado')">Aviso</app-button>
      <app-button (click)="toasts.showErrorMessage(long)">Erro</app-button>
    </app-kit-state>
    <app-kit-state label="DsToastService">
      <app-button (click)="dsToasts.showSuccessToast('Cupom adicionado com sucesso.')">Sucesso</app-button>
      <app-button (click)="dsToasts.showWarningToast('Sua placa está incompleta', { action })">
        Aviso com ação
      </app-button>
      <app-button (click)="dsToasts.showErrorToast(long)">Erro</app-button>
    </app-kit-state>
  `,
})
export default class ToastDemo {
  protected readonly toasts = inject(ToastController);
  protected readonly dsToasts = inject(DsToastService);
  protected readonly long = LONG;
  /**
   * The arrow function looks up `toasts` when the toast's button is tapped. The promise it returns
   * is ignored by `DsToastService`, so the first toast closes without waiting for the second.
   */
  protected readonly action = { onClick: () => this.toasts.showSuccessMessage('Ação') };
}
