import { Component, input } from '@angular/core';
import { IconComponent } from '../icon/icon.component';
import { TapTargetDirective } from '../tap-target/tap-target.directive';

/** The invitation to add a coupon to a payment; listen to taps on the element. */
@Component({
  selector: 'app-card-add-coupons',
  imports: [IconComponent],
  hostDirectives: [TapTargetDirective],
  template: `
    <app-icon name="cupom" size="40" color="icon-border-secondary" />
    <div>
      <h2 class="text-lg-bold">{{ title() }}</h2>
      <p class="text-sm-regular">{{ description() }}</p>
    </div>
    <app-icon name="chevron_direita" size="16" color="icon-border-secondary" />
  `,
  styleUrl: './card-add-coupons.component.scss',
  host: { '[attr.title]': 'null' }, // else the browser shows it once more, as a tooltip
})
export class CardAddCouponsComponent {
  readonly title = input.required<string>();
  readonly description = input('');
}
