import { Component, input } from '@angular/core';

/** One state of a part, on the surface it is made for. */
@Component({
  selector: 'app-kit-state',
  template: `
    <h2 class="text-sm-regular">{{ label() }}</h2>
    <ng-content />
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-md);
      padding: var(--spacing-xl);
    }

    h2 {
      color: inherit;
      opacity: 0.8;
    }
  `,
  host: {
    '[style.background]': '"var(--" + surface() + ")"',
    '[style.color]': 'surface() === "surface-brand" ? "var(--text-primary-onbrand)" : null',
  },
})
export class KitStateComponent {
  readonly label = input.required<string>();
  /** A design token. */
  readonly surface = input('surface-primary');
}
