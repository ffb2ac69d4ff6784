import { Provider } from '@angular/core';
import { IdentityProvider } from '../core/identity/identity-provider';
import { bind } from '../core/injector/bind';
import { StorageRepository } from '../core/storage/storage.repository';
import { SinglePaymentRepository } from '../pay-per-stay/repositories/single-payment.repository';
import { FlashlightController } from '../stays/repositories/flashlight-controller';
import { ZibPassRepository } from '../subscription/repositories/zib-pass.repository';
import { FakeIdentityProvider } from './accounts/fake-identity.provider';
import { FakeSinglePaymentRepository } from './pay-per-stay/fake-single-payment.repository';
import { FakeFlashlightController } from './stays/fake-flashlight-controller';
import { InMemoryStorageRepository } from './storage/in-memory-storage.repository';
import { FakeZibPassRepository } from './subscription/fake-zib-pass.repository';

/** The app without a backend: these rows win over those of the provider table. In alphabetical order. */
export const fakeProviders: Provider[] = [
  bind(FlashlightController, FakeFlashlightController),
  bind(IdentityProvider, FakeIdentityProvider),
  bind(SinglePaymentRepository, FakeSinglePaymentRepository),
  bind(StorageRepository, InMemoryStorageRepository),
  bind(ZibPassRepository, FakeZibPassRepository),
];
