/*
 * Shows toasts with a close button through Ionic's controller, whose code is loaded on demand. The
 * three kinds differ in style class and icon and meet in `show`; an error first passes through
 * `withFailureCode`, which may add the last failed call's code. When the controller can't be
 * loaded, the calls end quietly without a toast.
 */
import { Injectable } from '@angular/core';
import type { ToastController as IonicToasts } from '@ionic/angular/toast-controller';
import { consumeLastApiErrorStatus } from '../../core/http/last-api-error';
import { appInjector } from '../../core/injector/app-injector';
import { messageHtml } from '../overlay/message-html';
import { ToastController } from './toast-controller';
import { toastDurationInMs } from './toast-duration';
import { iconFile } from './toast-icons';

/**
 * Matches anywhere in the message, and only with exactly three digits: "[A401]" does, "[A40]"
 * doesn't.
 */
const FAILURE_CODE = /\[[AF]\d{3}\]/;

@Injectable({ providedIn: 'root' })
export class ToastService extends ToastController {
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
    // Does nothing when either the controller or an open toast is missing.
    await (await (await this.toasts())?.getTop())?.dismiss();
  }

  /** Nothing when the network went before their code had arrived. */
  private toasts(): Promise<IonicToasts | undefined> {
    // The second callback covers a failed import alone; an error from `appInjector.get` still
    // reaches the caller.
    return import('@ionic/angular/toast-controller').then(
      ({ ToastController }) => appInjector.get(ToastController),
      () => undefined,
    );
  }

  private withFailureCode(message: string): string {
    // Consumed before the message is tested, so a status is used up even if the text already has a
    // code. Otherwise it would turn up on a later, unrelated error.
    const failure = consumeLastApiErrorStatus();
    if (!failure || FAILURE_CODE.test(message)) return message;
    return `${message} [${failure.prefix}${failure.status}]`;
  }

  private async show(cssClass: string, icon: string, message: string): Promise<void> {
    const toasts = await this.toasts();
    const toast = await toasts?.create({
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
    // Not awaited: the caller's promise settles once the toast is created, without waiting for it
    // to appear.
    void toast?.present();
  }
}
