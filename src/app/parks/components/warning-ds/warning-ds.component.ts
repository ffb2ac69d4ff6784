import { Component, computed, input } from '@angular/core';
import type { IconName } from '../../../ui/icon/icon-name';
import { IconComponent } from '../../../ui/icon/icon.component';
import { TapTargetDirective } from '../../../ui/tap-target/tap-target.directive';
import { HomeWarning } from '../../records/home-warning';

/** One warning as a row across the page; listen to taps on the element. */
@Component({
  selector: 'app-warning-ds',
  imports: [IconComponent],
  hostDirectives: [TapTargetDirective],
  template: `
    <div>
      @if (title()) {
        <p class="text-md-bold">{{ title() }}</p>
      }
      <p class="text-md-regular">{{ description() }}</p>
    </div>
    <app-icon size="20" [name]="iconName()" [color]="iconColor()" />
  `,
  styleUrl: './warning-ds.component.scss',
  host: {
    '[class]': 'variant()',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class WarningDsComponent {
  readonly variant = input.required<HomeWarning['variant']>();
  readonly title = input<string>();
  readonly description = input.required<string>();
  readonly iconName = input<IconName>('chevron_direita');

  protected readonly iconColor = computed(() =>
    this.variant() === 'brand' ? 'icon-border-default-onbrand' : 'warning-900',
  );
}
