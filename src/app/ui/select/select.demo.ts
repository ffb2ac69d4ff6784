/*
 * Shows the select and the dropdown of the kit side by side with what they report. Two of the
 * selects share one form control, whose value is printed between them; the others run without a
 * form, one with an error and one disabled. The dropdown reports through its output into a signal.
 */
import { Component, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { DropdownComponent } from '../dropdown/dropdown.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { SelectControlComponent } from './select-control.component';

export const title = 'Seleção e lista suspensa';

@Component({
  selector: 'app-select-demo',
  imports: [KitStateComponent, SelectControlComponent, DropdownComponent, ReactiveFormsModule],
  template: `
    <app-kit-state label="app-select">
      <app-select label="Selecione um assunto" [list]="subjects" [formControl]="subject" />
      <output>{{ subject.value }}</output>
      <app-select label="Selecione um assunto" errorMessage="selecione um assunto!" [list]="subjects" />
      <app-select selectedText="Pagamento com Pix" [list]="subjects" [formControl]="subject" />
      <app-select label="Selecione um assunto" disabled [list]="subjects" />
    </app-kit-state>
    <app-kit-state label="app-dropdown">
      <app-dropdown
        placeHolder="Escolha um horário"
        [items]="hours"
        [customPlaceHolderStyle]="{ textStyle: 'body-1-regular', textColor: 'var(--main-secondary-60)' }"
        [customItemsStyle]="{ textStyle: 'body-1-semibold', textColor: 'var(--main-secondary)' }"
        (selectedValue)="hour.set($event)"
      />
      <p class="text-md-regular">
        O que vem abaixo fica por baixo da lista: <output>{{ hour() }}</output>
      </p>
    </app-kit-state>
  `,
})
export default class SelectDemo {
  readonly subject = new FormControl('');
  /**
   * The value is the label in lower case, so the printed value can be told from the shown text:
   * "Pagamento" gives "pagamento".
   */
  readonly subjects = ['Pagamento', 'Check-in e check-out', 'Outro assunto'].map((label) => ({
    label,
    value: label.toLowerCase(),
  }));
  /**
   * Each start hour makes a slot of two hours: 8 gives "Das 8h às 10h" with the value 8.
   */
  readonly hours = [8, 10, 14, 16].map((hour) => ({ label: `Das ${hour}h às ${hour + 2}h`, value: hour }));
  /**
   * Stays undefined until a slot is picked.
   */
  readonly hour = signal<unknown>(undefined);
}
