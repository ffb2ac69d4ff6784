/*
 * Counts taps, warns as the reset gets close and finally asks for confirmation before wiping the
 * app. The count lives in the service's instance, which has to be provided by whoever uses it, as
 * the service isn't registered at the root.
 */
import { DOCUMENT, Injectable, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { openAlert } from '../../alert/open-alert';
import { ToastController } from '../../toast/toast-controller';

const FIRST_WARNING = 3;
const TAPS_TO_RESET = 7;

/** The way out for who can't get on: enough taps on the app's version bring it back to how it was installed. */
@Injectable()
export class AppResetService {
  private readonly alerts = inject(AlertController);
  private readonly document = inject(DOCUMENT);
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly toasts = inject(ToastController);

  private taps = 0;

  async countTap(): Promise<void> {
    // Runs from 1 to 7 and starts over: after 7, 7 % 7 + 1 is 1. It is updated before the first
    // await, so quick taps all count.
    this.taps = (this.taps % TAPS_TO_RESET) + 1;
    const tapsLeft = TAPS_TO_RESET - this.taps;
    // From the third tap on, when 7 - 3 = 4 taps are left.
    const isWarningDue = this.taps >= FIRST_WARNING;
    // Takes away the previous warning first, so that the counts don't pile up.
    await this.toasts.dismissToast();
    if (tapsLeft === 0) await this.askToReset();
    else if (isWarningDue) {
      const taps = tapsLeft === 1 ? 'toque' : 'toques';
      await this.toasts.showWarningMessage(`Mais ${tapsLeft} ${taps} para o reset do app`);
    }
  }

  private async askToReset(): Promise<void> {
    await openAlert(this.alerts, {
      backdropDismiss: false,
      header: 'Deseja realizar o reset do app?',
      message:
        'Este procedimento restaurará o aplicativo para as configurações iniciais e pode ajudar a resolver problemas.',
      buttons: [{ text: 'OK', handler: () => void this.reset() }, { text: 'Cancelar' }],
    });
  }

  /** Whoever can't even be signed out needs the rest all the more. */
  private async reset(): Promise<void> {
    // A failed sign-out is swallowed, so that the storage is cleared regardless.
    await this.session.signOut().catch(() => undefined);
    await this.storage.clearAllCache();
    // Last, so the app starts again from the cleared storage.
    this.document.location.reload();
  }
}
