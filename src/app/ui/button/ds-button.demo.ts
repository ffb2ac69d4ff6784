/*
 * Shows the design-system button in each pairing of variant and surface, then disabled, with a
 * colourful icon, and inside button bars. Taps reach one shared counter by two routes: through
 * `action` on single buttons, and through `onClick` in the configs that a bar calls. The count
 * makes it visible that a disabled button reports nothing, as `DsButtonComponent` drops such taps
 * before it emits.
 */
import { Component, signal } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';
import { ButtonBarComponent } from './button-bar.component';
import { DsButtonConfig } from './ds-button-config';
import { DsButtonComponent } from './ds-button.component';

export const title = 'Botões e barra de botões';

@Component({
  selector: 'app-ds-button-demo',
  imports: [KitStateComponent, DsButtonComponent, ButtonBarComponent],
  template: `
    @for (surface of surfaces; track surface.name) {
      @for (variant of variants; track variant) {
        <app-kit-state [label]="variant + ', ' + surface.name" [surface]="surface.token">
          <app-ds-button
            label="Continuar"
            icon="seta_direita"
            [variant]="variant"
            [surface]="surface.name"
            (action)="countTap()"
          />
          <app-ds-button
            label="Quadrado"
            shape="square"
            size="small"
            [variant]="variant"
            [surface]="surface.name"
          />
          <app-ds-button label="Enviando" [variant]="variant" [surface]="surface.name" [loading]="true" />
        </app-kit-state>
      }
    }
    <app-kit-state label="disabled">
      <app-ds-button label="Continuar" icon="seta_direita" [isDisabled]="true" (action)="countTap()" />
      <app-ds-button label="Continuar" variant="text" [isDisabled]="true" />
    </app-kit-state>
    <app-kit-state label="isIconColorful, small">
      <app-ds-button
        label="Pagar com Pix"
        variant="secondary"
        icon="pix"
        size="small"
        [isIconColorful]="true"
      />
    </app-kit-state>
    <app-kit-state label="Toques"
      ><output>{{ taps() }}</output></app-kit-state
    >

    <app-button-bar title="Deseja sair?" [buttons]="two" />
    <app-kit-state label="horizontal, 3"
      ><app-button-bar [buttons]="three" [hasShadow]="false"
    /></app-kit-state>
    <app-button-bar type="vertical" background="surface-brand-subtle" [buttons]="two" />
  `,
})
export default class DsButtonDemo {
  /**
   * Crossed with the two surfaces this gives six states, labelled from 'primary, light' to 'text,
   * brand'.
   */
  readonly variants = ['primary', 'secondary', 'text'] as const;
  /**
   * `name` goes to the button's `surface` input and `token` to the backdrop behind it. The two
   * must agree, or the button is drawn in colours meant for another background.
   */
  readonly surfaces = [
    { name: 'light', token: 'surface-primary' },
    { name: 'brand', token: 'surface-brand' },
  ] as const;
  readonly taps = signal(0);
  /**
   * Used by the first and the last bar, so both add to the same count. The arrow functions keep
   * `this` bound to the demo, as the bar calls `onClick` on the config object. 'Sair' names no
   * variant and so comes out as 'primary'.
   */
  readonly two: DsButtonConfig[] = [
    { label: 'Cancelar', variant: 'secondary', onClick: () => this.countTap() },
    { label: 'Sair', onClick: () => this.countTap() },
  ];
  /**
   * '1 h' becomes `{ label: '1 h', size: 'small' }`. Without an `onClick`, a tap on these does
   * nothing, since the bar calls it optionally.
   */
  readonly three: DsButtonConfig[] = ['1 h', '2 h', '12 horas'].map((label) => ({ label, size: 'small' }));

  countTap(): void {
    this.taps.update((taps) => taps + 1);
  }
}
