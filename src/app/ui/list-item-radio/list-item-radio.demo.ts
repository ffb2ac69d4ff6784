/*
 * Shows the radio list in the kit: once with icons, tooltips and a disabled row, once with an
 * initial value and coloured labels, and then app-radio by itself in an Ionic group. The first
 * list writes its choice to chosen, which the caption of that state prints.
 */
import { Component, signal } from '@angular/core';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { KitStateComponent } from '../kit/kit-state.component';
import { RadioComponent } from '../radio/radio.component';
import { ListItemRadioComponent } from './list-item-radio.component';
import { RadioItem } from './radio-item';

/**
 * Read by the kit's list of parts, and by the part's own page as its heading.
 */
export const title = 'Escolha única';

/**
 * Two of the bare radios share the value "sim", which is also the group's, so both show as chosen,
 * the second one while disabled.
 */
@Component({
  selector: 'app-list-item-radio-demo',
  imports: [IonRadioGroup, KitStateComponent, ListItemRadioComponent, RadioComponent],
  template: `
    <app-kit-state [label]="'app-list-item-radio: ' + (chosen() || 'nada escolhido')">
      <app-list-item-radio [items]="items" (selectedChange)="chosen.set($event)" />
    </app-kit-state>
    <app-kit-state label="com valor inicial">
      <app-list-item-radio [items]="tickets" initialValue="1" />
    </app-kit-state>
    <app-kit-state label="app-radio">
      <ion-radio-group value="sim">
        <app-radio value="sim" label="Sim" />
        <app-radio value="nao" label="Não" />
        <app-radio value="talvez" label="Talvez" [disabled]="true" />
        <app-radio value="sim" label="Sim, para sempre" [disabled]="true" />
      </ion-radio-group>
    </app-kit-state>
  `,
  styles: `
    ion-radio-group {
      display: grid;
      gap: var(--spacing-xl);
    }
  `,
})
export default class ListItemRadioDemo {
  /**
   * Empty at the start and again after the choice is cleared; the caption says "nada escolhido" in
   * both cases.
   */
  readonly chosen = signal('');
  /**
   * Between them the rows use each optional field of a RadioItem.
   */
  readonly items: RadioItem[] = [
    { value: 'visa', label: 'Crédito final 1234', iconStart: 'visa' },
    { value: 'master', label: 'Crédito final 9876', iconStart: 'mastercard', isHighlighted: true },
    {
      value: 'fuel',
      label: 'Cartão combustível da empresa, final 5555',
      iconStart: 'cartao_de_credito',
      tooltip: 'Só para postos',
    },
    {
      value: 'old',
      label: 'Crédito final 0000, vencido',
      iconStart: 'amex',
      tooltip: 'Vencido',
      isDisabled: true,
    },
  ];
  /**
   * The labels are HTML: the span colours the one digit in which the numbers differ, 8 in 12845
   * and 3 in 12345. The initial value "1" picks the first of them.
   */
  readonly tickets: RadioItem[] = [
    { value: '1', label: 'Ticket 12<span style="color: var(--text-brand-secondary)">8</span>45' },
    { value: '2', label: 'Ticket 12<span style="color: var(--text-brand-secondary)">3</span>45' },
  ];
}
