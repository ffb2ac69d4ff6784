import { EnvironmentInjector, Injectable, inject, runInInjectionContext } from '@angular/core';
import { Router } from '@angular/router';
import { PhoneNetwork } from '../../../core/device/phone-network';
import { RouteNames } from '../../../core/routes/route-names';
import { appInjector } from '../../../core/injector/app-injector';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { sleep } from '../../../core/time/sleep';
import { startToBeOver } from '../../../core/time/start-to-be-over';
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
  private readonly storage = inject(StorageRepository);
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
    void this.loadFirstPages();

    await this.learnWhetherOnline();
    const hasOfferedUpdate = await this.offerUpdate();
    this.follower.start();
    const parks = this.parks.load();
    if (!hasOfferedUpdate) {
      await this.findSession(patience).catch(() => undefined); // without one, the landing page opens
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

  /** The code of the likely one arrives while the backend is asked for other things; the other one's follows later. */
  private async loadFirstPages(): Promise<void> {
    const isSomebodyKnown = (await this.storage.getStorage('firebaseUser')).isRight();
    const firstPages = [RouteNames.landing, RouteNames.home.main];
    if (isSomebodyKnown) firstPages.reverse();
    for (const page of firstPages) {
      const route = this.router.config.find(({ path }) => path === page);
      await Promise.resolve(route?.loadComponent?.()).catch(() => undefined);
      await startToBeOver();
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
