/*
 * Shows the text field in its variants: typing behaviours, masks, a plate that combines both,
 * states, and a box with a button inside. The behaviour and mask samples print `value()` next to
 * the field, so that what is stored can be compared with what the box shows while typing.
 */
import { Component } from '@angular/core';
import { DsButtonComponent } from '../button/ds-button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { cardNumberMask, cpfMask, dateMMYYMask, phoneMask, plateMask, ticketCorvane } from './input-masks';
import { TextFieldComponent } from './text-field.component';

export const title = 'Campo de texto';

@Component({
  selector: 'app-text-field-demo',
  imports: [KitStateComponent, TextFieldComponent, DsButtonComponent],
  template: `
    @for (behavior of behaviors; track behavior) {
      <app-kit-state [label]="'behavior: ' + behavior">
        <app-text-field #field [id]="behavior" [title]="behavior" [behavior]="behavior" />
        <output>{{ field.value() }}</output>
      </app-kit-state>
    }
    @for (mask of masks; track mask.name) {
      <app-kit-state [label]="mask.name">
        <app-text-field
          #field
          inputMode="numeric"
          [id]="mask.name"
          [title]="mask.name"
          [placeholder]="mask.hint"
          [mask]="mask.mask"
        />
        <output>{{ field.value() }}</output>
      </app-kit-state>
    }
    <app-kit-state label="plateMask">
      <app-text-field #plate id="plateMask" title="plateMask" behavior="plate" [mask]="plateMask" />
      <output>{{ plate.value() }}</output>
    </app-kit-state>
    @for (state of states; track state) {
      <app-kit-state [label]="'state: ' + state">
        <app-text-field
          title="E-mail"
          value="ana@vantro.com.br"
          leftIcon="email"
          rightIcon="visivel"
          helperIcon="duvidas"
          helperText="Enviaremos o código para este endereço"
          [state]="state"
        />
      </app-kit-state>
    }
    <app-kit-state label="hasContent">
      <app-text-field placeholder="Digite seu cupom" leftIcon="cupom" [hasContent]="true">
        <app-ds-button label="Aplicar" size="small" class="apply" />
      </app-text-field>
    </app-kit-state>
  `,
  styles: `
    .apply {
      width: auto;
    }
  `,
})
export default class TextFieldDemo {
  /**
   * `as const` keeps the literal types; widened to `string`, the entries would no longer fit the
   * `behavior` input. Each entry also serves as the field's `id`, so it must stay unique on the
   * page.
   */
  readonly behaviors = ['default', 'plate', 'name', 'currency'] as const;
  /**
   * Written out by hand: a state added to `TextFieldState` appears here only once it is listed.
   */
  readonly states = ['default', 'error', 'warning', 'success', 'disabled'] as const;
  /**
   * Templates reach class members, not imports, hence this field. The sample stands apart from
   * `masks` because it also needs `behavior="plate"`, which takes the hyphens out of the printed
   * value.
   */
  readonly plateMask = plateMask;
  /**
   * All of these share one template block with `inputMode="numeric"`, so a mask that takes letters
   * doesn't belong in the list. `name` is label, title, `id` and tracking key at once and must be
   * unique; `hint` is just the placeholder and has no effect on what the mask accepts.
   */
  readonly masks = [
    { name: 'phoneMask', mask: phoneMask, hint: '(99) 99999-9999' },
    { name: 'cpfMask', mask: cpfMask, hint: '999.999.999-99' },
    { name: 'ticketCorvane', mask: ticketCorvane, hint: '9999999999-99' },
    { name: 'cardNumberMask', mask: cardNumberMask, hint: '9999 9999 9999 9999' },
    { name: 'dateMMYYMask', mask: dateMMYYMask, hint: '99/99' },
  ];
}
