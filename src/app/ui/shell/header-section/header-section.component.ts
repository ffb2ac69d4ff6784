/*
 * Draws a heading with an optional description and an optional button that leads back. What a tap
 * on that button does is left to the shared navigation service, which gets both the route and the
 * action that the parent may have set. The colour, shape and icon can be replaced through inputs.
 */
import { Component, inject, input } from '@angular/core';
import { IconShapeComponent, ShapeConfig } from '../../icon-shape/icon-shape.component';
import { IconConfig } from '../../icon/icon-config';
import { BackNavigation } from '../back/back-navigation.service';

/** The title of a page, a sheet or a modal, under the way back. */
@Component({
  selector: 'app-header-section',
  imports: [IconShapeComponent],
  template: `
    @if (hasIcon()) {
      <button type="button" aria-label="Voltar" (click)="navigateBack()">
        <app-icon-shape [shapeConfig]="shapeConfig()" [iconConfig]="iconConfig()" />
      </button>
    }
    <h1 class="display-md-bold align-left">{{ title() }}</h1>
    @if (description()) {
      <p class="text-lg-regular">{{ description() }}</p>
    }
  `,
  styleUrl: './header-section.component.scss',
  host: {
    '[class.has-icon]': 'hasIcon()',
    '[style.background]': '"var(--" + backgroundColor() + ")"',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class HeaderSectionComponent {
  readonly title = input.required<string>();
  /**
   * Empty means that no paragraph is drawn.
   */
  readonly description = input('');
  /**
   * Decides on the whole back button, not just its icon, and on the host's has-icon class.
   */
  readonly hasIcon = input(true);
  readonly backTo = input<string>();
  /** A design token. */
  readonly backgroundColor = input('surface-primary');
  readonly backAction = input<() => void>();
  readonly shapeConfig = input<ShapeConfig>({ size: '32', color: 'surface-brand-subtle', type: 'circle' });
  readonly iconConfig = input<IconConfig>({
    name: 'chevron_esquerda',
    color: 'icon-border-brand',
    size: '20',
    strokeWidth: '2',
  });

  private readonly back = inject(BackNavigation);

  /**
   * Reads both inputs at the time of the tap, so later changes by the parent count.
   */
  navigateBack(): Promise<void> {
    return this.back.goBack({ backTo: this.backTo(), backAction: this.backAction() });
  }
}
