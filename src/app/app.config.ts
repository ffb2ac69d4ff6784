/*
 * Gathers the providers the app is started with: routing, Ionic, HTTP, the locale and the app's
 * own tables. Order matters, because for a token provided twice the later entry wins, so ports and
 * providerTable can replace what stands above them.
 */
import { registerLocaleData } from '@angular/common';
import localePt from '@angular/common/locales/pt';
import { HTTP_INTERCEPTORS, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { ApplicationConfig, LOCALE_ID, inject, provideEnvironmentInitializer } from '@angular/core';
import { RouteReuseStrategy, provideRouter, withComponentInputBinding } from '@angular/router';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { appRoutes } from './app.routes';
import { prefersStillness } from './core/device/prefers-stillness';
import { environment } from './core/environment/environment';
import { HttpErrorInterceptor } from './core/http/http-error.interceptor';
import { provideAppInjector } from './core/injector/app-injector';
import { pageTransitionAnimation } from './core/routes/page-transition-animation';
import { ports } from './ports';
import { provideIonic } from './provide-ionic';
import { providerTable } from './provider-table';
import { BackButton } from './ui/overlay/back-button';

// Angular's date, number and currency pipes look up their data under the LOCALE_ID given below,
// and throw when there is none for it.
registerLocaleData(localePt, 'pt-BR');

/**
 * The animated flag is worked out once, when this module loads; a motion setting changed later has
 * no effect on it until the next start. The error interceptor is multi, so it joins others instead
 * of replacing them, and withInterceptorsFromDi is what makes HttpClient use it.
 */
export const appConfig: ApplicationConfig = {
  providers: [
    provideEnvironmentInitializer(() => void inject(BackButton)), // before the router listens
    provideAppInjector(),
    provideRouter(appRoutes, withComponentInputBinding()),
    provideIonic({
      mode: 'ios',
      // Browser tests don't wait for transitions, and who asked the system for less motion gets none.
      animated: !navigator.webdriver && !prefersStillness(),
      navAnimation: pageTransitionAnimation,
      scrollAssist: false,
      innerHTMLTemplatesEnabled: true,
      hardwareBackButton: true, // also in a browser, whose back button closes overlays
      useSetInputAPI: true, // a modal's properties reach signal inputs too
    }),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
    { provide: LOCALE_ID, useValue: 'pt-BR' },
    provideHttpClient(withInterceptorsFromDi()),
    environment.provider === 'real'
      ? { provide: HTTP_INTERCEPTORS, useExisting: HttpErrorInterceptor, multi: true }
      : [],
    ...ports,
    ...providerTable,
  ],
};
