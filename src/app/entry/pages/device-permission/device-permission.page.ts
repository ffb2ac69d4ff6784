/*
 * Offers two ways on after a sign-in on another phone: moving the account to this one, or signing
 * out. The text that names the bound phone is worked out once, at construction, from the
 * navigation state, while the footer follows the busy signal. Moving calls the repository first
 * and opens the redirect after it; signing out hands its target route to the session.
 */
import { Location } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { PostLoginRedirectService } from '../../../accounts/services/post-login-redirect.service';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { answerInTime } from '../../../core/time/answer-in-time';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { DeviceInfo } from '../../records/device-info';
import { DeviceRepository } from '../../repositories/device.repository';

/** Asks whoever signed in on a new phone whether it takes the place of the old one. */
@Component({
  selector: 'app-device-permission',
  imports: [DsPageComponent],
  templateUrl: './device-permission.page.html',
  styleUrls: ['../centred.scss', './device-permission.page.scss'],
})
export class DevicePermissionPage {
  private readonly devices = inject(DeviceRepository);
  private readonly redirect = inject(PostLoginRedirectService);
  private readonly session = inject(SessionService);

  private readonly isMoving = signal(false);

  /** Whoever opens the page tells it in the navigation's state. */
  protected readonly previousDevice = describe(
    (inject(Location).getState() as { previousDevice?: DeviceInfo } | null)?.previousDevice,
  );

  /**
   * Being computed, it yields a new footer object when `isMoving` changes, which is how the button
   * gets its loading flag.
   */
  protected readonly footer = computed<DsPageFooter>(() => ({
    type: 'vertical',
    hasShadow: false,
    buttons: [
      { label: 'Confirmar alteração', loading: this.isMoving(), onClick: () => void this.moveAccount() },
      { label: 'Não alterar e fazer logout', variant: 'text', onClick: () => void this.signOut() },
    ],
  }));

  /** When it fails, the next start asks again. */
  private async moveAccount(): Promise<void> {
    this.isMoving.set(true);
    // The result is dropped, so a failure that comes back as a value leads on to the redirect just
    // as a success does.
    await answerInTime(this.devices.changeRegisteredDevice(), undefined);
    await this.redirect.open();
    this.isMoving.set(false);
  }

  private async signOut(): Promise<void> {
    await this.session.signOut({ urlToRedirect: RouteNames.home.main });
  }
}

/**
 * An empty `name` falls back to `model`, and a manufacturer other than exactly 'Apple' counts as
 * Android: 'Acme' with model 'A1', name 'One' and version '17' gives "Acme: One (Android 17)".
 */
function describe(device: DeviceInfo | undefined): string | undefined {
  if (!device) return undefined;
  const { manufacturer, name, model, osVersion } = device;
  const system = manufacturer === 'Apple' ? 'iOS' : 'Android';
  return `${manufacturer}: ${name || model} (${system} ${osVersion})`;
}
