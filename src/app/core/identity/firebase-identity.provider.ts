/*
 * Answers who is signed in by way of a Firebase client that is started once and shared. The stored
 * `firebaseUser` entry decides whether `ready`, `idToken` and `onUserChange` start it; signing in
 * or up, signing out and deleting go through `ask`, which starts it regardless and translates
 * refusals. A successful sign-in writes the entry, a sign-out or deletion removes it.
 * `currentUser` is synchronous and reads only a started client, so `ready` has to finish first.
 */
import { Injectable, inject } from '@angular/core';
import type { Auth, User, UserCredential } from 'firebase/auth';
import { ReplaySubject, asapScheduler, distinctUntilChanged, observeOn } from 'rxjs';
import { StorageRepository } from '../storage/storage.repository';
import { IdentityError, IdentityProvider } from './identity-provider';
import { IdentityUser } from './identity-user';

type FirebaseAuth = typeof import('./firebase-auth') & { readonly auth: Auth };

/**
 * Firebase Authentication. Its client, an eighth of what the first page would load, is fetched with the first question
 * that only it can answer: whoever has not signed in on this phone is nobody without asking.
 */
@Injectable({ providedIn: 'root' })
export class FirebaseIdentityProvider extends IdentityProvider {
  private readonly storage = inject(StorageRepository);
  /**
   * Holds the latest user, so a listener that comes late still hears the present state.
   */
  private readonly users = new ReplaySubject<IdentityUser | undefined>(1);

  private auth?: Auth;
  private starting?: Promise<FirebaseAuth>;

  override async ready(): Promise<void> {
    await this.firebaseOfUser();
  }

  override currentUser(): IdentityUser | undefined {
    return plainRecord(this.auth?.currentUser);
  }

  override async idToken(): Promise<string | undefined> {
    return (await this.firebaseOfUser())?.auth.currentUser?.getIdToken();
  }

  override onUserChange(listener: (user: IdentityUser | undefined) => void): () => void {
    this.firebaseOfUser().then(
      (firebase) => {
        // Without a client nothing else would emit, and the listener would wait for its first call
        // until somebody signs in.
        if (!firebase) this.users.next(undefined);
      },
      (error: unknown) => console.error('The identity provider could not be started', error),
    );
    // Compares by `uid` alone: a changed name or a verified e-mail address does not call the
    // listener. The scheduler delays each call until the running code is done, so the caller
    // already holds the function that unsubscribes.
    const changes = this.users.pipe(
      distinctUntilChanged((before, now) => before?.uid === now?.uid),
      observeOn(asapScheduler),
    );
    const subscription = changes.subscribe(listener);
    return () => subscription.unsubscribe();
  }

  override signInWithEmailAndPassword(email: string, password: string): Promise<IdentityUser> {
    return this.signedIn((firebase) => firebase.signInWithEmailAndPassword(firebase.auth, email, password));
  }

  override createUserWithEmailAndPassword(email: string, password: string): Promise<IdentityUser> {
    return this.signedIn((firebase) =>
      firebase.createUserWithEmailAndPassword(firebase.auth, email, password),
    );
  }

  override deleteCurrentUser(): Promise<void> {
    return this.ask(async ({ auth, deleteUser }) => {
      // Firebase goes first: if it refuses, the entry stays, and the next start still asks the
      // client about this user.
      if (auth.currentUser) await deleteUser(auth.currentUser);
      await this.storage.deleteFromStorage('firebaseUser');
    });
  }

  override signOut(): Promise<void> {
    return this.ask(async ({ auth, signOut }) => {
      await signOut(auth);
      await this.storage.deleteFromStorage('firebaseUser');
    });
  }

  private async signedIn(signIn: (firebase: FirebaseAuth) => Promise<UserCredential>): Promise<IdentityUser> {
    const user = plainRecord((await this.ask(signIn)).user);
    // `firebaseOfUser` looks only at whether this entry can be read; the user itself comes from
    // Firebase.
    await this.storage.setStorage('firebaseUser', user);
    return user;
  }

  private async firebaseOfUser(): Promise<FirebaseAuth | undefined> {
    // A client already starting counts as known, since during a first sign-in the entry is not
    // written yet.
    const isKnown = this.starting !== undefined || (await this.storage.getStorage('firebaseUser')).isRight();
    return isKnown ? this.firebase() : undefined;
  }

  private async ask<Answer>(question: (firebase: FirebaseAuth) => Promise<Answer>): Promise<Answer> {
    try {
      return await question(await this.firebase());
    } catch (error) {
      throw refusalOf(error);
    }
  }

  private firebase(): Promise<FirebaseAuth> {
    // The promise is stored before anything is awaited, so questions asked at the same time share
    // one start.
    return (this.starting ??= this.start().catch((error: unknown) => {
      this.starting = undefined; // without a network the client may not have arrived: the next question tries again
      throw error;
    }));
  }

  private async start(): Promise<FirebaseAuth> {
    const firebase = await import('./firebase-auth');
    this.auth = await firebase.startFirebaseAuth();
    // `startFirebaseAuth` has waited for the restored state, so the first user emitted here is the
    // settled one, not a passing "nobody".
    this.auth.onAuthStateChanged((user) => this.users.next(plainRecord(user)));
    return { ...firebase, auth: this.auth };
  }
}

/**
 * Lets `signedIn` pass a certain user and get a certain record back, without a check for
 * undefined.
 */
function plainRecord(user: User): IdentityUser;
function plainRecord(user: User | null | undefined): IdentityUser | undefined;
function plainRecord(user: User | null | undefined): IdentityUser | undefined {
  if (!user) return undefined;
  const { uid, email, displayName, emailVerified, phoneNumber, metadata } = user;
  return {
    uid,
    email,
    displayName,
    emailVerified,
    phoneNumber,
    providerData: user.providerData.map(({ providerId, email }) => ({ providerId, email })),
    providerId: user.providerData[0]?.providerId ?? '',
    metadata: { creationTime: metadata.creationTime },
  };
}

/** Projects that hide which addresses have an account answer a wrong address and a wrong password alike. */
const SAME_REFUSAL: Readonly<Record<string, string>> = { 'auth/invalid-credential': 'auth/wrong-password' };

/**
 * An error without a text code, such as a failed import, passes unchanged.
 * `auth/invalid-credential` becomes an `IdentityError` with `auth/wrong-password`; codes not in
 * the table keep their name.
 */
function refusalOf(error: unknown): unknown {
  const { code, status } = error as { code?: unknown; status?: unknown };
  if (typeof code !== 'string') return error;
  return new IdentityError(SAME_REFUSAL[code] ?? code, typeof status === 'number' ? status : undefined);
}
