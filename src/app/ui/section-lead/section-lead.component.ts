import { Component, computed, input } from '@angular/core';
import type { IconName } from '../icon/icon-name';
import { IconComponent } from '../icon/icon.component';
import { TapTargetDirective } from '../tap-target/tap-target.directive';

/** A row that leads to a section: icon, title, a second line and a chevron. Listen to taps on the element. */
@Component({
  selector: 'app-section-lead',
  imports: [IconComponent],
  hostDirectives: [TapTargetDirective],
  template: `
    @if (leftIcon(); as icon) {
      <app-icon [name]="icon" size="32" [color]="iconColor()" />
    }
    <div>
      <p class="text-md-bold">{{ title() }}</p>
      <p class="text-sm-regular">{{ secondaryText() }}</p>
    </div>
    @if (hasRightChevron()) {
      <app-icon name="chevron_direita" size="16" [color]="iconColor()" />
    }
  `,
  styleUrl: './section-lead.component.scss',
  host: {
    '[class]': 'state()',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class SectionLeadComponent {
  readonly state = input.required<'idle' | 'highlighted' | 'disabled'>();
  readonly title = input.required<string>();
  readonly leftIcon = input<IconName>();
  readonly hasRightChevron = input(false);
  readonly secondaryText = input<string>();

  protected readonly iconColor = computed(() =>
    this.state() === 'disabled' ? 'icon-border-disabled' : 'icon-border-secondary',
  );
}
