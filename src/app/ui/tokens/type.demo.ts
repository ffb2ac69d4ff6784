/*
 * Shows the type styles on a sample sentence, with each class name serving as both label and
 * class, so that name and look stand together. The plate sample comes first and names its font
 * family directly instead of using a class.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';

export const title = 'Tipografia';

@Component({
  selector: 'app-type-demo',
  imports: [KitStateComponent],
  template: `
    <app-kit-state label="input-mono-narrow-light">
      <p class="plate">ABC1D23 BRA0S17</p>
    </app-kit-state>
    @for (name of classes; track name) {
      <app-kit-state [label]="name">
        <p [class]="name">Estacionar é fácil: R$ 12,90</p>
      </app-kit-state>
    }
  `,
  styles: `
    .plate {
      font: 1.5rem 'input-mono-narrow-light';
    }
  `,
})
export default class TypeDemo {
  /**
   * Plain strings that nothing checks against the stylesheets: a misspelt name still gets its
   * sample, but in the inherited type.
   */
  readonly classes = [
    'display-xl-bold',
    'display-lg-bold',
    'display-md-bold',
    'display-md-demibold',
    'display-md-regular',
    'display-sm-bold',
    'display-sm-regular',
    'display-xs-demibold',
    'text-lg-bold',
    'text-lg-demibold',
    'text-lg-regular',
    'text-lg-light',
    'text-md-bold',
    'text-md-regular',
    'text-sm-demibold',
    'text-sm-regular',
    'text-xs-regular',
    'heading-2-extrabold',
    'heading-4-semibold',
    'body-1-regular',
    'body-2-light',
  ];
}
