/*
 * Lays out the vehicle row and the vehicle card in their states, with fixed vehicles and no store
 * or backend. One row has a very long model name to show how the text fits, and one card has the
 * brandModel 'Not Found' to show a vehicle without a known model.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../../../ui/kit/kit-state.component';
import { VehicleCardComponent } from '../vehicle-card/vehicle-card.component';
import { CarPlateComponent } from './car-plate.component';

export const title = 'Veículo';

@Component({
  selector: 'app-car-plate-demo',
  imports: [CarPlateComponent, KitStateComponent, VehicleCardComponent],
  template: `
    <app-kit-state label="plate-selection">
      <app-car-plate variant="plate-selection" plate="ABC1D23" model="Chevrolet Onix" />
      <app-car-plate
        variant="plate-selection"
        plate="DEF5678"
        model="Volkswagen Nivus Highline 1.0 200 TSI Flex Automático"
      />
    </app-kit-state>
    <app-kit-state label="user-validation">
      <app-car-plate variant="user-validation" plate="ABC1D23" model="Chevrolet Onix" />
    </app-kit-state>
    <app-kit-state label="app-select-vehicle-card">
      <app-select-vehicle-card [vehicle]="onix" />
      <app-select-vehicle-card [vehicle]="{ id: '2', plate: 'DEF5678', brandModel: 'Not Found' }" />
    </app-kit-state>
    <app-kit-state label="hiredInsurance">
      <app-select-vehicle-card hiredInsurance [vehicle]="onix" />
    </app-kit-state>
  `,
})
export default class CarPlateDemo {
  /**
   * Shared by two cards, so that hiredInsurance is the only difference between them.
   */
  protected readonly onix = { id: '1', plate: 'ABC1D23', brandModel: 'Chevrolet Onix' };
}
