import { Provider } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from './app/app.component';
import { appConfig } from './app/app.config';
import { environment } from './app/core/environment/environment';

async function fakeProviders(): Promise<Provider[]> {
  if (environment.provider !== 'fake') return [];
  return (await import('./app/stub-backend/fake-providers')).fakeProviders;
}

async function start(): Promise<void> {
  const providers = [...appConfig.providers, ...(await fakeProviders())];
  await bootstrapApplication(AppComponent, { ...appConfig, providers });
}

start().catch((error: unknown) => console.error(error));
