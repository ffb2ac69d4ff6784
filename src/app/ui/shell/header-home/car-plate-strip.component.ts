/*
 * Shows the chosen vehicle's name and plate in one row, with a tag for subscribers and an arrow at
 * the end. The parent hands in the data, the plate is derived from it, and the row keeps no state
 * of its own. Without a plate to show, the large line reads "Selecionar" instead.
 */
import { Component, computed, input } from '@angular/core';
import { formatPlate } from '../../../accounts/records/format-plate';
import { IconComponent } from '../../icon/icon.component';
import { TapTargetDirective } from '../../tap-target/tap-target.directive';
import { CarPlateData } from './car-plate-data';

/** The vehicle that the driver chose; listen to taps on the element itself. */
@Component({
  selector: 'app-car-plate-strip',
  imports: [IconComponent],
  hostDirectives: [TapTargetDirective],
  template: `
    <div class="vehicle">
      <p class="text-sm-regular">{{ carPlate()?.carName }}</p>
      <p class="display-md-bold">{{ plate() || 'Selecionar' }}</p>
    </div>
    @if (carPlate()?.hasZibPass) {
      <span class="tag text-lg-demibold">zibPass</span>
    }
    <app-icon name="chevron_direita" size="24" strokeWidth="2" color="icon-border-brand" />
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--spacing-md);
      align-items: center;
      min-height: 60px;
      cursor: pointer;
    }

    .vehicle {
      flex: 1;
      min-width: 0;
      text-transform: uppercase;
    }

    p {
      overflow: hidden;
      text-overflow: ellipsis;
      white-space: nowrap;
    }

    .tag {
      padding: var(--spacing-2xs) var(--spacing-lg);
      color: var(--text-primary-onbrand);
      background: var(--surface-brand);
      border-radius: var(--radius-full);
    }
  `,
})
export class CarPlateStripComponent {
  /**
   * Undefined while there is no vehicle, which is why the template and the plate below read it
   * with "?.".
   */
  readonly carPlate = input<CarPlateData>();

  /**
   * Formatted again whenever the input changes. The template falls back to "Selecionar" on an
   * empty result.
   */
  protected readonly plate = computed(() => formatPlate(this.carPlate()?.plate));
}
