/*
 * Draws the given text as a plate. Capitals come from CSS alone, so the text itself keeps its
 * case. Both gradient stops lie at 8px, which makes a sharp brand-coloured band, and the 10px of
 * top padding keeps the text below it.
 */
import { Component, input } from '@angular/core';

/** A plate as it looks on a car. */
@Component({
  selector: 'app-plate-badge',
  template: '{{ plate() }}',
  styles: `
    :host {
      display: inline-flex;
      flex-shrink: 0;
      align-items: center;
      justify-content: center;
      min-width: 96px;
      padding: 10px var(--spacing-sm) var(--spacing-2xs);
      font-family: 'input-mono-narrow-light', monospace;
      font-size: var(--text-scale-md);
      line-height: var(--line-height-lg);
      text-transform: uppercase;
      background: linear-gradient(var(--surface-brand) 8px, var(--surface-primary) 8px);
      border: var(--border-sm) solid var(--icon-border-default);
      border-radius: var(--radius-xs);
    }
  `,
})
export class PlateBadgeComponent {
  readonly plate = input.required<string>();
}
