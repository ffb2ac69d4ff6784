/*
 * Turns inputs into the look of a card. Host bindings put the state classes, the background and
 * the border colour on the element itself, while a computed value picks the type class of the
 * title. The class handles no tap and has no output.
 */
import { Component, computed, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRippleEffect } from '@ionic/angular/ion-ripple-effect';
import { EmptySpaceComponent } from '../empty-space/empty-space.component';
import { TapTargetDirective } from '../tap-target/tap-target.directive';

/**
 * Partial makes a lookup give string or undefined, so a size that is not a key here has no
 * fallback class.
 */
const TITLE_CLASSES: Partial<Record<string, string>> = {
  extraSmall: 'body-3-semibold',
  small: 'body-2-semibold',
  normal: 'body-1-semibold',
};

/** A card to tap: an icon, a title, a line below it and a chevron. Taps are the page's, also on a disabled card. */
@Component({
  selector: 'app-selectable-card',
  hostDirectives: [TapTargetDirective],
  imports: [EmptySpaceComponent, IonIcon, IonRippleEffect],
  templateUrl: './selectable-card.component.html',
  styleUrl: './selectable-card.component.scss',
  host: {
    '[attr.title]': 'null', // no tooltip from the input of that name
    '[class.disabled]': 'disabled()',
    '[class.raised]': 'hasBoxShadow()',
    '[style.background]': 'backgroundColor()',
    '[style.border-color]': 'strokeColor()',
  },
})
export class SelectableCardComponent {
  readonly iconPath = input<string>();
  readonly iconFontSize = input('25px');
  readonly leftIconColor = input('var(--icon-border-secondary)');
  readonly leftIconStrokeWidth = input('1px');
  readonly title = input<string>();
  readonly fontSizeTitle = input('normal');
  readonly subtitle = input<string>();
  readonly hasRightIcon = input(true);
  readonly rightIconColor = input('#BFBFBF');
  /**
   * Left undefined, it sets no inline background and the stylesheet decides.
   */
  readonly backgroundColor = input<string>();
  readonly strokeColor = input('#ddd');
  readonly hasBoxShadow = input(false);
  readonly disabled = input<boolean>();

  /**
   * "small" gives "body-2-semibold"; "huge" gives undefined.
   */
  protected readonly titleClass = computed(() => TITLE_CLASSES[this.fontSizeTitle()]);
}
