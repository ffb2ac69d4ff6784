import { Provider, EnvironmentProviders } from '@angular/core';
import { provideRouter } from '@angular/router';
import { provideIonicAngular } from '@ionic/angular/provide';
import { ports } from '../app/ports';
import { providerTable } from '../app/provider-table';
import { fakeProviders } from '../app/stub-backend/fake-providers';
import './browser-gaps';

/** What every unit test starts from: the app on its stubs. A test gives the class it is about by itself. */
const providers: (Provider | EnvironmentProviders)[] = [
  provideIonicAngular({
    mode: 'ios',
    animated: false,
    innerHTMLTemplatesEnabled: true,
    useSetInputAPI: true,
  }),
  provideRouter([]),
  ...ports,
  ...providerTable,
  ...fakeProviders,
];

export default providers;
