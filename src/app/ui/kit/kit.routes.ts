import { Routes } from '@angular/router';

// Written into the code by the build; a production build drops the pages with the branch it can't take.
declare const APP_PRODUCTION: boolean;

/** The pages that show every part of the kit. */
export const kitRoutes: Routes = APP_PRODUCTION
  ? []
  : [
      { path: 'kit', loadComponent: () => import('./kit.page').then((page) => page.KitPage) },
      { path: 'kit/:name', loadComponent: () => import('./kit-part.page').then((page) => page.KitPartPage) },
    ];
