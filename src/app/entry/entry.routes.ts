import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

export const entryRoutes: Routes = [
  pageToCome(RouteNames.splashScreen, 'Início'),
  {
    path: RouteNames.updateApp,
    loadComponent: () => import('./pages/update-app/update-app.page').then((page) => page.UpdateAppPage),
  },
  pageToCome(RouteNames.landing, 'Boas-vindas'),
  {
    path: RouteNames.terms,
    loadComponent: () => import('./pages/terms/terms.page').then((page) => page.TermsPage),
  },
  {
    path: RouteNames.permissions.device,
    loadComponent: () =>
      import('./pages/device-permission/device-permission.page').then((page) => page.DevicePermissionPage),
  },
  pageToCome(RouteNames.permissions.notification, 'Notificações'),
  pageToCome(RouteNames.permissions.geolocation, 'Localização'),
  pageToCome(RouteNames.permissions.geolocationInBackgroundA, 'Localização em segundo plano'),
  pageToCome(RouteNames.permissions.geolocationInBackgroundB, 'Localização em segundo plano'),
  pageToCome(RouteNames.permissions.location, 'Localização'),
];
