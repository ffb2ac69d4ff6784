/*
 * Follows `openOnce` through the life of one name: taken by the first tap, held while the sheet
 * loads and stands, and free again after it is destroyed or its loading fails.
 */
import { Component, Type, ViewContainerRef, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ViewContainerHolder } from './view-container-holder';

@Component({ template: '' })
class Host {
  constructor() {
    inject(ViewContainerHolder).vcr = inject(ViewContainerRef);
  }
}

@Component({ template: '' })
class Sheet {}

describe('A sheet whose code comes with the tap', () => {
  it('opens once for two taps, and again once it is closed or its code could not be had', async () => {
    TestBed.createComponent(Host);
    const overlays = TestBed.inject(ViewContainerHolder);
    const tap = (load = async (): Promise<Type<Sheet>> => Sheet): ReturnType<typeof overlays.openOnce> =>
      overlays.openOnce('sheet', load);

    // Both calls start before either load has finished. The name is taken before the first
    // `await`, so the second call gets undefined.
    const [first, second] = await Promise.all([tap(), tap()]);
    expect([overlays.vcr?.length, second]).toEqual([1, undefined]);
    expect(await tap()).toBeUndefined();

    first?.destroy();
    // The error reaches the caller, yet the name is given up, so the next tap can open the sheet.
    await expect(tap(() => Promise.reject(new Error('no network')))).rejects.toThrow('no network');
    expect(await tap()).toBeDefined();
  });
});
