/*
 * Draws every colour family as a strip of swatches, one for each step. The CSS variable names are
 * put together in the template: "brand" and 25 give `var(--brand-25)`.
 */
import { Component } from '@angular/core';

export const title = 'Cores';

/**
 * Applied to all nine families, which makes 99 swatches. A pair without a variable of that name
 * leaves a transparent gap in its strip.
 */
const STEPS = [25, 50, 100, 200, 300, 400, 500, 600, 700, 800, 900];
const FAMILIES = [
  'brand',
  'secondary',
  'success',
  'warning',
  'error',
  'violet',
  'magenta',
  'periwinkle-blue',
  'grayscale',
];

@Component({
  selector: 'app-colors-demo',
  template: `
    @for (family of families; track family) {
      <h2 class="text-sm-regular">{{ family }}</h2>
      <div class="ramp">
        @for (step of steps; track step) {
          <span
            [style.background]="'var(--' + family + '-' + step + ')'"
            [title]="family + '-' + step"
          ></span>
        }
      </div>
    }
  `,
  styles: `
    :host {
      display: block;
      padding: var(--spacing-xl);
    }

    .ramp {
      display: flex;
      margin-bottom: var(--spacing-lg);
      overflow: hidden;
      border-radius: var(--radius-sm);
    }

    span {
      flex: 1;
      height: 3rem;
    }
  `,
})
export default class ColorsDemo {
  readonly families = FAMILIES;
  readonly steps = STEPS;
}
