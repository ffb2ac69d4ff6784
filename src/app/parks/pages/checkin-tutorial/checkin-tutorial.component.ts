/*
 * Shows two steps for starting a stay and, from its footer, sends the driver to the park or back
 * home. Someone without a current user is first invited to sign up, and the answer decides between
 * the form, the route and staying here. The park comes from the shared ParkingDetailsService and
 * is read once, so it must be set there before this page is created.
 */
import { Component, computed, inject } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import type { SignupAdAnswer } from '../../../pay-per-stay/components/show-signup-ad-modal/show-signup-ad-modal.component';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { IconShapeComponent, ShapeConfig, TextConfig } from '../../../ui/icon-shape/icon-shape.component';
import { ModalController } from '../../../ui/modal/modal-controller';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { ParkingDetailsService } from '../../services/parking-details.service';

interface TutorialStep {
  readonly position: TextConfig;
  readonly text: string;
}

const step = (number: string, text: string): TutorialStep => ({
  position: { text: number, color: 'magenta-500', fontSizeVariable: 'text-md-bold' },
  text,
});

/** How to start the stay, told before the driver leaves for the park. */
@Component({
  selector: 'app-checkin-tutorial',
  imports: [DsPageComponent, IconShapeComponent],
  templateUrl: './checkin-tutorial.component.html',
  styleUrl: './checkin-tutorial.component.scss',
})
export class CheckinTutorialComponent {
  private readonly details = inject(ParkingDetailsService);
  private readonly modals = inject(ModalController);
  private readonly navigation = inject(NavController);
  private readonly session = inject(SessionService);

  /**
   * A snapshot from construction: a park set in the service later does not reach this page.
   */
  private readonly parking = this.details.park;
  protected readonly hasZibPass = inject(ZibPassStateService).hasZibPass;

  protected readonly iconConfig: ShapeConfig = { size: '28', color: 'magenta-25', type: 'hex' };
  /**
   * Follows hasZibPass, so step 1 names the button the driver will meet: with the pass "Fazer
   * check-in", without it "Iniciar estadia com desconto".
   */
  protected readonly steps = computed(() => {
    const button = this.hasZibPass() ? 'Fazer check-in' : 'Iniciar estadia com desconto';
    return [
      step('1', `Ao chegar no estacionamento, toque no botão "${button}"`),
      step('2', 'Leia o QR Code da nossa placa presente próxima ao caixa.'),
    ];
  });
  protected readonly footer: DsPageFooter = {
    background: 'periwinkle-blue-900',
    type: 'vertical',
    buttons: [
      {
        label: 'Entendi, trace minha rota',
        variant: 'primary',
        size: 'medium',
        surface: 'brand',
        onClick: () => void this.goToPark(),
      },
      {
        label: 'Voltar',
        variant: 'text',
        size: 'medium',
        surface: 'brand',
        onClick: () => void this.goToHome(),
      },
    ],
  };

  private async goToPark(): Promise<void> {
    if (!this.session.currentUser()) {
      const answer = await this.inviteToSignUp();
      if (answer === 'signup') await this.navigation.navigateForward(RouteNames.auth.signUp.form);
      // Only 'goToPark' goes on to the route. 'signup' stops here after opening the form, and a
      // closed invitation stops with undefined, leaving the driver on the tutorial.
      if (answer !== 'goToPark') return;
    }
    // Without a park there is no route to open, and the driver is not sent home either.
    if (!this.parking) return;
    // The chooser of the other platforms goes home itself, once an app is picked.
    if (Capacitor.getPlatform() === 'android') await this.goToHome();
    await this.details.openRouteTo(this.parking);
  }

  /**
   * navigateRoot makes home the root of the stack, so going back from there does not return to the
   * tutorial.
   */
  private goToHome(): Promise<unknown> {
    return this.navigation.navigateRoot(RouteNames.home.main);
  }

  /** Nothing when the invitation is closed without an answer. */
  private async inviteToSignUp(): Promise<SignupAdAnswer['action'] | undefined> {
    // Loaded on demand, so the modal's code is fetched only when someone without an account gets
    // here. The import at the top is type-only and vanishes at build time, so it does not undo
    // this.
    const { ShowSignupAdModalComponent } =
      await import('../../../pay-per-stay/components/show-signup-ad-modal/show-signup-ad-modal.component');
    const invitation = await this.modals.create({ component: ShowSignupAdModalComponent });
    await invitation.present();
    // Waits until the driver has dealt with the modal. data can be undefined, hence the optional
    // access below.
    const { data } = await invitation.onDidDismiss<SignupAdAnswer>();
    return data?.action;
  }
}
