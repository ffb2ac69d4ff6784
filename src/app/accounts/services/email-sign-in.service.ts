/*
 * Runs a sign-in through gates in a fixed order: the address's format, the identity provider's
 * answer, an unfinished profile, the terms of use, a new phone, then the redirect. A gate that
 * isn't passed ends the run with a toast or another page. Once the provider has agreed, the user
 * is signed in, so a later stop must also settle what becomes of that session.
 */
import { Injectable, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../core/routes/route-names';
import { StorageRepository } from '../../core/storage/storage.repository';
import { answerInTime } from '../../core/time/answer-in-time';
import { DeviceUpdateCheck } from '../../entry/records/device-status';
import { DeviceRepository } from '../../entry/repositories/device.repository';
import { ensureTermsAccepted } from '../../entry/services/ensure-terms-accepted';
import { DsToastService } from '../../ui/toast/ds-toast.service';
import { AuthFailureType } from '../records/auth.failure';
import { EmailAddress } from '../records/email-address';
import { Password } from '../records/password';
import { AuthRepository } from '../repositories/auth.repository';
import { PostLoginRedirectService } from './post-login-redirect.service';

/**
 * From e-mail and password to the first page. The session isn't loaded here: it follows whoever the identity provider
 * says is signed in.
 */
@Injectable({ providedIn: 'root' })
export class EmailSignInService {
  private readonly auth = inject(AuthRepository);
  private readonly devices = inject(DeviceRepository);
  private readonly navigation = inject(NavController);
  private readonly redirect = inject(PostLoginRedirectService);
  private readonly storage = inject(StorageRepository);
  private readonly toasts = inject(DsToastService);

  async signIn(email: string, password: string): Promise<void> {
    const emailAddress = new EmailAddress(email);
    if (!emailAddress.isValid) return this.toasts.showErrorToast(emailAddress.getErrorMessage());

    const signedIn = await this.auth.signInWithEmailAndPassword({
      emailAddress,
      password: new Password(password),
    });
    if (signedIn.isLeft()) return this.toasts.showErrorToast(signedIn.extract().errorMessage);
    // Not awaited, and a failed write is swallowed: remembering the address mustn't delay or break
    // a sign-in that has succeeded.
    this.storage.setStorage('lastEmailUsedToSignIn', email).catch(() => undefined);

    // The fallback false lets the sign-in go on. On the way to the form the session stays open,
    // unlike after refused terms.
    if (await answerInTime(this.hasNoProfile(email), false)) {
      await this.navigation.navigateForward(RouteNames.auth.signUp.form);
      return;
    }
    if (!(await ensureTermsAccepted())) {
      await this.auth.signOut();
      return this.toasts.showErrorToast('Os termos de uso precisam ser aceitos para continuar');
    }
    // The fallback carries no previousDevice and counts as a known phone, so the run goes on to
    // the redirect.
    const { status: isNewPhone, previousDevice } = await answerInTime<DeviceUpdateCheck>(
      this.devices.shouldShowDeviceUpdatePage(),
      { status: false },
    );
    if (isNewPhone) {
      // The wanted page stays in storage on this path, because redirect.open, which reads and
      // deletes it, isn't called.
      await this.navigation.navigateRoot(RouteNames.permissions.device, { state: { previousDevice } });
    } else {
      await this.redirect.open();
    }
  }

  /** The account's sign-up stopped half-way: its form completes the profile. */
  private async hasNoProfile(email: string): Promise<boolean> {
    const phone = await this.auth.checkEmailExists(email);
    // Just userNotFound counts: a Left for another reason, such as a backend out of reach, gives
    // false and doesn't send the user to the sign-up form.
    return phone.isLeft() && phone.extract().type === AuthFailureType.userNotFound;
  }
}
