/*
 * Draws a home page card from an icon in a hexagon, a title, an optional arrow and an optional tag
 * that looks like a button. One computed pair of colours, chosen by `isDisabled` and `variant`,
 * feeds the icon, its shape and the arrow, so they change together. The tag takes its look from
 * the same two inputs.
 */
import { Component, computed, input } from '@angular/core';
import { DsButtonComponent } from '../button/ds-button.component';
import { IconShapeComponent, ShapeConfig } from '../icon-shape/icon-shape.component';
import { IconConfig } from '../icon/icon-config';
import type { IconName } from '../icon/icon-name';
import { IconComponent } from '../icon/icon.component';
import { TapTargetDirective } from '../tap-target/tap-target.directive';

/** A way into a service on the home page; listen to taps on the element, disabled or not. */
@Component({
  selector: 'app-card-highligth-home',
  imports: [DsButtonComponent, IconComponent, IconShapeComponent],
  hostDirectives: [TapTargetDirective],
  template: `
    <div class="content">
      <app-icon-shape [shapeConfig]="shape()" [iconConfig]="iconConfig()" />
      @if (showActionIcon()) {
        <app-icon name="chevron_direita" [color]="colors().icon" />
      }
      <h3 class="text-md-bold">{{ title() }}</h3>
    </div>
    @if (showTagButton()) {
      <!-- Inert: a tap on it is a tap on the card. -->
      <app-ds-button
        inert
        size="small"
        shape="pill"
        [label]="nameTagButton() ?? ''"
        [variant]="variant() === 'light' ? 'secondary' : 'primary'"
        [surface]="variant()"
        [isDisabled]="isDisabled()"
      />
    }
  `,
  styleUrl: './card-highlight-home.component.scss',
  host: {
    '[class]': 'variant()',
    '[class.is-disabled]': 'isDisabled()',
    '[style.width]': 'width()',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class CardHighlightHomeComponent {
  /**
   * Serves three ends at once: it is the card's class, picks the colours, and is handed to the tag
   * as its `surface`. A new value has to be one that `DsButtonSurface` knows as well.
   */
  readonly variant = input.required<'brand' | 'light'>();
  /**
   * Changes the look and no more; a page that wants to ignore taps on a disabled card has to do so
   * itself.
   */
  readonly isDisabled = input(false);
  readonly title = input.required<string>();
  readonly icon = input.required<IconName>();
  readonly iconStrokeWidth = input('1');
  readonly showActionIcon = input(true);
  readonly showTagButton = input(true);
  /**
   * If it is left out while `showTagButton` is true, the tag is still drawn, with an empty
   * caption.
   */
  readonly nameTagButton = input<string>();
  readonly width = input('100%');

  /**
   * Disabled is checked first, so a disabled card has the same colours in either variant. An
   * enabled 'light' card gets a brand-coloured icon on a subtle brand shape; 'brand' falls through
   * to the last line.
   */
  protected readonly colors = computed(() => {
    if (this.isDisabled()) return { icon: 'icon-border-disabled', shape: 'surface-disabled' };
    if (this.variant() === 'light') return { icon: 'icon-border-brand', shape: 'surface-brand-subtle' };
    return { icon: 'icon-border-secondary', shape: 'surface-primary' };
  });

  protected readonly shape = computed<ShapeConfig>(() => ({
    size: '50',
    color: this.colors().shape,
    type: 'hex',
  }));

  /**
   * At 28 the icon leaves a margin inside its shape of 50, so the two sizes should be changed
   * together. The arrow shares the colour but not the stroke width.
   */
  protected readonly iconConfig = computed<IconConfig>(() => ({
    name: this.icon(),
    size: '28',
    color: this.colors().icon,
    strokeWidth: this.iconStrokeWidth(),
  }));
}
