import { Injectable } from '@angular/core';
import { NavigationExtras } from '@angular/router';

export interface RedirectRequest {
  /** The route's commands; for an inner route its address alone. */
  readonly route: readonly unknown[];
  readonly options?: NavigationExtras;
  readonly isInnerRoute?: boolean;
  readonly loginRequired?: boolean;
}

export interface PendingRoute extends Omit<RedirectRequest, 'route'> {
  readonly url: readonly unknown[];
}

const NOTHING: RedirectRequest = { route: [] };

/** Holds where a push wants to lead while the splash page still decides; the splash page follows it. */
@Injectable({ providedIn: 'root' })
export class RouteRedirectService {
  private held = NOTHING;

  get hasRoute(): boolean {
    return this.held.route.length > 0;
  }

  get route(): PendingRoute {
    const { route, ...rest } = this.held;
    return { url: route, ...rest };
  }

  setRoute(request: RedirectRequest): void {
    this.held = request;
  }

  clear(): void {
    this.held = NOTHING;
  }
}
