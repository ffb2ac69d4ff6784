import { Provider } from '@angular/core';
import { IdentityProvider } from '../core/identity/identity-provider';
import { bind } from '../core/injector/bind';
import { StorageRepository } from '../core/storage/storage.repository';
import { FlashlightController } from '../stays/repositories/flashlight-controller';
import { FakeIdentityProvider } from './accounts/fake-identity.provider';
import { FakeFlashlightController } from './stays/fake-flashlight-controller';
import { InMemoryStorageRepository } from './storage/in-memory-storage.repository';

/** The app without a backend: these rows win over those of the provider table. In alphabetical order. */
export const fakeProviders: Provider[] = [
  bind(FlashlightController, FakeFlashlightController),
  bind(IdentityProvider, FakeIdentityProvider),
  bind(StorageRepository, InMemoryStorageRepository),
];
