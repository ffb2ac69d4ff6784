import { Injectable, inject } from '@angular/core';
import { ToastController as IonicToastController } from '@ionic/angular/toast-controller';
import { messageHtml } from '../overlay/message-html';
import { toastDurationInMs } from './toast-duration';
import { iconFile } from './toast-icons';

export type DsToastKind = 'success' | 'warning' | 'error';

export interface DsToastOptions {
  /** Replaces the icon of the toast's kind. */
  readonly leftIcon?: string;
  /** Adds a button with an arrow; a tap on it also closes the toast. */
  readonly action?: { readonly onClick: () => void };
}

const ICONS: Record<DsToastKind, string> = {
  success: 'vantro/success.svg',
  warning: 'vantro/exclamation.svg',
  error: 'vantro/error.svg',
};

/** The design system's toasts: they never carry the code of a failed call. */
@Injectable({ providedIn: 'root' })
export class DsToastService {
  private readonly toasts = inject(IonicToastController);

  showSuccessToast(message: string, options?: DsToastOptions): Promise<void> {
    return this.show('success', message, options);
  }

  showWarningToast(message: string, options?: DsToastOptions): Promise<void> {
    return this.show('warning', message, options);
  }

  showErrorToast(message: string, options?: DsToastOptions): Promise<void> {
    return this.show('error', message, options);
  }

  private async show(kind: DsToastKind, message: string, options: DsToastOptions = {}): Promise<void> {
    const { action, leftIcon = ICONS[kind] } = options;
    const toast = await this.toasts.create({
      position: 'top',
      cssClass: ['ds-toast', `ds-toast-${kind}`],
      icon: iconFile(leftIcon),
      message: messageHtml(message),
      duration: toastDurationInMs(message),
      buttons: action && [
        {
          icon: iconFile('vantro/arrow-left.svg'),
          handler: () => {
            action.onClick(); // whatever it returns, the toast closes
          },
          htmlAttributes: { 'aria-label': 'Continuar' },
        },
      ],
    });
    await toast.present();
  }
}
