/*
 * Demonstrates the bottom sheet with a short and a long variant, both opened from buttons through
 * OverlayDemoComponent. One sheet component serves both, and its inputs decide the length and the
 * close icon.
 */
import { Component, input } from '@angular/core';
import { ButtonComponent } from '../button/button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { OverlayDemoComponent } from '../overlay/overlay-demo.component';
import { BottomSheetComponent } from './bottom-sheet.component';

export const title = 'Bottom sheet';

/**
 * The sheet that gets opened. Its footer can open a further sheet of the same kind on top, and its
 * second button closes it through the template reference to the bottom sheet.
 */
@Component({
  selector: 'app-demo-sheet',
  imports: [BottomSheetComponent, ButtonComponent, OverlayDemoComponent],
  template: `
    <app-vantro-bottom-sheet #sheet [closeable]="closeable()">
      <div class="body-bottom-sheet">
        <h2 class="display-sm-bold">Escolha o veículo</h2>
        @for (line of lines(); track $index) {
          <p class="text-lg-regular">Estacione, toque em iniciar e leia o QR Code da placa.</p>
        }
      </div>
      <footer>
        <app-overlay-demo [component]="sheetType">Abrir outra por cima</app-overlay-demo>
        <app-button role="secondary" (click)="sheet.closeBottomSheet()">Fechar</app-button>
      </footer>
    </app-vantro-bottom-sheet>
  `,
  styles: `
    p {
      margin-top: var(--spacing-xl);
    }
  `,
})
class DemoSheetComponent {
  readonly closeable = input(false);
  /**
   * Only the number of entries matters: each one repeats the same paragraph, so the default shows
   * it once.
   */
  readonly lines = input([1]);
  /**
   * The class refers to itself through this field, because a template can't name a class directly.
   */
  protected readonly sheetType = DemoSheetComponent;
}

@Component({
  selector: 'app-bottom-sheet-demo',
  imports: [KitStateComponent, OverlayDemoComponent],
  template: `
    <app-kit-state label="app-vantro-bottom-sheet">
      <app-overlay-demo [component]="sheet">Curta</app-overlay-demo>
      <app-overlay-demo [component]="sheet" [inputs]="{ closeable: true, lines }">
        Longa, com ícone de fechar
      </app-overlay-demo>
    </app-kit-state>
  `,
})
export default class BottomSheetDemo {
  protected readonly sheet = DemoSheetComponent;
  /**
   * Twenty undefined entries make twenty paragraphs, which is why the sheet's loop tracks by
   * $index and not by value.
   */
  protected readonly lines = Array.from({ length: 20 });
}
