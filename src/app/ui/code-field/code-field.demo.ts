/*
 * Shows the code field disabled, in error and in its default state. The default one can be typed
 * in: its current value is printed beside each code completed so far. The clear button empties the
 * field but leaves the list of completed codes.
 */
import { Component, signal } from '@angular/core';
import { ButtonComponent } from '../button/button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { TextfieldCodeComponent } from './textfield-code.component';

export const title = 'Campo de código';

@Component({
  selector: 'app-code-field-demo',
  imports: [KitStateComponent, TextfieldCodeComponent, ButtonComponent],
  template: `
    <app-kit-state label="disabled"
      ><app-textfield-code state="disabled" [length]="6" value="123456"
    /></app-kit-state>
    <app-kit-state label="error"><app-textfield-code state="error" [length]="6" value="123" /></app-kit-state>
    <app-kit-state label="default">
      <app-textfield-code #code id="code" [length]="6" (completed)="keep($event)" />
      <output>{{ code.value() }} {{ completed().join(' ') }}</output>
      <app-button role="secondary" (click)="code.reset()">Limpar</app-button>
    </app-kit-state>
  `,
})
export default class CodeFieldDemo {
  readonly completed = signal<readonly string[]>([]);

  /**
   * Builds a new array, as a signal given the same one back would not notify its readers.
   */
  keep(code: string): void {
    this.completed.update((codes) => [...codes, code]);
  }
}
