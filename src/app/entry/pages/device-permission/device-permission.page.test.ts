/*
 * Renders the page with a mocked navigation state and compares its `.tag` text with the expected
 * name of the phone, or with nothing when no phone was passed.
 */
import { Location } from '@angular/common';
import { TestBed } from '@angular/core/testing';
import { DevicePermissionPage } from './device-permission.page';

describe('DevicePermissionPage', () => {
  it.each([
    [{ manufacturer: 'Apple', model: 'iPhone 12', name: '', osVersion: '19' }, 'Apple: iPhone 12 (iOS 19)'],
    [{ manufacturer: 'Acme', model: 'A1', name: 'One', osVersion: '17' }, 'Acme: One (Android 17)'],
    [undefined, undefined],
  ])('names the phone that is bound now: %j', async (previousDevice, text) => {
    // The spy has to stand before the component is created, because the page reads the state once,
    // in a field initialiser.
    vi.spyOn(TestBed.inject(Location), 'getState').mockReturnValue({ previousDevice });
    const page = TestBed.createComponent(DevicePermissionPage);
    await page.whenStable();
    expect(page.nativeElement.querySelector('.tag')?.textContent).toBe(text);
  });
});
