/*
 * Shows the checkbox in each pairing of size and state, once enabled and once disabled: 2 × 3 × 2
 * = 12 boxes. A last one has projected content after its label. The enabled boxes of the grid
 * write what they emit into one shared signal, which is printed at the end.
 */
import { Component, signal } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';
import { DsCheckboxComponent } from './ds-checkbox.component';

export const title = 'Caixa de seleção';

@Component({
  selector: 'app-ds-checkbox-demo',
  imports: [KitStateComponent, DsCheckboxComponent],
  template: `
    @for (size of sizes; track size) {
      <app-kit-state [label]="size">
        @for (state of states; track state) {
          <app-checkbox
            [label]="state"
            [state]="state"
            [size]="size"
            [labelSize]="size"
            (checkedChange)="reported.set($event)"
          />
          <app-checkbox [label]="state + ', disabled'" [state]="state" [size]="size" [disabled]="true" />
        }
      </app-kit-state>
    }
    <app-kit-state label="conteúdo">
      <app-checkbox label="Todos"><strong>R$ 120,00</strong></app-checkbox>
      <output>{{ reported() }}</output>
    </app-kit-state>
  `,
})
export default class DsCheckboxDemo {
  readonly sizes = ['small', 'medium'] as const;
  /**
   * Without `as const` these would be plain strings, which the checkbox's inputs don't accept.
   */
  readonly states = ['idle', 'selected', 'undefined'] as const;
  readonly reported = signal<boolean | undefined>(undefined);
}
