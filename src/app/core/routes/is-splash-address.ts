import { RouteNames } from './route-names';

/** Whether the splash page shows, or is about to: the root address leads there. A query or fragment changes nothing. */
export function isSplashAddress(url: string): boolean {
  const [path] = url.split(/[?#;]/);
  return path === '/' || path === `/${RouteNames.splashScreen}`;
}
