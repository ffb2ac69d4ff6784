/*
 * Shows the legacy checkbox on its own, with links and an error, disabled, and bound to a form
 * control. Two values are printed: what `onCheckedChange` last reported and what the form control
 * holds.
 */
import { Component, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { KitStateComponent } from '../kit/kit-state.component';
import { CheckboxComponent } from './checkbox.component';

export const title = 'Caixa de seleção (kit antigo)';

@Component({
  selector: 'app-checkbox-demo',
  imports: [KitStateComponent, CheckboxComponent, ReactiveFormsModule],
  template: `
    <app-kit-state label="primary, blue">
      <app-checkbox (onCheckedChange)="reported.set($event)">Receber novidades</app-checkbox>
      <app-checkbox checked rounded>Redonda</app-checkbox>
      <app-checkbox checked role="blue">IPVA 2027, cota única</app-checkbox>
      <app-checkbox role="blue">
        Licenciamento anual do veículo, com a taxa do Detran e o seguro obrigatório de anos anteriores
      </app-checkbox>
      <output>{{ reported() }}</output>
    </app-kit-state>
    <app-kit-state label="hasLinks, errorMessage">
      <app-checkbox hasLinks errorMessage="Aceite os termos para continuar">
        Li e aceito os <u>termos e condições</u>
      </app-checkbox>
    </app-kit-state>
    <app-kit-state label="disabled">
      <app-checkbox disabled>Indisponível</app-checkbox>
      <app-checkbox disabled checked role="blue">Indisponível</app-checkbox>
    </app-kit-state>
    <app-kit-state label="de um formulário">
      <app-checkbox [formControl]="accepted" (onCheckedChange)="reported.set($event)">Aceito</app-checkbox>
      <output>{{ accepted.value }}</output>
    </app-kit-state>
  `,
})
export default class CheckboxDemo {
  /**
   * The box bound to this control also listens to `onCheckedChange`, to show that the form takes
   * over: a tap on it changes `accepted.value` and leaves `reported` alone.
   */
  readonly accepted = new FormControl(false);
  /**
   * Undefined until the first box, 'Receber novidades', is tapped, so its output starts out blank
   * and not as 'false'.
   */
  readonly reported = signal<boolean | undefined>(undefined);
}
