import { EnvironmentInjector, Injectable, inject, runInInjectionContext } from '@angular/core';
import { takeDeveloperRoute } from '../../../core/routes/developer-route';
import { RouteNames } from '../../../core/routes/route-names';
import { RouteRedirectService } from '../../../core/routes/route-redirect.service';
import { SessionService } from '../../../core/session/session.service';
import { Stop, mandatoryStops } from './first-stops';
import { Patience } from './patience';
import { prompts } from './prompts';
import { SplashExitService } from './splash-exit.service';
import { StartUpWorkService } from './start-up-work.service';

/** Decides where the splash page leads, once it is known who is signed in. */
@Injectable({ providedIn: 'root' })
export class FirstPageService {
  private readonly exit = inject(SplashExitService);
  private readonly injector = inject(EnvironmentInjector);
  private readonly redirect = inject(RouteRedirectService);
  private readonly session = inject(SessionService);
  private readonly work = inject(StartUpWorkService);

  /** The first of these that can be opened is the one. */
  async open(patience: Patience): Promise<void> {
    const developerRoute = takeDeveloperRoute();
    if (developerRoute) this.redirect.setRoute({ route: [developerRoute], isInnerRoute: true });

    const isOpen =
      (await this.stopAt(mandatoryStops, patience)) ||
      (!this.redirect.hasRoute && (await this.stopAt(prompts, patience))) ||
      (await this.followRequest()) ||
      (await this.exit.leaveFor(this.findDestination())) ||
      (await this.exit.leaveForAddress(RouteNames.home.main));
    if (!isOpen) return;
    // A later splash page of this run decides anew.
    this.redirect.clear();
    this.work.destination = undefined;
  }

  private async stopAt(stops: readonly Stop[], patience: Patience): Promise<boolean> {
    for (const stop of stops) {
      const hasStopped = runInInjectionContext(this.injector, stop).catch(() => false);
      if (await patience.spendOn(hasStopped, false)) return true;
    }
    return false;
  }

  /** A push or a link came while the splash page was showing. */
  private async followRequest(): Promise<boolean> {
    if (!this.redirect.hasRoute) return false;
    const { url, options, isInnerRoute, loginRequired } = this.redirect.route;
    if (!isInnerRoute) return this.exit.leaveFor(url, options);
    if (loginRequired && !this.session.isSignedIn()) return false; // it opens after the sign-in
    return this.exit.leaveForAddress(String(url[0]));
  }

  private findDestination(): readonly unknown[] {
    if (!this.session.isSignedIn()) return [RouteNames.landing];
    return this.work.destination ?? [RouteNames.home.main];
  }
}
