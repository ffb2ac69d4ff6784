/*
 * Shows the older text field in its states, one group for each. The city field runs through a form
 * control, whose value is printed beside it; the groups that show one cleaning option or the plate
 * write each valueChange straight into an output element through a template reference, so the
 * component keeps no state for them. That makes the difference between the shown and the reported
 * text visible.
 */
import { Component } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { KitStateComponent } from '../kit/kit-state.component';
import { CustomValidators } from '../validators/custom-validators';
import { InputV2Component } from './input-v2.component';

export const title = 'Campo de texto (kit antigo)';

/**
 * The amount starts as "123456" and its output fills without typing, because the field formats a
 * first amount shortly after its creation and reports it. The plate's pattern "xxx9*99" takes
 * three letters, a digit, a letter or digit, and two digits.
 */
@Component({
  selector: 'app-input-demo',
  imports: [KitStateComponent, InputV2Component, ReactiveFormsModule],
  template: `
    <app-kit-state label="de um formulário">
      <app-input-v2
        id="city"
        label="Cidade"
        [formControl]="city"
        [errorMessage]="city.touched ? city.errors?.['error'].message : ''"
      />
      <output>{{ city.value }}</output>
    </app-kit-state>
    <app-kit-state label="onlyText">
      <app-input-v2 id="onlyText" label="Nome" onlyText (valueChange)="name.textContent = $event" />
      <output #name></output>
    </app-kit-state>
    <app-kit-state label="maskCurrency">
      <app-input-v2
        id="maskCurrency"
        label="Valor"
        value="123456"
        inputMode="numeric"
        maskCurrency
        (valueChange)="amount.textContent = $event"
      />
      <output #amount></output>
    </app-kit-state>
    <app-kit-state label="isPasswordField">
      <app-input-v2
        id="password"
        label="Senha"
        type="password"
        isPasswordField
        (valueChange)="password.textContent = $event"
      />
      <output #password></output>
    </app-kit-state>
    <app-kit-state label="isPlate">
      <app-input-v2
        id="isPlate"
        label="Placa"
        mask="xxx9*99"
        isPlate
        (valueChange)="plate.textContent = $event"
      />
      <output #plate></output>
    </app-kit-state>
    @for (mask of masks; track mask) {
      <app-kit-state [label]="mask">
        <app-input-v2 type="tel" [id]="mask" [label]="mask" [mask]="mask" />
      </app-kit-state>
    }
    <app-kit-state label="placeholder, ícone, contador, carregando">
      <app-input-v2
        label="Endereço"
        placeholder="Busque um endereço"
        iconPath="assets/icons/ds/pesquisar.svg"
        iconPosition="end"
      />
      <app-input-v2 label="CEP" iconPath="assets/icons/ds/localizacao.svg" value="01310-100" loading />
      <app-input-v2 label="Mensagem" maxLength="200" counter clearInput value="Olá" />
      <app-input-v2 label="Cupom" role="secondary" />
      <app-input-v2 label="CPF" value="529.982.247-25" disabled />
      <app-input-v2 label="E-mail" value="ana@" errorMessage="E-mail inválido" />
      <app-input-v2 label="Busca" labelStyle="hidden" />
    </app-kit-state>
  `,
})
export default class InputDemo {
  /**
   * The template reads the message under the key "error" once the field is touched, so a validator
   * added here has to report under that key too.
   */
  readonly city = new FormControl('', CustomValidators.required);
  /**
   * Each pattern also serves as id, label and tracking key, so they must differ from one another.
   * Only the two with "::" get a date check: in "99/99::MM/yy" a month of 13 is cut back to "1"
   * with the message "Mês inválido." as soon as its second digit is typed.
   */
  readonly masks = ['99999-999', '(99) 9 9999-9999', '99/99::MM/yy', '99/99/9999::dd/MM/yyyy'];
}
