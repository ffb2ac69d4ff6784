import { allRouteNames, RouteNames } from './route-names';

const KEY = 'devRoute';

/**
 * Whoever develops a page opens the app at its address. The app still starts as it does for drivers: the splash page
 * comes first, finds the session and then leads there. An address with "as=" opens its page at once.
 */
export function keepDeveloperRoute(): void {
  const { pathname, search, hash } = location;
  const name = pathname.slice(1);
  if (!allRouteNames.includes(name) || name === RouteNames.splashScreen) {
    localStorage.removeItem(KEY);
  } else if (!new URLSearchParams(search).has('as')) {
    localStorage.setItem(KEY, pathname + search + hash);
    history.replaceState(null, '', `/${RouteNames.splashScreen}`);
  }
}

/** Gives the address once. */
export function takeDeveloperRoute(): string | undefined {
  const address = localStorage.getItem(KEY) ?? undefined;
  localStorage.removeItem(KEY);
  return address;
}
