import { EnvironmentProviders, ErrorHandler, Provider, inject, provideAppInitializer } from '@angular/core';
import {
  TraceService,
  addEventProcessor,
  browserTracingIntegration,
  createErrorHandler,
  init,
  replayIntegration,
} from '@sentry/angular';
import { init as initWithPhone } from '@sentry/capacitor';
import capacitor from '../../../../capacitor.config';
import { environment, versionText } from '../environment/environment';
import { withoutQueries } from './without-queries';

/** Starts Sentry, for the web view and the phone's shell; gives what hooks it into the app. Loaded in phones' builds only. */
export function startCrashReporting(): (Provider | EnvironmentProviders)[] {
  const version = versionText();
  initWithPhone(
    {
      dsn: environment.sentryDsn,
      release: `${capacitor.appId}@${environment.platform}@${version}`,
      dist: version,
      integrations: [
        browserTracingIntegration(),
        replayIntegration({ beforeAddRecordingEvent: (event) => withoutQueries(event) }),
      ],
      tracesSampleRate: 0.2,
      tracePropagationTargets: [
        'localhost',
        new RegExp(`^${environment.apiBaseURL.replaceAll('.', '\\.')}/api`),
      ],
      beforeBreadcrumb: (breadcrumb) => withoutQueries(breadcrumb),
    },
    // A session replay is the web view's alone.
    (options) => init({ ...options, replaysSessionSampleRate: 0.1, replaysOnErrorSampleRate: 1 }),
  );
  addEventProcessor((event) => withoutQueries(event));
  return [
    { provide: ErrorHandler, useValue: createErrorHandler() },
    provideAppInitializer(() => void inject(TraceService)), // it follows the router from its creation on
  ];
}
