import {
  DOCUMENT,
  EnvironmentProviders,
  inject,
  makeEnvironmentProviders,
  provideAppInitializer,
} from '@angular/core';
import { AngularDelegate, ConfigToken, provideComponentInputBinding } from '@ionic/angular/common';
import type { provideIonicAngular } from '@ionic/angular/provide';
import { initialize } from '@ionic/core/components';

/**
 * Ionic's own `provideIonicAngular` without the modals and popovers that it always brings along: 80 kB that the first
 * page doesn't need. Modals come with `ui/modal/modal-controller.ts`.
 */
export function provideIonic(config: Parameters<typeof provideIonicAngular>[0]): EnvironmentProviders {
  return makeEnvironmentProviders([
    { provide: ConfigToken, useValue: config },
    provideAppInitializer(() => {
      inject(DOCUMENT).documentElement.classList.add('ion-ce'); // its styles hide the parts without this
      initialize(config);
    }),
    provideComponentInputBinding(),
    AngularDelegate,
  ]);
}
