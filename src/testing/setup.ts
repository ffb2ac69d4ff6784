import { EnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { useInjectorOfEachTest } from '../app/core/injector/app-injector';

useInjectorOfEachTest(() => TestBed.inject(EnvironmentInjector));
// Work that an earlier test left running may have asked for the injector since: each test begins without one.
beforeEach(() => {
  TestBed.resetTestingModule();
});

// The app's own notes for a developer's console would bury what a failing test says.
console.debug = () => undefined;

// What a test waits for often comes by a lazy import, which takes seconds on a busy machine. The files of one worker
// share `vi`, so that only the first of them changes it.
const { waitFor } = vi;
if (waitFor.name !== 'waitPatiently') {
  vi.waitFor = function waitPatiently(callback, options) {
    return waitFor(callback, typeof options === 'number' ? options : { timeout: 30_000, ...options });
  };
}
