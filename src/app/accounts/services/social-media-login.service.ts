/*
 * Opens NotBuiltYetPage in a modal, titled for the chosen provider; no account is signed in or
 * created here.
 */
import { Injectable, inject } from '@angular/core';
import { ModalController } from '../../ui/modal/modal-controller';
import { SocialProvider } from '../records/create-account-data';

/**
 * The Record type makes the compiler ask for a title as soon as SocialProvider gains a member.
 */
const PAGE_NAMES: Readonly<Record<SocialProvider, string>> = {
  APPLE: 'Entrar com a Apple',
  GOOGLE: 'Entrar com o Google',
};

/** Signing in with an account of another service. */
@Injectable({ providedIn: 'root' })
export class SocialMediaLoginService {
  private readonly modals = inject(ModalController);

  async loginOrSignUpWithSocialMedia(provider: SocialProvider): Promise<void> {
    // Loaded at the first call; a failed load rejects the returned promise.
    const { NotBuiltYetPage } = await import('../../ui/not-built-yet/not-built-yet.page');
    const modal = await this.modals.create({
      component: NotBuiltYetPage,
      componentProps: { pageName: PAGE_NAMES[provider], isOpenedInModal: true },
      handle: false,
    });
    await modal.present();
  }
}
