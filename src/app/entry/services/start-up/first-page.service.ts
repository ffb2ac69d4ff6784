import { EnvironmentInjector, Injectable, inject, runInInjectionContext } from '@angular/core';
import { Router, UrlTree } from '@angular/router';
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
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly work = inject(StartUpWorkService);

  /** The first of these that can be opened is the one. */
  async open(patience: Patience): Promise<void> {
    const developerRoute = takeDeveloperRoute();
    if (developerRoute) this.redirect.setRoute({ route: [developerRoute], isInnerRoute: true });

    const isStopped = await this.stopAt(mandatoryStops, patience);
    const isOpen =
      isStopped ||
      (!this.redirect.hasRoute && (await this.stopAt(prompts, patience))) ||
      (await this.openRequested()) ||
      (await this.exit.leaveFor(this.findDestination())) ||
      (await this.exit.leaveForAddress(RouteNames.home.main));
    if (!isOpen) return;
    this.work.destination = undefined; // a later splash page of this run decides anew
    const late = this.takeRequested();
    if (late && !isStopped) await this.router.navigateByUrl(late);
  }

  private async stopAt(stops: readonly Stop[], patience: Patience): Promise<boolean> {
    for (const stop of stops) {
      const hasStopped = runInInjectionContext(this.injector, stop).catch(() => false);
      if (await patience.spendOn(hasStopped, false)) return true;
    }
    return false;
  }

  private async openRequested(): Promise<boolean> {
    const requested = this.takeRequested();
    return requested !== undefined && this.exit.leaveForAddress(requested);
  }

  /** Where a push or a link wants to lead that came while the splash page was showing. It is told once. */
  private takeRequested(): UrlTree | undefined {
    if (!this.redirect.hasRoute) return undefined;
    const { url, options, isInnerRoute, loginRequired } = this.redirect.route;
    this.redirect.clear();
    if (loginRequired && !this.session.isSignedIn()) return undefined; // it opens after the sign-in
    return isInnerRoute ? this.router.parseUrl(String(url[0])) : this.router.createUrlTree([...url], options);
  }

  private findDestination(): readonly unknown[] {
    if (!this.session.isSignedIn()) return [RouteNames.landing];
    return this.work.destination ?? [RouteNames.home.main];
  }
}
