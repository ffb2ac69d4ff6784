import { Component, input } from '@angular/core';

/** A block at the bottom of a legacy page for the page's own controls. */
@Component({
  selector: 'app-action-container',
  template: '<ng-content />',
  styles: `
    :host {
      display: flex;
      flex: none;
      flex-direction: column;
      padding: 28px 24px calc(28px + var(--ion-safe-area-bottom, 0px));
      margin-top: auto;
      text-align: center;
    }
  `,
  host: {
    '[style.background]': '"var(" + varBackgroundColor() + ")"',
    '[style.filter]': 'filter()',
    '[style.gap.px]': 'gap()',
  },
})
export class ActionContainerComponent {
  /** A legacy colour token with its leading dashes. */
  readonly varBackgroundColor = input('--neutral-primary-10');
  /** Between the controls, in px. */
  readonly gap = input(16);
  readonly filter = input('drop-shadow(0px -10px 10px rgba(0, 0, 0, 0.05))');
}
