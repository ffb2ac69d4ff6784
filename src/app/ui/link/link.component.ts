/*
 * Puts a caption in an anchor that has no address, so a tap navigates nowhere by itself: the
 * parent has to handle it. The link role sits on the host, next to the tap target directive.
 */
import { Component, input } from '@angular/core';
import { TapTargetDirective } from '../tap-target/tap-target.directive';

/** A caption that looks like a link; listen to taps on the element. */
@Component({
  selector: 'app-link',
  hostDirectives: [TapTargetDirective],
  template: `<a [class]="[fontStyle(), variant()]">{{ label() }}</a>`,
  styles: `
    :host {
      cursor: pointer;
    }

    .brand {
      color: var(--text-brand);
      text-decoration: none;
    }

    .secondary {
      color: var(--text-brand-secondary);
      text-decoration: none;
    }

    .underline {
      color: var(--text-primary);
      text-decoration: underline;
    }

    .underline_onbrand {
      color: var(--text-primary-onbrand);
      text-decoration: underline;
    }
  `,
  host: { role: 'link' },
})
export class LinkComponent {
  /**
   * The value is itself the class put on the anchor, so a new variant needs a rule of the same
   * name in the styles above.
   */
  readonly variant = input<'brand' | 'secondary' | 'underline' | 'underline_onbrand'>('brand');
  /** A type class. */
  readonly fontStyle = input('text-lg-demibold');
  readonly label = input('');
}
