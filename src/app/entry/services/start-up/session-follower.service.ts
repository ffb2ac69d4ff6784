import { Injectable, inject } from '@angular/core';
import { IdentityProvider } from '../../../core/identity/identity-provider';
import { IdentityUser } from '../../../core/identity/identity-user';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { sleep } from '../../../core/time/sleep';
import { LoadingItemsService } from './loading-items.service';
import { StartUpWorkService } from './start-up-work.service';
import { StoredSessionService } from './stored-session.service';

const IDENTITY_RETRY_MS = 5000;

/** What the identity provider said: this user is signed in, or nobody. */
interface Notice {
  readonly user?: IdentityUser;
}

/**
 * Keeps the session in step with whoever the identity provider says is signed in, for the whole run of the app and on
 * whatever page. One change at a time; of those that come meanwhile, the last one counts. What the backend is still
 * asked for somebody who has gone holds nobody up.
 */
@Injectable({ providedIn: 'root' })
export class SessionFollowerService {
  private readonly connectivity = inject(ConnectivityState);
  private readonly identity = inject(IdentityProvider);
  private readonly items = inject(LoadingItemsService);
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly storedSession = inject(StoredSessionService);
  private readonly work = inject(StartUpWorkService);

  private isListening = false;
  private latest?: Notice;
  private isServing = false;
  private servedUid?: string;
  private giveWay: () => void = () => undefined;

  private tellFirst: () => void = () => undefined;
  /** Until the identity provider speaks, and while a change is being handled. */
  private busy?: Promise<void> = new Promise((resolve) => (this.tellFirst = resolve));

  start(): void {
    if (this.isListening) return;
    this.isListening = true;
    void this.listen();
  }

  /** Ends when everything is done for whoever is signed in now. */
  async settled(): Promise<void> {
    while (this.busy) await this.busy;
  }

  private async listen(): Promise<void> {
    const isReady = (): Promise<boolean> =>
      this.identity.ready().then(
        () => true,
        () => false,
      );
    while (!(await isReady())) await sleep(IDENTITY_RETRY_MS);
    this.identity.onUserChange((user) => this.takeNotice(user));
  }

  private takeNotice(user: IdentityUser | undefined): void {
    if (this.latest && this.latest.user?.uid === user?.uid) return;
    this.latest = { user };
    this.giveWay();
    if (this.isServing) return;
    this.busy = this.serveAll();
    this.tellFirst();
  }

  private async serveAll(): Promise<void> {
    this.isServing = true;
    let served: Notice | undefined;
    while (this.latest && this.latest !== served) {
      served = this.latest;
      await this.serve(served).catch(() => undefined);
    }
    this.isServing = false;
    this.busy = undefined;
    if (this.session.currentUser() && this.connectivity.isConnected()) void this.renewStoredUser(served);
  }

  private async serve(notice: Notice): Promise<void> {
    const { user } = notice;
    const formerUid = await this.findFormerUid();
    if (formerUid !== undefined && formerUid !== user?.uid) {
      this.session.forgetUser();
      await this.session.clearStorageAfterTheSignOut();
    }
    this.servedUid = user?.uid;

    await this.items.follow('userSession', async () => {
      if (!this.connectivity.isConnected()) await this.storedSession.restore();
    });
    if (!user || !this.connectivity.isConnected() || notice !== this.latest) return;
    const isOutdated = new Promise<void>((resolve) => (this.giveWay = resolve));
    await Promise.race([this.welcome(user, notice), isOutdated]);
  }

  private async welcome(user: IdentityUser, notice: Notice): Promise<void> {
    const isFound = await this.items.follow('userData', () => this.findSession(user));
    if (notice !== this.latest) return;
    if (isFound) await this.work.run();
    else await this.identity.signOut(); // else nobody would hear of the same user signing in anew
  }

  private async findSession({ uid }: IdentityUser): Promise<boolean> {
    const isThere = this.session.currentUser() && this.session.getFirebaseUser()?.uid === uid;
    if (isThere) return true;
    if (!(await this.session.refetchSession())) return false;
    // With the backend in trouble, the device knows more of the user than the identity provider does.
    if (!this.session.currentUser()?.updated) await this.storedSession.restore();
    return true;
  }

  /** For whom the app has worked so far; at start, whom the device remembers. */
  private async findFormerUid(): Promise<string | undefined> {
    const uid = this.servedUid ?? this.session.getFirebaseUser()?.uid;
    // Without a network the identity provider's silence says nothing about them.
    if (uid !== undefined || !this.connectivity.isConnected()) return uid;
    return (await this.storage.read('firebaseUser'))?.uid;
  }

  /** Nobody waits for it. */
  private async renewStoredUser(served: Notice | undefined): Promise<void> {
    const renew = (): Promise<void> => this.storedSession.renew(() => this.latest === served);
    await this.items.follow('userData', renew).catch(() => undefined);
  }
}
