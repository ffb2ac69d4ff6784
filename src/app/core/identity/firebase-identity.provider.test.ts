/*
 * Runs the provider with the real Firebase client against a stubbed `fetch`, so that sign-in,
 * sign-out and refusals pass through the library's own code. The signed-in state outlives a single
 * test, which is why each one begins by signing out.
 */
import { TestBed } from '@angular/core/testing';
import { StorageRepository } from '../storage/storage.repository';
import { FirebaseIdentityProvider } from './firebase-identity.provider';
import { IdentityUser } from './identity-user';

const base64 = (record: object): string => btoa(JSON.stringify(record)).replaceAll('=', '');
const inAnHour = Math.floor(Date.now() / 1000) + 3600;
/**
 * Shaped like a JWT, with unpadded parts. It is issued now and ends 3600 seconds later: were now
 * 1000, `iat` would be 1000 and `exp` 4600.
 */
const ID_TOKEN = `${base64({ alg: 'none' })}.${base64({ exp: inAnHour, iat: inAnHour - 3600 })}.signature`;

/** The addresses of the identity service that a sign-in asks, and what they answer. */
function identityService(address: string | URL | Request, request?: RequestInit): Response {
  const path = String(address);
  const body = JSON.parse(String(request?.body ?? '{}')) as { password?: string };
  // Firebase turns this message into `auth/invalid-credential`, the code that does not tell which
  // of the two was wrong.
  if (path.includes('accounts:signInWithPassword') && body.password !== 'right') {
    return Response.json({ error: { code: 400, message: 'INVALID_LOGIN_CREDENTIALS' } }, { status: 400 });
  }
  // After a sign-in the client asks here for the account's details; `providerId` and
  // `emailVerified` in the expectations come from this answer.
  if (path.includes('accounts:lookup')) {
    const email = 'ana@example.com';
    const providerUserInfo = [{ providerId: 'password', email }];
    return Response.json({
      users: [{ localId: 'u1', email, emailVerified: true, createdAt: '0', providerUserInfo }],
    });
  }
  return Response.json({ idToken: ID_TOKEN, refreshToken: 'refresh', expiresIn: '3600', localId: 'u1' });
}

describe('FirebaseIdentityProvider', () => {
  let identity: FirebaseIdentityProvider;

  beforeEach(async () => {
    vi.stubGlobal(
      'fetch',
      vi.fn(async (...args: Parameters<typeof fetch>) => identityService(...args)),
    );
    identity = TestBed.inject(FirebaseIdentityProvider);
    await identity.signOut();
  });

  afterEach(() => vi.unstubAllGlobals());

  it('tells who is signed in, without their tokens, until they sign out', async () => {
    const seen: (IdentityUser | undefined)[] = [];
    const stop = identity.onUserChange((user) => seen.push(user));
    expect(await identity.idToken()).toBeUndefined();

    await identity.signInWithEmailAndPassword('ana@example.com', 'right');
    expect(identity.currentUser()).toMatchObject({ uid: 'u1', providerId: 'password', emailVerified: true });
    expect(JSON.stringify(identity.currentUser())).not.toContain('refresh');
    expect(await identity.idToken()).toBe(ID_TOKEN);

    await identity.signOut();
    expect(identity.currentUser()).toBeUndefined();
    // Listeners are called later than the sign-out resolves, hence the waiting. The first
    // `undefined` is the state at subscription, before anybody signed in.
    await vi.waitFor(() => expect(seen.map((user) => user?.uid)).toEqual([undefined, 'u1', undefined]));
    stop();
  });

  it('knows after a restart who had signed in', async () => {
    await identity.signInWithEmailAndPassword('ana@example.com', 'right');

    // The new injector builds a new provider, but keeps this storage with its `firebaseUser`
    // entry. Without that entry `ready()` would finish without starting the client, and
    // `currentUser()` would stay undefined.
    const onDevice = { provide: StorageRepository, useValue: TestBed.inject(StorageRepository) };
    TestBed.resetTestingModule().configureTestingModule({ providers: [onDevice] });
    const restarted = TestBed.inject(FirebaseIdentityProvider);
    await restarted.ready();

    expect(restarted.currentUser()?.uid).toBe('u1');
  });

  it('names a wrong password, also where the service says less', async () => {
    await expect(identity.signInWithEmailAndPassword('ana@example.com', 'wrong')).rejects.toMatchObject({
      code: 'auth/wrong-password',
    });
  });
});
