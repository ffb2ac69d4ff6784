import { Route } from '@angular/router';

/** An address whose page isn't built yet: it opens a page that says so and leads back. */
export function pageToCome(path: string, pageName: string): Route {
  return {
    path,
    data: { pageName },
    loadComponent: () =>
      import('../../ui/not-built-yet/not-built-yet.page').then((page) => page.NotBuiltYetPage),
  };
}
