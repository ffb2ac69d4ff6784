import { Injectable, computed, inject, signal } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { User } from '../../accounts/records/user';
import { AuthRepository } from '../../accounts/repositories/auth.repository';
import { AnalyticsRepository } from '../analytics/analytics.repository';
import { sleep } from '../time/sleep';
import { IdentityProvider } from '../identity/identity-provider';
import { IdentityUser } from '../identity/identity-user';
import { appInjector } from '../injector/app-injector';
import { RouteNames } from '../routes/route-names';
import { STORAGE_KEYS, StorageKey } from '../storage/storage-keys';
import { StorageRepository } from '../storage/storage.repository';
import { SignalStore } from '../store/signal-store';
import { HelpDesk } from './help-desk.port';
import { UserData } from './user-data';

export enum SignStatus {
  /** Nobody has looked yet. */
  pristine = 0,
  authenticated = 1,
  unauthenticated = 2,
}

interface SessionState {
  readonly signStatus: SignStatus;
  readonly currentUser?: User;
  readonly firebaseUser?: IdentityUser;
}

const NOBODY: SessionState = {
  signStatus: SignStatus.unauthenticated,
  currentUser: undefined,
  firebaseUser: undefined,
};

/** Seconds to wait before asking again for a user that the backend doesn't know yet. */
const USER_RETRY_SECONDS = [1, 2, 3, 4, 5];

/** Who is signed in. */
@Injectable({ providedIn: 'root' })
export class SessionService extends SignalStore<SessionState> {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly auth = inject(AuthRepository);
  private readonly identity = inject(IdentityProvider);
  private readonly navigation = inject(NavController);
  private readonly storage = inject(StorageRepository);
  private readonly userData = inject(UserData);

  readonly currentUser = this.select('currentUser');
  readonly getFirebaseUser = this.select('firebaseUser');
  readonly isSignedIn = computed(() => this.state().signStatus === SignStatus.authenticated);
  readonly isSessionPristine = computed(() => this.state().signStatus === SignStatus.pristine);
  readonly getCurrentUserEmail = computed(() => this.currentUser()?.email ?? '');
  readonly getPhoneNumber = computed(() => this.currentUser()?.phoneNumber);
  readonly isAccountVerified = computed(() => this.currentUser()?.accountVerified === true);
  readonly isRegisteredWithEmail = computed(() => this.currentUser()?.registeredWithEmail === true);

  /** How long the loyalty programme's offer runs, as its pages say it. */
  readonly kmvMonthsVariation = signal('2 meses');

  /** Looks the session up; true when there is a user. `accountVerified` knows better than an answer on its way. */
  async refetchSession({ accountVerified }: { accountVerified?: boolean } = {}): Promise<boolean> {
    try {
      this.clearAll();
      await this.identity.ready();
      const firebaseUser = this.identity.currentUser();
      if (firebaseUser) {
        void this.storage.setStorage('firebaseUser', firebaseUser);
        this.setState({ signStatus: SignStatus.authenticated, firebaseUser });
      }

      const user = await this.findUser();
      const newUid = this.identity.currentUser()?.uid;
      if (newUid && newUid !== firebaseUser?.uid) return false; // somebody else meanwhile: their own look-up counts
      if (!user) {
        this.setState(NOBODY);
        return false;
      }
      this.analytics.identifyUser(user);
      this.set('currentUser', accountVerified === undefined ? user : new User({ ...user, accountVerified }));
      return true;
    } catch {
      return false;
    }
  }

  /** Nobody has signed in on this device. Known at once, while `isSignedIn` may still be on its way. */
  async isGuest(): Promise<boolean> {
    if (this.getFirebaseUser()) return false;
    await this.identity.ready().catch(() => undefined);
    return this.identity.currentUser() === undefined;
  }

  async signOut({
    urlToRedirect = RouteNames.landing,
    shouldRedirect = true,
  }: { urlToRedirect?: string; shouldRedirect?: boolean } = {}): Promise<void> {
    await this.auth.signOut();
    appInjector.get(HelpDesk).logout();
    await this.clearStorageAfterTheSignOut();
    this.forgetUser();
    // No way leads back to what they were looking at.
    if (shouldRedirect)
      await this.navigation.navigateRoot(urlToRedirect, { animated: true, replaceUrl: true });
  }

  /** The app goes on with nobody signed in; also when the identity provider ended the session by itself. */
  forgetUser(): void {
    this.clearAll();
    this.userData.clearChoices();
    this.setState(NOBODY);
  }

  /** Clears what the features hold about the user. */
  clearAll(): void {
    this.userData.clear();
  }

  async clearStorageAfterTheSignOut(): Promise<void> {
    const keys = (Object.keys(STORAGE_KEYS) as StorageKey[]).filter(
      (key) => STORAGE_KEYS[key].shouldDeleteOnUserSignOut,
    );
    await Promise.allSettled(keys.map((key) => this.storage.deleteFromStorage(key)));
  }

  protected override getInitialState(): SessionState {
    return { signStatus: SignStatus.pristine };
  }

  private async findUser(): Promise<User | undefined> {
    for (const seconds of [0, ...USER_RETRY_SECONDS]) {
      if (seconds) await sleep(seconds * 1000);
      const user = (await this.auth.getSignedInUser()).extract();
      if (user?.id) return user;
      if (!this.identity.currentUser()) return undefined; // they have signed out: nobody is to be waited for
    }
    return undefined;
  }
}
