/*
 * Renders a shape from up to three records: one for the shape itself, one for an icon and one for
 * a text. The shape's record drives the host element, while the icon and the text are rendered
 * independently inside it, the icon first.
 */
import { Component, input } from '@angular/core';
import { IconConfig } from '../icon/icon-config';
import { IconComponent } from '../icon/icon.component';

export interface ShapeConfig {
  /** In px. */
  readonly size?: string;
  /** A design token. */
  readonly color?: string;
  /**
   * Used directly as the host's class, so a new value needs a matching :host rule in the styles.
   */
  readonly type: 'circle' | 'hex';
}

export interface TextConfig {
  readonly text: string;
  /** A design token. */
  readonly color: string;
  /** A type class. */
  readonly fontSizeVariable: string;
}

/** A coloured circle or hexagon that holds an icon, a short text or both. */
@Component({
  selector: 'app-icon-shape',
  imports: [IconComponent],
  template: `
    @if (iconConfig(); as icon) {
      <app-icon
        [name]="icon.name"
        [color]="icon.color"
        [size]="icon.size"
        [strokeWidth]="icon.strokeWidth"
        [width]="icon.width"
        [height]="icon.height"
      />
    }
    @if (textConfig(); as text) {
      <p [class]="text.fontSizeVariable" [style.color]="'var(--' + text.color + ')'">{{ text.text }}</p>
    }
  `,
  styles: `
    :host {
      display: inline-flex;
      flex-shrink: 0;
      align-items: center;
      justify-content: center;
    }

    :host(.circle) {
      border-radius: var(--radius-full);
    }

    :host(.hex) {
      mask: url('/assets/icons/ds/polygon.svg') center / contain no-repeat;
    }
  `,
  host: {
    '[class]': 'shapeConfig().type',
    '[style.width.px]': 'shapeConfig().size',
    '[style.height.px]': 'shapeConfig().size',
    '[style.background-color]': 'background()',
  },
})
export class IconShapeComponent {
  /**
   * The default counts only as a whole: a page that passes { type: 'circle' } gets neither the
   * size 50 nor the colour, and the content then decides the dimensions.
   */
  readonly shapeConfig = input<ShapeConfig>({ size: '50', color: 'surface-brand-subtle', type: 'hex' });
  readonly iconConfig = input<IconConfig>();
  readonly textConfig = input<TextConfig>();

  /**
   * Without a colour the result is undefined, which leaves the style unset instead of producing
   * var(--undefined).
   */
  protected background(): string | undefined {
    const { color } = this.shapeConfig();
    return color && `var(--${color})`;
  }
}
