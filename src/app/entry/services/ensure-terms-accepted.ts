import { Injectable, inject } from '@angular/core';
import { ModalController } from '../../ui/modal/modal-controller';
import { appInjector } from '../../core/injector/app-injector';
import { answerInTime } from '../../core/time/answer-in-time';
import { TermsRepository } from '../repositories/terms.repository';

@Injectable({ providedIn: 'root' })
class TermsGate {
  private readonly modals = inject(ModalController);
  private readonly terms = inject(TermsRepository);
  private passing?: Promise<boolean>;

  pass(): Promise<boolean> {
    this.passing ??= this.askWhereNeeded().finally(() => (this.passing = undefined));
    return this.passing;
  }

  private async askWhereNeeded(): Promise<boolean> {
    if (!(await answerInTime(this.terms.isThereTermsToAccept(), false))) return true;
    try {
      const { TermsPage } = await import('../pages/terms/terms.page');
      const modal = await this.modals.create({
        component: TermsPage,
        componentProps: { isThereTermsToAccept: true },
        backdropDismiss: false,
        keyboardClose: false,
        htmlAttributes: { 'aria-label': 'Termos de Uso' },
      });
      await modal.present();
      return (await modal.onDidDismiss<{ accepted: boolean }>()).data?.accepted === true;
    } catch {
      return true; // the network went before the page came; the next start asks again
    }
  }
}

/**
 * Shows new terms to the user, if there are any, and tells whether they accept them. Who calls while they are being
 * asked gets the same answer. Whoever refuses is to be signed out by the caller.
 */
export function ensureTermsAccepted(): Promise<boolean> {
  return appInjector.get(TermsGate).pass();
}
