/*
 * Starts the Angular app after gathering providers that depend on the environment: crash reporting
 * for a phone's production build, and stubs when the provider is 'fake'. Both come by dynamic
 * import, so a build that needs neither does not load them at start.
 */
import { EnvironmentProviders, Provider, provideAppInitializer } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from './app/app.component';
import { appConfig } from './app/app.config';
import { environment } from './app/core/environment/environment';

async function fakeProviders(): Promise<(Provider | EnvironmentProviders)[]> {
  if (environment.provider !== 'fake') return [];
  // Inside this function the imported list hides the function of the same name, so the return
  // below spreads the list.
  const [{ fakeProviders }, { signInByAddress }] = await Promise.all([
    import('./app/stub-backend/fake-providers'),
    import('./app/stub-backend/sign-in-by-address'),
  ]);
  return [...fakeProviders, provideAppInitializer(() => signInByAddress())];
}

/** A phone's production build reports its crashes; a reporter that fails to start stops nothing else. */
async function crashReporting(): Promise<(Provider | EnvironmentProviders)[]> {
  if (!environment.production || environment.platform === 'web') return [];
  try {
    return (await import('./app/core/errors/crash-reporting')).startCrashReporting();
  } catch (error) {
    console.error(error);
    return [];
  }
}

async function start(): Promise<void> {
  // Order matters: crash reporting starts before the rest is set up, and the stubs come last
  // because in Angular a later provider for the same token wins.
  const providers = [...(await crashReporting()), ...appConfig.providers, ...(await fakeProviders())];
  await bootstrapApplication(AppComponent, { ...appConfig, providers });
}

start().catch((error: unknown) => console.error(error));
