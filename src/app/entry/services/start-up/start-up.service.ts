import { EnvironmentInjector, Injectable, inject, runInInjectionContext } from '@angular/core';
import { Router } from '@angular/router';
import { PhoneNetwork } from '../../../core/device/phone-network';
import { RouteNames } from '../../../core/routes/route-names';
import { appInjector } from '../../../core/injector/app-injector';
import { SessionService } from '../../../core/session/session.service';
import { sleep } from '../../../core/time/sleep';
import { FirstPageService } from './first-page.service';
import { offerUpdate } from './first-stops';
import { LoadingItemsService } from './loading-items.service';
import { MapParksLoaderService } from './map-parks-loader.service';
import { Patience } from './patience';
import { SessionFollowerService } from './session-follower.service';
import { SlowStartWatchService } from './slow-start-watch.service';
import { SplashExitService } from './splash-exit.service';
import { StoredSessionService } from './stored-session.service';

const LONGEST_VERSION_CHECK_MS = 5000;
/** Then the splash page leads on with what is known. */
const LONGEST_START_MS = 20_000;
const RETRY_MS = 3000;

/** The way from the splash page to the first page. */
@Injectable({ providedIn: 'root' })
export class StartUpService {
  private readonly exit = inject(SplashExitService);
  private readonly firstPage = inject(FirstPageService);
  private readonly follower = inject(SessionFollowerService);
  private readonly injector = inject(EnvironmentInjector);
  private readonly items = inject(LoadingItemsService);
  private readonly network = inject(PhoneNetwork);
  private readonly parks = inject(MapParksLoaderService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly storedSession = inject(StoredSessionService);
  private readonly watch = inject(SlowStartWatchService);

  private leading?: Promise<void>;

  /** For every splash page: an address that leads nowhere opens one in the middle of a run too. */
  leadOn(): Promise<void> {
    this.leading ??= this.lead().finally(() => (this.leading = undefined));
    return this.leading;
  }

  private async lead(): Promise<void> {
    const patience = new Patience(this.loseInTime());
    const { isSlow, end } = this.watch.begin();
    this.loadFirstPages();

    await this.learnWhetherOnline();
    const hasOfferedUpdate = await this.offerUpdate();
    this.follower.start();
    const parks = this.parks.load();
    if (!hasOfferedUpdate) {
      await this.findSession(patience);
      await Promise.race([isSlow, parks.then((areLoaded) => (areLoaded ? undefined : isSlow))]);
      await this.openFirstPage(patience);
    }
    end();
  }

  /** What the user reads over the splash page, new terms, is not taken from them. */
  private async loseInTime(): Promise<void> {
    await sleep(LONGEST_START_MS);
    const { ModalController } = await import('../../../ui/modal/modal-controller');
    const modal = await appInjector.get(ModalController).getTop();
    if (!modal) return;
    await modal.onDidDismiss();
    await sleep(RETRY_MS); // for what their answer sets off
  }

  /** Their code arrives while the backend is asked for other things. */
  private loadFirstPages(): void {
    const firstPages: unknown[] = [RouteNames.landing, RouteNames.home.main];
    for (const { path, loadComponent } of this.router.config) {
      if (firstPages.includes(path)) void Promise.resolve(loadComponent?.()).catch(() => undefined);
    }
  }

  /** The connectivity store asked the phone first: once this answer is there, it has its own. */
  private async learnWhetherOnline(): Promise<void> {
    await Promise.race([this.network.getStatus().catch(() => undefined), sleep(1000)]);
  }

  /** A late answer still counts, as long as the splash page shows. */
  private async offerUpdate(): Promise<boolean> {
    const check = (): Promise<boolean> => runInInjectionContext(this.injector, offerUpdate);
    const isOffered = this.items.follow('breakingVersion', check).catch(() => false);
    return Promise.race([isOffered, sleep(LONGEST_VERSION_CHECK_MS).then(() => false)]);
  }

  private async findSession(patience: Patience): Promise<void> {
    const isFound = this.follower.settled().then(() => true);
    const isInTime = await patience.spendOn(isFound, false);
    if (!isInTime && !this.session.currentUser()) await this.storedSession.restore();
  }

  private async openFirstPage(patience: Patience): Promise<void> {
    await this.firstPage.open(patience);
    while (this.exit.isOpen) {
      await sleep(RETRY_MS); // not even the home page's code has arrived
      await this.firstPage.open(patience);
    }
  }
}
