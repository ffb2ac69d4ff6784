/*
 * Shows the bottom sheet in four ways: short, long, with canDismiss off and without its header.
 * The first component is the sheet with its content; the second hands that class to
 * app-overlay-demo, along with the inputs that differ from the defaults.
 */
import { Component, input } from '@angular/core';
import { ButtonComponent } from '../button/button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { OverlayDemoComponent } from '../overlay/overlay-demo.component';
import { VantroModalComponent } from './vantro-modal.component';

export const title = 'Modal';

/**
 * The footer's button calls closeModal, which doesn't look at canDismiss. That input only governs
 * taps on the backdrop, so the button closes the sheet in the variant with canDismiss false too.
 */
@Component({
  selector: 'app-demo-modal',
  imports: [ButtonComponent, VantroModalComponent],
  template: `
    <app-vantro-modal #modal [canDismiss]="canDismiss()" [hasHeader]="hasHeader()">
      <div class="body-modal">
        <h2 class="heading-4-bold">Como funciona</h2>
        @for (line of lines(); track $index) {
          <p class="body-2-regular">Estacione, toque em iniciar e leia o QR Code da placa.</p>
        }
      </div>
      <footer>
        <app-button (click)="modal.closeModal()">Entendi</app-button>
      </footer>
    </app-vantro-modal>
  `,
  styles: `
    p {
      margin-top: var(--spacing-xl);
    }
  `,
})
class DemoModalComponent {
  readonly canDismiss = input(true);
  readonly hasHeader = input(true);
  /**
   * Only the length matters: the template repeats the same paragraph for each entry. The entries
   * are all undefined, which is why it tracks them by index.
   */
  readonly lines = input(Array.from({ length: 3 }));
}

@Component({
  selector: 'app-modal-demo',
  imports: [KitStateComponent, OverlayDemoComponent],
  template: `
    <app-kit-state label="app-vantro-modal">
      <app-overlay-demo [component]="modal">Curto</app-overlay-demo>
      <app-overlay-demo [component]="modal" [inputs]="{ lines }">Longo</app-overlay-demo>
      <app-overlay-demo [component]="modal" [inputs]="{ canDismiss: false }"
        >canDismiss false</app-overlay-demo
      >
      <app-overlay-demo [component]="modal" [inputs]="{ hasHeader: false }">hasHeader false</app-overlay-demo>
    </app-kit-state>
  `,
})
export default class VantroModalDemo {
  protected readonly modal = DemoModalComponent;
  /**
   * Twenty paragraphs in place of the default three. The template passes them on as { lines }, so
   * this field must keep the name of the input.
   */
  protected readonly lines = Array.from({ length: 20 });
}
