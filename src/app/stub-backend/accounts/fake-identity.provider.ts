/*
 * Presents the user in `StubState` as an identity. Nothing about the user is stored here: reads
 * convert the current user, and signing in, signing out or deleting writes to the state, from
 * where listeners hear of it. A change made directly in the state therefore reaches them in the
 * same way as one made through this class.
 */
import { Injectable, inject } from '@angular/core';
import { asapScheduler, distinctUntilChanged, observeOn } from 'rxjs';
import { User } from '../../accounts/records/user';
import { IdentityError, IdentityProvider } from '../../core/identity/identity-provider';
import { IdentityUser } from '../../core/identity/identity-user';
import { StubState } from '../stub-state';
import { SIGN_IN_PASSWORD, stubUser } from './stub-account';

/** Follows the stub's account: whoever is signed in there is signed in here. */
@Injectable({ providedIn: 'root' })
export class FakeIdentityProvider extends IdentityProvider {
  private readonly state = inject(StubState);
  /**
   * Fixed when the service is created, so every identity it hands out carries the same creation
   * time.
   */
  private readonly creationTime = new Date().toUTCString();

  override async ready(): Promise<void> {
    // What is held in memory is known at once.
  }

  override currentUser(): IdentityUser | undefined {
    return this.identityOf(this.state.user);
  }

  override async idToken(): Promise<string | undefined> {
    // Gives undefined when nobody is signed in, because `&&` then returns its left side.
    return this.state.user && 'stub-token';
  }

  override onUserChange(listener: (user: IdentityUser | undefined) => void): () => void {
    const changes = this.state.userChanges.pipe(
      distinctUntilChanged((before, now) => before?.email === now?.email), // an edited profile is no new user
      observeOn(asapScheduler),
    );
    const subscription = changes.subscribe((user) => listener(this.identityOf(user)));
    return () => subscription.unsubscribe();
  }

  override async signInWithEmailAndPassword(email: string, password: string): Promise<IdentityUser> {
    // Thrown before the state changes. With the right password any address is accepted, since the
    // user is simply created below.
    if (password !== SIGN_IN_PASSWORD) throw new IdentityError('auth/wrong-password', 400);
    return this.createUserWithEmailAndPassword(email);
  }

  override async createUserWithEmailAndPassword(email: string): Promise<IdentityUser> {
    const user = stubUser(email);
    this.state.user = user;
    return this.identityOf(user);
  }

  override async deleteCurrentUser(): Promise<void> {
    this.state.user = undefined;
  }

  override async signOut(): Promise<void> {
    this.state.user = undefined;
  }

  /**
   * The overloads spare callers who surely have a user a check for undefined.
   */
  private identityOf(user: User): IdentityUser;
  private identityOf(user: User | undefined): IdentityUser | undefined;
  private identityOf(user: User | undefined): IdentityUser | undefined {
    if (!user) return undefined;
    const email = user.email ?? null;
    // An empty phone number becomes null because of `||`, while `??` replaces just null and
    // undefined and so would keep an empty name.
    return {
      uid: user.id ?? '',
      email,
      displayName: user.name ?? null,
      emailVerified: user.accountVerified === true,
      phoneNumber: user.phoneNumber || null,
      providerData: [{ providerId: 'password', email }],
      providerId: 'password',
      metadata: { creationTime: this.creationTime },
    };
  }
}
