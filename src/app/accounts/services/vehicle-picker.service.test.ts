/*
 * Drives the picker through VehicleRepository as a user would, in the real document, and checks
 * that the promise settles on a choice, on the way back and on removal from outside.
 */
import { Component, ViewContainerRef, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { fakeVehicles } from '../../stub-backend/canned/fake-vehicles';
import { ViewContainerHolder } from '../../ui/overlay/view-container-holder';
import { VehicleRepository } from '../repositories/vehicle.repository';

@Component({ template: '' })
class Host {
  constructor() {
    // The picker is created in this container; without one there would be nothing to tap.
    inject(ViewContainerHolder).vcr = inject(ViewContainerRef);
  }
}

describe('The picker of vehicles', () => {
  // The component arrives by a dynamic import, so the element isn't there at once. Throwing makes
  // waitFor try again.
  const find = (selector: string): Promise<HTMLElement> =>
    vi.waitFor(() => {
      const element = document.querySelector<HTMLElement>(selector);
      if (!element) throw new Error(`no ${selector} yet`);
      return element;
    });

  it.each([
    ['a tapped plate', 'app-car-plate:nth-of-type(2)', fakeVehicles[1]],
    ['the way back', '[aria-label="Voltar"]', { errorMessage: 'Falha ao buscar seus veículos.' }],
  ])('answers %s', async (_, target, answer) => {
    TestBed.createComponent(Host);
    const picked = TestBed.inject(VehicleRepository).selectVehicle();
    (await find(target)).click();
    expect((await picked).extract()).toMatchObject(answer!);
    expect(document.querySelector('app-select-vehicle')).toBeNull();
  });

  it('answers when it is taken off the screen', async () => {
    TestBed.createComponent(Host);
    const picked = TestBed.inject(VehicleRepository).selectVehicle();
    await find('app-select-vehicle');
    // Destroys the picker without a tap, so the answer has to come from its onDestroy callback.
    TestBed.inject(ViewContainerHolder).vcr?.clear();
    expect((await picked).isLeft()).toBe(true);
  });
});
