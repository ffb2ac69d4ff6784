/*
 * Types a plate into the sheet's field, submits it and compares what was sent, shown and reported.
 * The three rows are a plate that is too short, one that the repository refuses and one that it
 * accepts. The spies sit on `createPlate` and on the error toast, so the code between the
 * component and the repository takes part in the test.
 */
import { TestBed } from '@angular/core/testing';
import { VehicleRepositoryFailure } from '../../../accounts/records/vehicle-repository.failure';
import { VehicleRepository } from '../../../accounts/repositories/vehicle.repository';
import { Left, Right } from '../../../core/either/either';
import { ToastController } from '../../toast/toast-controller';
import { AddVehicleComponent } from './add-vehicle.component';

describe('AddVehicleComponent', () => {
  it.each([
    { typed: 'ABC-1D', isSent: false, message: 'Digite a placa do seu veículo' },
    { typed: 'ABC-1D23', isSent: true, failure: VehicleRepositoryFailure.failToGetVehicles() },
    { typed: 'ABC-1D23', isSent: true, isAdded: true },
  ])('$typed: sent $isSent, added $isAdded', async ({ typed, isSent, message = '', failure, isAdded }) => {
    const create = vi
      .spyOn(TestBed.inject(VehicleRepository), 'createPlate')
      .mockResolvedValue(failure ? Left(failure) : Right());
    const toast = vi.spyOn(TestBed.inject(ToastController), 'showErrorMessage').mockResolvedValue();
    const sheet = TestBed.createComponent(AddVehicleComponent);
    const reported: string[] = [];
    sheet.componentInstance.vehicleAdded.subscribe(() => reported.push('added'));
    sheet.componentInstance.emitClose.subscribe(() => reported.push('closed'));
    await sheet.whenStable();

    const field = await vi.waitFor(() => sheet.nativeElement.querySelector('input') as HTMLInputElement);
    // Setting the value from code fires no event, so the field learns of the text through the
    // input event sent by hand.
    field.value = typed;
    field.dispatchEvent(new Event('input', { bubbles: true }));
    await sheet.componentInstance.addPlate();
    await sheet.whenStable();

    // The plate is compared without its hyphen, "ABC-1D23" as "ABC1D23". The empty list proves
    // that the short plate never reached the repository.
    expect(create.mock.calls.map(([plate]) => plate.withoutHyphen())).toEqual(isSent ? ['ABC1D23'] : []);
    expect(sheet.nativeElement.querySelector('[role=alert]')?.textContent.trim() ?? '').toBe(message);
    expect(toast.mock.calls.flat()).toEqual(failure ? [failure.errorMessage] : []);
    // The order counts: the new vehicle is reported before the closing. After a failure neither is
    // reported, as the sheet stays open.
    expect(reported).toEqual(isAdded ? ['added', 'closed'] : []);
  });
});
