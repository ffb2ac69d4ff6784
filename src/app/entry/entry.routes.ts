/*
 * Maps the paths of splash screen, update, landing, terms and permission pages to their
 * components. Each page comes through a dynamic import, so its code is fetched when needed and not
 * with this table. Paths are taken from RouteNames, and landing alone has a guard.
 */
import { Routes } from '@angular/router';
import { RouteNames } from '../core/routes/route-names';
import { SignedOutGuard } from '../core/routes/signed-out.guard';

export const entryRoutes: Routes = [
  {
    path: RouteNames.splashScreen,
    // The import resolves to the whole module, from which `then` picks the class; renaming the
    // class means changing it here too.
    loadComponent: () =>
      import('./pages/splash-screen-v2/splash-screen-v2.page').then((page) => page.SplashScreenV2Page),
  },
  {
    path: RouteNames.updateApp,
    loadComponent: () => import('./pages/update-app/update-app.page').then((page) => page.UpdateAppPage),
  },
  {
    path: RouteNames.landing,
    canActivate: [SignedOutGuard],
    // The router asks SignedOutGuard first, so a refused visit never shows this page.
    loadComponent: () => import('./pages/landing/landing.page').then((page) => page.LandingPage),
  },
  {
    path: RouteNames.terms,
    loadComponent: () => import('./pages/terms/terms.page').then((page) => page.TermsPage),
  },
  {
    path: RouteNames.permissions.device,
    loadComponent: () =>
      import('./pages/device-permission/device-permission.page').then((page) => page.DevicePermissionPage),
  },
  {
    path: RouteNames.permissions.notification,
    loadComponent: () =>
      import('./pages/notification-permission/notification-permission.page').then(
        (page) => page.NotificationPermissionPage,
      ),
  },
  {
    path: RouteNames.permissions.geolocation,
    loadComponent: () => import('./pages/geolocation/geolocation.page').then((page) => page.GeolocationPage),
  },
  {
    path: RouteNames.permissions.geolocationInBackgroundA,
    // A and B are pages with routes of their own; BackgroundLocationOfferComponent takes these two
    // route names as its variant.
    loadComponent: () =>
      import('./pages/geolocation-in-background-a/geolocation-in-background-a.page').then(
        (page) => page.GeolocationInBackgroundAPage,
      ),
  },
  {
    path: RouteNames.permissions.geolocationInBackgroundB,
    loadComponent: () =>
      import('./pages/geolocation-in-background-b/geolocation-in-background-b.page').then(
        (page) => page.GeolocationInBackgroundBPage,
      ),
  },
  {
    path: RouteNames.permissions.location,
    // Not the same as permissions.geolocation above: the names are close, but each leads to its
    // own page.
    loadComponent: () => import('./pages/location/location.page').then((page) => page.LocationPage),
  },
];
