/*
 * Asks the phone for background location and, where it isn't granted, sends the user to the
 * settings and waits for their return. A call to ask() goes through the system prompts, then
 * either reports success or opens the alert. Coming back to the app calls ask() again, and its
 * answer settles the promise that the first caller still awaits. The prompt count and the one
 * lifecycle listener outlive a call, since the service is a root one.
 */
import { Injectable, inject } from '@angular/core';
import { Capacitor, PermissionState } from '@capacitor/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { AppLifecycle } from '../../core/device/app-lifecycle';
import { BackgroundLocation } from '../../core/device/background-location';
import { openAlert } from '../../ui/alert/open-alert';
import { BackgroundLocationAnswer, GeolocationRepository } from '../repositories/geolocation.repository';

/** Phones stop asking at some point and go on saying that they would. */
const MOST_PROMPTS = 2;

const HOW_TO_ALLOW =
  Capacitor.getPlatform() === 'ios'
    ? 'Para permitir manualmente, selecione "<b>Sempre</b>" na permissão de Localização.'
    : 'Para permitir manualmente, selecione a Vantro na próxima tela e escolha a opção ' +
      '"<b>Permitir o tempo todo</b>" na permissão de Localização.';

/** Gets the permission to know the position while the app is closed; where the phone refuses, by its settings. */
@Injectable({ providedIn: 'root' })
export class BackgroundPermissionService {
  private readonly alerts = inject(AlertController);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly lifecycle = inject(AppLifecycle);
  private readonly location = inject(BackgroundLocation);

  private prompts = 0;
  private stopListening?: () => void;

  async ask(): Promise<BackgroundLocationAnswer> {
    try {
      const state = await this.stateOnceAsked();
      // The await keeps a rejection of explain() inside this try, so that an alert that can't open
      // ends as 'ERROR' and not as a rejected ask().
      if (state === 'denied' || state === 'prompt-with-rationale') return await this.explain();
      if (state !== 'granted') return 'FAILED';

      this.prompts = 0;
      this.stopListening?.();
      // Not awaited, and its failure is swallowed: the answer is the same whether or not the
      // geofence gets set up.
      this.geolocation.backgroundLocationGrantedSetupGeofence().catch(() => undefined);
      return 'SUCCESS';
    } catch {
      this.stopListening?.();
      return 'ERROR';
    }
  }

  private async stateOnceAsked(): Promise<PermissionState> {
    for (;;) {
      const state = await this.location.permission();
      if (state !== 'prompt') return state;
      this.prompts += 1;
      // On a phone that keeps answering 'prompt', rounds one and two ask, and the third counts 3 >
      // 2 and gives 'denied'. The count goes back to 0 at a grant, so until then a later ask()
      // leads straight to the explanation.
      if (this.prompts > MOST_PROMPTS) return 'denied';
      await this.location.askForPermission();
    }
  }

  /** Ends when the user declines, or with what they have set once they come back to the app. */
  private explain(): Promise<BackgroundLocationAnswer> {
    return new Promise((resolve, reject) => {
      const alert = openAlert(this.alerts, {
        backdropDismiss: false,
        header: 'Permissão necessária',
        message: HOW_TO_ALLOW,
        buttons: [
          {
            text: 'Cancelar autorização',
            role: 'cancel',
            handler: () => {
              this.stopListening?.();
              resolve('FAILED');
            },
          },
          { text: 'Abrir Configurações', handler: () => void this.openSettings() },
        ],
      });
      // The field holds one listener; without this call an earlier one would stay registered with
      // nothing left to end it.
      this.stopListening?.();
      this.stopListening = this.lifecycle.onActive(() => {
        this.stopListening?.();
        void alert.then((open) => open.dismiss());
        resolve(this.ask());
      });
      alert.catch(reject);
    });
  }

  private openSettings(): Promise<void> {
    return Capacitor.getPlatform() === 'ios'
      ? this.geolocation.openAppSettings()
      : this.geolocation.openLocationSettings();
  }
}
