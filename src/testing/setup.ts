import { EnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { useInjectorOfEachTest } from '../app/core/injector/app-injector';

useInjectorOfEachTest(() => TestBed.inject(EnvironmentInjector));
