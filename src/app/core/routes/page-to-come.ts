import { Route, Routes } from '@angular/router';

/** An address whose page isn't built yet: it opens a page that says so and leads back. */
export function pageToCome(path: string, pageName: string): Route {
  return {
    path,
    data: { pageName },
    loadComponent: () =>
      import('../../ui/not-built-yet/not-built-yet.page').then((page) => page.NotBuiltYetPage),
  };
}

/** Nobody is led to such a page unasked. */
export function isPageToCome(routes: Routes, path: unknown): boolean {
  return routes.some((route) => route.path === path && route.data?.['pageName'] !== undefined);
}
