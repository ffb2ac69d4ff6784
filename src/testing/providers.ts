import { Provider, EnvironmentProviders } from '@angular/core';
import { provideRouter } from '@angular/router';
import { PhoneNetwork } from '../app/core/device/phone-network';
import { ports } from '../app/ports';
import { provideIonic } from '../app/provide-ionic';
import { providerTable } from '../app/provider-table';
import { fakeProviders } from '../app/stub-backend/fake-providers';
import './browser-gaps';

/** Says nothing: what the app does at the start of a network would run on beside a test, and outlive it. */
const silentNetwork: PhoneNetwork = {
  getStatus: () => new Promise(() => undefined),
  onChange: () => undefined,
};

/** What every unit test starts from: the app on its stubs. A test gives the class it is about by itself. */
const providers: (Provider | EnvironmentProviders)[] = [
  provideIonic({
    mode: 'ios',
    animated: false,
    innerHTMLTemplatesEnabled: true,
    useSetInputAPI: true,
  }),
  provideRouter([]),
  ...ports,
  ...providerTable,
  ...fakeProviders,
  { provide: PhoneNetwork, useValue: silentNetwork },
];

export default providers;
