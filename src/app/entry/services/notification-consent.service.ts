/*
 * Finds out whether notifications are allowed and, where they aren't, gets the user's answer. The
 * state read first decides the way: a denied one leads to an alert that offers the settings, an
 * open one to the phone's own prompt. The alert and modal controllers are imported when first
 * needed and taken from the app's injector.
 */
import { Injectable, inject } from '@angular/core';
import type { AlertController } from '@ionic/angular/alert-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { MarketingPush } from '../../core/device/marketing-push';
import { NotificationPermission, NotificationPermissions } from '../../core/device/notification-permission';
import { PhoneSettings } from '../../core/device/phone-settings';
import { appInjector } from '../../core/injector/app-injector';
import { RouteNames } from '../../core/routes/route-names';
import { openAlert } from '../../ui/alert/open-alert';
import { NotificationPermissionResult } from '../repositories/device.repository';

type AlertOptions = Parameters<AlertController['create']>[0];

/**
 * A role of its own tells the yes apart from every other way of closing the alert.
 */
const GOES_TO_SETTINGS = 'settings';

/**
 * One denied part is enough here, while isGranted needs both. With receive "prompt" and display
 * "granted" neither holds, and canBeAsked does.
 */
const isDenied = ({ receive, display }: NotificationPermissions): boolean =>
  receive === 'denied' || display === 'denied';
const isGranted = ({ receive, display }: NotificationPermissions): boolean =>
  receive === 'granted' && display === 'granted';
const canBeAsked = ({ receive, display }: NotificationPermissions): boolean =>
  receive.startsWith('prompt') || display.startsWith('prompt');

/** Gets the user's leave for notifications. A phone asks once; after that only its settings help. */
@Injectable({ providedIn: 'root' })
export class NotificationConsentService {
  private readonly marketing = inject(MarketingPush);
  private readonly navigation = inject(NavController);
  private readonly permission = inject(NotificationPermission);
  private readonly settings = inject(PhoneSettings);

  /** Nothing when the phone can't tell. */
  isGiven(): Promise<boolean | undefined> {
    // A reading that fails becomes undefined, so callers can tell it from false, which covers both
    // denied and not yet asked.
    return this.permission.current().then(isGranted, () => undefined);
  }

  /**
   * Works on the state read at the start. If it was denied and the settings changed that,
   * canBeAsked still looks at the old state: with both parts denied before, the prompt is skipped
   * and the answer is granted.
   */
  async ask(): Promise<NotificationPermissionResult> {
    try {
      const before = await this.permission.current();
      if (isDenied(before) && !(await this.isAllowedInSettings())) {
        // Reached only when the state was denied from the start and the settings didn't help; a
        // refusal at the prompt below doesn't come here.
        this.marketing.allow(false);
        return 'denied';
      }
      if (canBeAsked(before) && (await this.permission.ask()) === 'denied') {
        await this.isAllowedInSettings(); // what the user changes there counts from the next start on
        return 'denied';
      }
      return 'granted';
    } catch {
      // A state that can't be read or an alert that can't be loaded ends here, so the caller gets
      // a refusal and no rejection.
      return 'denied';
    }
  }

  private async isAllowedInSettings(): Promise<boolean> {
    const answer = await this.show({
      header: 'Ops!',
      message:
        'Não conseguimos ativar suas notificações.<br>' +
        'Deseja ativar o envio de notificações manualmente agora?',
      buttons: [
        { text: 'Não', role: 'cancel' },
        { text: 'Sim', role: GOES_TO_SETTINGS },
      ],
    });
    // Closing the alert in some other way counts as a no.
    if (answer !== GOES_TO_SETTINGS) return false;

    // Not awaited, so that the next alert goes up without waiting for the settings.
    void this.settings.openNotifications();
    // Stays under the settings until the user is back.
    await this.show({
      header: 'Permissão de notificações',
      message: 'Caso tenha dificuldades em permitir as notificações,<br>entre em contato com nosso suporte!',
      buttons: [
        { text: 'Fechar', role: 'cancel' },
        { text: 'Pedir ajuda', handler: () => void this.openHelp() },
      ],
    });
    // Read anew, because the user may have changed it meanwhile. A state that is merely open again
    // counts as allowed too.
    return !isDenied(await this.permission.current());
  }

  /** Gives the role of the button that closed it. */
  private async show(options: AlertOptions): Promise<string | undefined> {
    const { AlertController } = await import('@ionic/angular/alert-controller');
    const alert = await openAlert(appInjector.get(AlertController), options);
    return (await alert.onDidDismiss()).role;
  }

  /**
   * Closes the topmost modal first, if there is one, as it would otherwise lie over the help page.
   */
  private async openHelp(): Promise<void> {
    const { ModalController } = await import('../../ui/modal/modal-controller');
    await (await appInjector.get(ModalController).getTop())?.dismiss();
    await this.navigation.navigateForward(RouteNames.help.helpRequest);
  }
}
