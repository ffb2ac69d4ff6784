/*
 * Renders the legacy buttons in their roles and states, so that look and tap behaviour can be
 * checked by eye. Two lists drive the loops: one pairs a role with the background it is shown on,
 * the other feeds the round icon buttons. Samples wired to `countTap()` share one counter, shown
 * at the foot of the page, which tells whether a tap on an idle, loading or disabled button came
 * through.
 */
import { Component, signal } from '@angular/core';
import { EmptySpaceComponent } from '../empty-space/empty-space.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { ButtonComponent } from './button.component';
import { CircleIconButtonComponent } from './circle-icon-button.component';

export const title = 'Botões (kit antigo)';

@Component({
  selector: 'app-button-demo',
  imports: [KitStateComponent, ButtonComponent, CircleIconButtonComponent, EmptySpaceComponent],
  template: `
    @for (role of roles; track role.name) {
      <app-kit-state [label]="role.name" [surface]="role.surface">
        <app-button [role]="role.name" (click)="countTap()">Continuar</app-button>
        <app-button [role]="role.name" loading (click)="countTap()">Continuar</app-button>
      </app-kit-state>
    }
    <app-kit-state label="disabled, square, small">
      <app-button disabled (click)="countTap()">Continuar</app-button>
      <app-button square textAlign="left" fontSize="large">À esquerda</app-button>
      <app-button buttonHeight="small" padding="6px 14px" fontSize="small">Pequeno</app-button>
      <app-button role="link" linkNoMargin>Sem margem</app-button>
    </app-kit-state>
    <app-kit-state label="app-circle-icon-button" surface="surface-disabled">
      <div class="row">
        @for (role of circleRoles; track role) {
          <app-circle-icon-button
            iconPath="assets/icons/ds/pin_localizacao.svg"
            aria-label="Minha localização"
            [role]="role"
            (click)="countTap()"
          />
        }
        <app-circle-icon-button iconPath="assets/icons/ds/lista.svg" aria-label="Lista" disabled />
        <app-circle-icon-button iconPath="assets/icons/ds/lista.svg" aria-label="Lista" loading />
      </div>
    </app-kit-state>
    <app-empty-space size="24" />
    <app-kit-state label="Toques"
      ><output>{{ taps() }}</output></app-kit-state
    >
  `,
  styles: `
    .row {
      display: flex;
      gap: var(--spacing-md);
    }
  `,
})
export default class ButtonDemo {
  /**
   * The names must differ, since the loop tracks by them. `as const` keeps them as literals, which
   * the `role` input needs; widened to `string` they would fail the template's type check. 'white'
   * and 'link-reverse' stand on the brand colour, the others on the primary surface.
   */
  readonly roles = [
    { name: 'primary', surface: 'surface-primary' },
    { name: 'secondary', surface: 'surface-primary' },
    { name: 'fine-secondary', surface: 'surface-primary' },
    { name: 'white', surface: 'surface-brand' },
    { name: 'primary-reverse', surface: 'surface-primary' },
    { name: 'test', surface: 'surface-primary' },
    { name: 'link', surface: 'surface-primary' },
    { name: 'link-reverse', surface: 'surface-brand' },
  ] as const;
  /**
   * The round button accepts just these three roles, so the longer list above can't be reused for
   * it.
   */
  readonly circleRoles = ['primary', 'secondary', 'tertiary'] as const;
  readonly taps = signal(0);

  countTap(): void {
    this.taps.update((taps) => taps + 1);
  }
}
