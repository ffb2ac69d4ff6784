/*
 * Shows a fixed celebratory message in Portuguese around one changing amount. The parent passes
 * the amount through the signal input, the template reads it by calling value(), and the pipe
 * turns the cents into text in Brazilian reais. If the parent passes nothing, the default of 0 is
 * what gets formatted.
 */
import { Component, input } from '@angular/core';
import { AnimationComponent } from '../../../ui/animation/animation.component';
import { celebrationAnimation } from '../../../ui/animation/celebration-animation';
import { ParseCentsToBrazilianRealPipe } from '../../../ui/pipes/parse-cents-to-brazilian-real.pipe';

/** What the app saved the user so far: the content of a dialog, which brings the close icon. */
@Component({
  selector: 'app-economy-banner',
  imports: [AnimationComponent, ParseCentsToBrazilianRealPipe],
  template: `
    <app-animation [src]="celebration" />
    <h2 class="display-sm-bold">Temos uma ótima notícia!</h2>
    <p class="text-lg-regular">Com a Vantro, você já economizou</p>
    <p class="amount display-xl-bold">{{ value() | parseCentsToBrazilianReal }}</p>
    <p class="text-lg-regular">em estadias de estacionamento</p>
  `,
  styles: `
    :host {
      display: block;
      text-align: center;
    }

    app-animation {
      width: 160px;
      margin: 0 auto var(--spacing-md);
    }

    h2,
    p {
      margin: 0;
    }

    h2 {
      margin-bottom: var(--spacing-md);
    }

    .amount {
      color: var(--text-brand);
      margin: var(--spacing-xs) 0;
    }
  `,
})
export class EconomyBannerComponent {
  /** In cents. */
  readonly value = input(0);

  /**
   * Protected rather than private, because the template binds it to the animation's src and
   * templates can't reach private members.
   */
  protected readonly celebration = celebrationAnimation;
}
