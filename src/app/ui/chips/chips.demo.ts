/*
 * Shows a row of three chips for each variant: label alone, with an icon, and with an icon and a
 * close mark. No handler is bound, so a tap on the close mark removes nothing.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';
import { ChipsComponent, ChipsVariant } from './chips.component';

export const title = 'Chips';

@Component({
  selector: 'app-chips-demo',
  imports: [ChipsComponent, KitStateComponent],
  template: `
    @for (variant of variants; track variant) {
      <app-kit-state [label]="variant">
        <div>
          <app-chips label="Coberto" [variant]="variant" />
          <app-chips label="24 horas" iconStart="relogio" [variant]="variant" />
          <app-chips label="Aceita motos" iconStart="motocicleta" [closeable]="true" [variant]="variant" />
        </div>
      </app-kit-state>
    }
  `,
  styles: `
    div {
      display: flex;
      flex-wrap: wrap;
      gap: var(--spacing-md);
    }
  `,
})
export default class ChipsDemo {
  /**
   * Listed by hand: a variant added to ChipsVariant compiles without being shown here.
   */
  readonly variants: ChipsVariant[] = ['brand', 'white', 'magenta', 'periwinle', 'orange'];
}
