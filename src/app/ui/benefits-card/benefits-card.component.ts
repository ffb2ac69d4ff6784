import { Component, input } from '@angular/core';
import type { IconName } from '../icon/icon-name';
import { IconComponent } from '../icon/icon.component';
import { ColorTarget } from '../icon/recolour';

/** An icon beside what it stands for: a title, a description and the element's content. */
@Component({
  selector: 'app-benefits-card',
  imports: [IconComponent],
  template: `
    @if (iconName(); as icon) {
      <app-icon
        [name]="icon"
        size="32"
        [color]="surface() === 'onBrand' ? 'icon-border-default-onbrand' : 'icon-border-default'"
        [colorTarget]="iconColorTarget()"
      />
    }
    <div>
      @if (title()) {
        <p class="text-md-bold">{{ title() }}</p>
      }
      @if (description()) {
        <p class="text-md-regular">{{ description() }}</p>
      }
      <ng-content />
    </div>
  `,
  styleUrl: './benefits-card.component.scss',
  host: {
    '[class]': '[variant(), surface()]',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class BenefitsCardComponent {
  readonly title = input<string>();
  readonly description = input<string>();
  readonly iconName = input<IconName>();
  readonly iconColorTarget = input<ColorTarget>('both');
  readonly variant = input<'default' | 'highlight'>('default');
  readonly surface = input<'light' | 'onBrand'>('light');
}
