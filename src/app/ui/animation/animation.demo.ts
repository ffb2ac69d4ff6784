/*
 * Shows the animation component in four settings: celebration at 120 px and at full width, then
 * splash and closed-sign on the brand surface. None of them sets loop or label, so they all repeat
 * and stay hidden from screen readers.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';
import { AnimationComponent } from './animation.component';
import { celebrationAnimation } from './celebration-animation';

export const title = 'Animações';

@Component({
  selector: 'app-animation-demo',
  imports: [AnimationComponent, KitStateComponent],
  template: `
    <app-kit-state label="celebration, no brinde de 120 px">
      <app-animation [src]="celebration" style="width: 120px" />
    </app-kit-state>
    <app-kit-state label="celebration">
      <app-animation [src]="celebration" />
    </app-kit-state>
    <app-kit-state label="splash" surface="surface-brand">
      <app-animation src="assets/animations/splash.json" />
    </app-kit-state>
    <app-kit-state label="closed-sign" surface="surface-brand">
      <app-animation src="assets/animations/closed-sign.json" />
    </app-kit-state>
  `,
})
export default class AnimationDemo {
  /**
   * Templates reach only class members, hence this field for the imported constant.
   */
  readonly celebration = celebrationAnimation;
}
