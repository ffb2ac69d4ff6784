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
