/*
 * Draws a round icon button whose picture and spoken name come from its parent. It declares no
 * output: a tap on the inner button bubbles up as a native click to the host element, where the
 * parent listens. The icon carries no text, so the label is what names the button.
 */
import { Component, input } from '@angular/core';
import type { IconName } from '../../../ui/icon/icon-name';
import { IconComponent } from '../../../ui/icon/icon.component';

/** A round button that floats above the page. Listen to taps on the element itself. */
@Component({
  selector: 'app-fab',
  imports: [IconComponent],
  template: `
    <button type="button" [attr.aria-label]="label()">
      <app-icon size="24" color="icon-border-default-onbrand" [name]="iconName()" />
    </button>
  `,
  styles: `
    :host {
      display: block;
    }

    button {
      display: grid;
      place-items: center;
      width: 40px;
      height: 40px;
      padding: 0;
      background: var(--surface-brand);
      border: 0;
      border-radius: var(--radius-full);
      // The edge sets it off from the map's pins.
      box-shadow:
        0 0 0 var(--border-md) var(--surface-primary),
        var(--shadow-brand-heavy);

      &:active {
        background: var(--brand-600);
      }
    }
  `,
})
export class FabComponent {
  /**
   * Required, as is the label: a template that leaves either out does not compile.
   */
  readonly iconName = input.required<IconName>();
  /** What a screen reader says. */
  readonly label = input.required<string>();
}
