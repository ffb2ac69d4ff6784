/*
 * Checks the wording of the alert for one, two and three plates: singular or plural in the first
 * heading, and the joined list in the second.
 */
import { TestBed } from '@angular/core/testing';
import { VehicleRotationAlertService } from '../../services/vehicle-rotation-alert.service';
import { RotationAlertComponent } from './rotation-alert.component';

it.each([
  [['ABC-1237'], 'do seu carro', 'ABC-1237'],
  [['ABC-1237', 'DEF-5678'], 'dos seus carros', 'ABC-1237 e DEF-5678'],
  [['ABC-1237', 'DEF-5678', 'GHI-9017'], 'dos seus carros', 'ABC-1237, DEF-5678 e GHI-9017'],
])('the rotation alert names the plates %s', async (plates, whose, text) => {
  // Spied on before the component exists, because its constructor already starts the load.
  vi.spyOn(TestBed.inject(VehicleRotationAlertService), 'loadLastVehiclePlate').mockResolvedValue(plates);
  const alert = TestBed.createComponent(RotationAlertComponent);
  await alert.whenStable();
  // Relies on the order in the template: sentence first, plates second.
  const [heading, plateText] = alert.nativeElement.querySelectorAll('h2');
  expect(heading.textContent).toContain(`rodízio ${whose} de placa`);
  expect(plateText.textContent).toBe(text);
});
