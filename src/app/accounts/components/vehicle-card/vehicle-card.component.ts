/*
 * Shows a vehicle as a plate badge with its plate and model beside it. The badge is hidden from
 * screen readers because the plate follows as text. The arrow appears only while the vehicle is
 * not yet insured.
 */
import { Component, booleanAttribute, computed, input } from '@angular/core';
import { TapTargetDirective } from '../../../ui/tap-target/tap-target.directive';
import { Vehicle, knownModel } from '../../records/vehicle';
import { PlateBadgeComponent } from '../plate-badge/plate-badge.component';

/** A vehicle to insure, or one that is insured; listen to taps on the element itself. */
@Component({
  selector: 'app-select-vehicle-card',
  imports: [PlateBadgeComponent],
  hostDirectives: [TapTargetDirective],
  template: `
    <app-plate-badge aria-hidden="true" [plate]="vehicle().plate" />
    <div>
      <p class="body-1-semibold">{{ vehicle().plate }}</p>
      @if (model(); as model) {
        <p class="model body-2-regular">{{ model }}</p>
      }
    </div>
    @if (!hiredInsurance()) {
      <img src="assets/icons/arrow.svg" alt="" />
    }
  `,
  styleUrl: './vehicle-card.component.scss',
})
export class VehicleCardComponent {
  readonly vehicle = input.required<Vehicle>();
  /**
   * With booleanAttribute, the bare attribute hiredInsurance in a template counts as true.
   */
  readonly hiredInsurance = input(false, { transform: booleanAttribute });

  /**
   * When knownModel gives nothing, the line for the model is left out.
   */
  protected readonly model = computed(() => knownModel(this.vehicle()));
}
