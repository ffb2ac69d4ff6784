import { Injectable, inject } from '@angular/core';
import { sleep } from './core/time/sleep';
import { ToastController } from './ui/toast/toast-controller';

/** What Chromium and Firefox say, and Safari. */
const NOT_LOADED = /dynamically imported module|Importing a module script failed/;
const TOLD_FOR_MS = 4500;

/** A browser fetches the code of a page or sheet when it opens: without a network, a tap would do nothing at all. */
@Injectable({ providedIn: 'root' })
export class MissingCodeNotice {
  private readonly toasts = inject(ToastController);

  private isTold = false;

  listen(): void {
    addEventListener('unhandledrejection', (event) => {
      if (!(event.reason instanceof Error) || !NOT_LOADED.test(event.reason.message)) return;
      event.preventDefault();
      void this.tell();
    });
  }

  private async tell(): Promise<void> {
    if (this.isTold) return;
    this.isTold = true;
    await this.toasts.showWarningMessage('Não foi possível abrir. Verifique sua conexão e tente novamente.');
    await sleep(TOLD_FOR_MS);
    this.isTold = false;
  }
}
