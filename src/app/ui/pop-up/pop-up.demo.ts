/*
 * Shows a pop-up opened the way pages open one. A click on the demo's button creates
 * `DemoPopUpComponent` in the shared view container, and the button on the card closes it through
 * the `popUp` template reference.
 */
import { Component } from '@angular/core';
import { ButtonComponent } from '../button/button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { OverlayDemoComponent } from '../overlay/overlay-demo.component';
import { PopUpComponent } from './pop-up.component';

export const title = 'Pop-up';

/**
 * No `dismiss` is given, so closing ends the frame. `app-pop-up` has to stay the outermost
 * element, because its parent is what gets removed from the container.
 */
@Component({
  selector: 'app-demo-pop-up',
  imports: [ButtonComponent, PopUpComponent],
  template: `
    <app-pop-up #popUp>
      <div>
        <h2 class="display-sm-bold">Permitir alarmes</h2>
        <p class="text-lg-regular">Avisamos você antes que a sua estadia fique mais cara.</p>
        <app-button (click)="popUp.closePopup()">Agora não</app-button>
      </div>
    </app-pop-up>
  `,
  styles: `
    div {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-xl);
      padding: var(--spacing-3xl);
      text-align: center;
    }
  `,
})
class DemoPopUpComponent {}

@Component({
  selector: 'app-pop-up-demo',
  imports: [KitStateComponent, OverlayDemoComponent],
  template: `
    <app-kit-state label="app-pop-up">
      <app-overlay-demo [component]="popUp">Abrir</app-overlay-demo>
    </app-kit-state>
  `,
})
export default class PopUpDemo {
  /**
   * A template reaches only its component's members, so the class is passed on through a field.
   */
  protected readonly popUp = DemoPopUpComponent;
}
