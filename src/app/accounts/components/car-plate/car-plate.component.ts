/*
 * Shows a plate with its model between a car icon and an end icon. The variant picks the end icon
 * and also becomes the class of the host, so the stylesheet can tell the variants apart.
 */
import { Component, computed, input } from '@angular/core';
import type { IconName } from '../../../ui/icon/icon-name';
import { IconComponent } from '../../../ui/icon/icon.component';
import { TapTargetDirective } from '../../../ui/tap-target/tap-target.directive';
import { formatPlate } from '../../records/format-plate';

export type CarPlateVariant = 'user-validation' | 'plate-selection';

/**
 * The Record type makes the compiler ask for an icon whenever a variant is added.
 */
const END_ICONS: Readonly<Record<CarPlateVariant, IconName>> = {
  'user-validation': 'fechar',
  'plate-selection': 'chevron_direita',
};

/** A row with one vehicle; listen to taps on the element itself. */
@Component({
  selector: 'app-car-plate',
  imports: [IconComponent],
  hostDirectives: [TapTargetDirective],
  template: `
    @if (endIcon(); as icon) {
      <app-icon name="placa_carro_01" size="35" color="icon-border-default" strokeWidth="0.1" />
      <div>
        <p class="text-lg-bold">{{ formattedPlate() }}</p>
        <p class="model text-md-regular">{{ model() }}</p>
      </div>
      <app-icon size="16" color="icon-border-default" [name]="icon" />
    }
  `,
  styleUrl: './car-plate.component.scss',
  host: { '[class]': 'variant()' },
})
export class CarPlateComponent {
  readonly variant = input<CarPlateVariant>();
  readonly plate = input<string>();
  readonly model = input<string>();

  protected readonly formattedPlate = computed(() => formatPlate(this.plate()));
  protected readonly endIcon = computed(() => {
    const variant = this.variant();
    return variant && END_ICONS[variant];
  });
}
