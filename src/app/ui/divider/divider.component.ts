/*
 * Draws a one-pixel line: the orientation doubles as the host's class, which picks the thin side,
 * and color is a token name without its dashes, wrapped into var(--...) for the background.
 */
import { Component, input } from '@angular/core';

@Component({
  selector: 'app-divider',
  template: '',
  styles: `
    :host {
      display: block;
      flex-shrink: 0;
    }

    :host(.horizontal) {
      width: 100%;
      height: 1px;
    }

    :host(.vertical) {
      align-self: stretch;
      width: 1px;
      height: auto;
    }
  `,
  host: {
    '[class]': 'orientation()',
    '[style.background]': '"var(--" + color() + ")"',
  },
})
export class DividerComponent {
  readonly orientation = input<'horizontal' | 'vertical'>('horizontal');
  /** A design token. */
  readonly color = input('icon-border-hairline');
}
