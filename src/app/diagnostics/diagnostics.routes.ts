/*
 * Holds a single route, native-tests, built by pageToCome from path and title.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';

export const diagnosticsRoutes: Routes = [pageToCome('native-tests', 'Testes do aparelho')];
