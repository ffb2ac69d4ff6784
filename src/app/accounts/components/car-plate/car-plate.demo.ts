import { ChangeDetectionStrategy, Component } from '@angular/core';
import { KitStateComponent } from '../../../ui/kit/kit-state.component';
import { CarPlateComponent } from './car-plate.component';

export const title = 'Veículo';

@Component({
  selector: 'app-car-plate-demo',
  imports: [CarPlateComponent, KitStateComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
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
  `,
})
export default class CarPlateDemo {}
