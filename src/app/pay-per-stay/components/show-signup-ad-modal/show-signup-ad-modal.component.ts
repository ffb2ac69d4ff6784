import { Component, ElementRef, afterNextRender, inject } from '@angular/core';
import { ButtonComponent } from '../../../ui/button/button.component';
import { ModalController } from '../../../ui/modal/modal-controller';

/** What the modal closes with. */
export interface SignupAdAnswer {
  readonly action: 'signup' | 'goToPark';
}

/** Invites who isn't signed in to sign up for the discount before they drive to a park. */
@Component({
  selector: 'app-show-signup-ad',
  imports: [ButtonComponent],
  template: `
    <section>
      <img src="assets/icons/gift.svg" alt="" width="64" height="64" />
      <p class="body-4-regular">
        Quer ganhar <strong class="body-4-bold">até 30% de desconto ao pagar o valor</strong> dos
        estacionamentos pelo app da Vantro?
      </p>
      <p class="body-1-regular">
        Para isso será necessário que você faça agora o seu breve cadastro, é rapidinho, vamos lá?
      </p>
      <app-button role="primary" (click)="answer('signup')">Fazer meu cadastro</app-button>
      <app-button role="link" linkNoMargin (click)="answer('goToPark')">
        Traçar rota no meu navegador
      </app-button>
    </section>
  `,
  styleUrl: './show-signup-ad-modal.component.scss',
})
export class ShowSignupAdModalComponent {
  private readonly modals = inject(ModalController);

  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender(() => {
      // It draws a ground of its own, through which the page shows.
      const modal = element.closest('ion-modal');
      modal?.style.setProperty('--background', 'transparent');
      modal?.style.setProperty('--backdrop-opacity', '0');
    });
  }

  protected answer(action: SignupAdAnswer['action']): void {
    void this.modals.dismiss({ action } satisfies SignupAdAnswer);
  }
}
