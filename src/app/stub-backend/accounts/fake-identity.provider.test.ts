/*
 * Signs users in and out, both through the shared state and through the provider, and checks which
 * e-mail addresses a listener gets to see and in what order.
 */
import { TestBed } from '@angular/core/testing';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { StubState } from '../stub-state';
import { SIGN_IN_PASSWORD, stubUser } from './stub-account';

describe('FakeIdentityProvider', () => {
  it('reports everybody who signs in or out of the stub’s account', async () => {
    const identity = TestBed.inject(IdentityProvider);
    const state = TestBed.inject(StubState);
    const seen: (string | null | undefined)[] = [];
    const stop = identity.onUserChange((user) => seen.push(user?.email));

    state.user = stubUser('ana@example.com');
    expect(identity.currentUser()).toMatchObject({ uid: '123', emailVerified: true });
    // A new object with the same address must not be reported again, hence the single entry for it
    // below.
    state.user = stubUser('ana@example.com');
    await identity.signOut();
    expect(state.user).toBeUndefined();
    await identity.signInWithEmailAndPassword('rui@example.com', SIGN_IN_PASSWORD);

    // Listeners are told asynchronously, so the list may not be complete yet at this point.
    await vi.waitFor(() =>
      expect(seen).toEqual([undefined, 'ana@example.com', undefined, 'rui@example.com']),
    );
    stop();
  });
});
