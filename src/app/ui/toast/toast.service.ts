import { Injectable, inject } from '@angular/core';
import { ToastController as IonicToastController } from '@ionic/angular/toast-controller';
import { consumeLastApiErrorStatus } from '../../core/http/last-api-error';
import { messageHtml } from '../overlay/message-html';
import { ToastController } from './toast-controller';
import { toastDurationInMs } from './toast-duration';
import { iconFile } from './toast-icons';

const FAILURE_CODE = /\[[AF]\d{3}\]/;

@Injectable({ providedIn: 'root' })
export class ToastService extends ToastController {
  private readonly toasts = inject(IonicToastController);

  override showSuccessMessage(message: string): Promise<void> {
    return this.show('toast-success', 'vantro/success.svg', message);
  }

  override showErrorMessage(message: string): Promise<void> {
    return this.show('toast-danger', 'vantro/exclamation.svg', this.withFailureCode(message));
  }

  override showWarningMessage(message: string): Promise<void> {
    return this.show('toast-warning', 'vantro/exclamation.svg', message);
  }

  override async dismissToast(): Promise<void> {
    await (await this.toasts.getTop())?.dismiss();
  }

  private withFailureCode(message: string): string {
    const failure = consumeLastApiErrorStatus();
    if (!failure || FAILURE_CODE.test(message)) return message;
    return `${message} [${failure.prefix}${failure.status}]`;
  }

  private async show(cssClass: string, icon: string, message: string): Promise<void> {
    const toast = await this.toasts.create({
      mode: 'ios',
      position: 'top',
      cssClass,
      icon: iconFile(icon),
      message: messageHtml(message),
      duration: toastDurationInMs(message),
      buttons: [
        { icon: iconFile('vantro/close.svg'), role: 'cancel', htmlAttributes: { 'aria-label': 'Fechar' } },
      ],
    });
    void toast.present();
  }
}
