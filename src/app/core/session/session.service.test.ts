/*
 * Tests the session's look-up and sign-out against a mocked backend, identity provider and
 * user-data registry, while the session service itself is real. The cases cover a user found at
 * once, the retries with faked time, a user who changes during the look-up, and a sign-out that
 * succeeds or is refused.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { User } from '../../accounts/records/user';
import { AuthRepository } from '../../accounts/repositories/auth.repository';
import { AnalyticsRepository } from '../analytics/analytics.repository';
import { Just, Maybe, Nothing } from '../either/maybe';
import { IdentityProvider } from '../identity/identity-provider';
import { StorageRepository } from '../storage/storage.repository';
import { SessionService, SignStatus } from './session.service';
import { UserData } from './user-data';

const ana = new User({ id: '7', email: 'ana@example.com', accountVerified: false });

describe('SessionService', () => {
  const getSignedInUser = vi.fn<() => Promise<Maybe<User>>>();
  const signOut = vi.fn(async () => undefined);
  // Stands for a user whom the identity provider knows throughout. Were it to answer undefined,
  // the look-up would stop after its first empty answer instead of retrying.
  const identityUser = vi.fn(() => ({ uid: '7' }));
  const userData = { clear: vi.fn(), clearChoices: vi.fn() };
  let session: SessionService;

  beforeEach(() => {
    // Forgets the recorded calls but keeps the implementations, so the identity user goes on
    // answering in each test.
    vi.clearAllMocks();
    TestBed.configureTestingModule({
      providers: [
        { provide: AuthRepository, useValue: { getSignedInUser, signOut } },
        { provide: IdentityProvider, useValue: { ready: async () => undefined, currentUser: identityUser } },
        { provide: UserData, useValue: userData },
      ],
    });
    session = TestBed.inject(SessionService);
  });

  // Runs after a failed test too, so faked time can't leak into the next one.
  afterEach(() => vi.useRealTimers());

  it('finds the user at once and tells analytics who it is', async () => {
    const identify = vi.spyOn(TestBed.inject(AnalyticsRepository), 'identifyUser');
    getSignedInUser.mockResolvedValue(Just(ana));

    // The record says unverified; the argument overrides it in the stored copy, while analytics
    // gets the record as it came.
    expect(await session.refetchSession({ accountVerified: true })).toBe(true);

    expect(session.isSignedIn()).toBe(true);
    expect(session.isAccountVerified()).toBe(true);
    expect(session.getCurrentUserEmail()).toBe('ana@example.com');
    expect(identify).toHaveBeenCalledExactlyOnceWith(ana);
    expect(userData.clear).toHaveBeenCalledOnce();
    expect(userData.clearChoices).not.toHaveBeenCalled();
  });

  it('asks six times within fifteen seconds before it gives up', async () => {
    vi.useFakeTimers();
    getSignedInUser.mockResolvedValue(Nothing);
    const found = session.refetchSession();

    // The waits of 1, 2, 3, 4 and 5 seconds put the questions at 0, 1, 3, 6, 10 and 15 seconds.
    // One millisecond before the last, five have been asked.
    await vi.advanceTimersByTimeAsync(14_999);
    expect(getSignedInUser).toHaveBeenCalledTimes(5);
    await vi.advanceTimersByTimeAsync(1);

    expect(await found).toBe(false);
    expect(getSignedInUser).toHaveBeenCalledTimes(6);
    expect(session.state()).toEqual({ signStatus: SignStatus.unauthenticated });
  });

  it('leaves a session alone that began while the former user was looked up', async () => {
    const rui = { currentUser: new User({ id: '8' }), signStatus: SignStatus.authenticated };
    getSignedInUser.mockImplementationOnce(async () => {
      // The look-up has already read uid 7 by now. This single answer of 8 is used up by its check
      // after the user is found, which sees the change and returns false without touching the
      // state.
      identityUser.mockReturnValueOnce({ uid: '8' });
      session.setState(rui);
      return Just(ana);
    });

    expect(await session.refetchSession()).toBe(false);
    expect(session.state()).toMatchObject(rui);
  });

  it('forgets the user and all that is theirs at sign-out, and keeps what is the phone’s', async () => {
    const storage = TestBed.inject(StorageRepository);
    const navigate = vi.spyOn(TestBed.inject(NavController), 'navigateRoot').mockResolvedValue(true);
    getSignedInUser.mockResolvedValue(Just(ana));
    await session.refetchSession();
    await storage.setStorage('currentUser', ana);
    await storage.setStorage('openedAppCount', 5);

    await session.signOut();

    expect((await storage.getStorage('currentUser')).isLeft()).toBe(true);
    // This key was never stored by the test: the look-up above wrote it on finding the identity
    // user.
    expect((await storage.getStorage('firebaseUser')).isLeft()).toBe(true);
    expect((await storage.getStorage('openedAppCount')).extract()).toBe(5);
    expect(userData.clearChoices).toHaveBeenCalledOnce();
    expect(session.currentUser()).toBeUndefined();
    expect(session.isSignedIn()).toBe(false);
    expect(navigate).toHaveBeenCalledExactlyOnceWith('landing', expect.anything());
  });

  it('changes nothing when the identity provider refuses to sign out', async () => {
    getSignedInUser.mockResolvedValue(Just(ana));
    await session.refetchSession();
    // The provider's sign-out is the first step awaited, so its rejection ends the method before
    // storage, user data or state are touched.
    signOut.mockRejectedValueOnce(new Error('no network'));

    await expect(session.signOut()).rejects.toThrow('no network');
    expect(session.isSignedIn()).toBe(true);
  });
});
