import {
  EnvironmentInjector,
  EnvironmentProviders,
  ProviderToken,
  inject,
  provideEnvironmentInitializer,
} from '@angular/core';

let root: (() => EnvironmentInjector) | undefined;

/**
 * The root injector, for code that is not built by injection (failures, pure functions)
 * and for services that need one another and so can't ask in their constructors.
 */
export const appInjector = {
  get isReady(): boolean {
    return root !== undefined;
  },
  get<T>(token: ProviderToken<T>): T {
    if (!root) throw new Error('appInjector was read before the app was created');
    return root().get(token);
  },
};

export function provideAppInjector(): EnvironmentProviders {
  return provideEnvironmentInitializer(() => {
    const injector = inject(EnvironmentInjector);
    root = () => injector;
  });
}

/** For unit tests, each of which has an injector of its own. */
export function useInjectorOfEachTest(current: () => EnvironmentInjector): void {
  root = current;
}
