/*
 * Runs StartUpService against the stub backend on a fake clock, and checks which page replaces the
 * splash page and after how many seconds. Each test first arranges the user, the storage, the
 * network or a misbehaving request, then calls start, which moves the clock on until the address
 * changes. The cases range from a plain start to a silent backend, slow work, failing parks and a
 * due update.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { User } from '../../../accounts/records/user';
import { AuthRepository } from '../../../accounts/repositories/auth.repository';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { PhoneNetwork } from '../../../core/device/phone-network';
import { Right } from '../../../core/either/either';
import { IdentityUser } from '../../../core/identity/identity-user';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { ParkingService } from '../../../parks/services/parking.service';
import { stubUser } from '../../../stub-backend/accounts/stub-account';
import { StubState } from '../../../stub-backend/stub-state';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { AppVersionRepository } from '../../repositories/app-version.repository';
import { StartUpService } from './start-up.service';

const ana = stubUser('ana@example.com');
/**
 * Neither resolves nor rejects, so whoever waits for it gets on only by a time limit of their own.
 */
const never = (): Promise<never> => new Promise(() => undefined);

describe('StartUpService', () => {
  let router: Router;
  let storage: StorageRepository;

  // What the start fetches late comes in real time, whatever the test's clock says.
  beforeAll(async () => {
    // A module that is loaded already comes from the cache when the code imports it again. A real
    // load during a test would not keep step with the fake clock and would upset the counted
    // seconds.
    await Promise.all([
      import('./start-up-tasks'),
      import('../../../payments/stores/pending-payment.service'),
      import('../../../promotions/services/dynamic-campaign.service'),
      import('../../../stays/services/checkin-offline-sync'),
      import('../../../ui/modal/modal-controller'),
    ]);
  });

  beforeEach(async () => {
    // Faked before any service is created, so that the timers they set follow the test's clock.
    vi.useFakeTimers();
    const getStatus = async (): Promise<object> => ({ connected: true });
    // Has to come before the first inject, as TestBed accepts no override once its injector
    // exists.
    TestBed.overrideProvider(PhoneNetwork, { useValue: { getStatus, onChange: () => undefined } });
    router = TestBed.inject(Router);
    storage = TestBed.inject(StorageRepository);
    const pages = ['splash-screen-v2', 'landing', 'home-main', 'update-app'];
    router.resetConfig(pages.map((path) => ({ path, children: [] })));
    // With a query the address still has to count as the splash page's, or SplashExitService would
    // refuse to leave it.
    await router.navigateByUrl('/splash-screen-v2?utm=1');
  });

  afterEach(() => vi.useRealTimers());

  // Leaves on the device what an earlier run would have: the identity provider's user and the
  // app's own user.
  const remember = async ({ user = ana }: { user?: User } = {}): Promise<void> => {
    await storage.setStorage('firebaseUser', { uid: '123' } as IdentityUser);
    await storage.setStorage('currentUser', user);
  };
  /** Where the user is, and after how many seconds. */
  const start = async (): Promise<{ page: string; seconds: number }> => {
    void TestBed.inject(StartUpService).leadOn();
    let seconds = 0;
    // Counts in whole seconds: a page that opens within the first one gives 1, and one that opens
    // after 12.5 gives 13. A start that gets stuck ends the loop at 60 with the splash address,
    // and the test fails instead of hanging.
    for (; router.url.startsWith('/splash') && seconds < 60; seconds++)
      await vi.advanceTimersByTimeAsync(1000);
    return { page: router.url, seconds };
  };

  it('leads whoever is signed in home, and others to the landing page', async () => {
    expect(await start()).toEqual({ page: '/landing', seconds: 1 });

    TestBed.inject(StubState).user = ana;
    // The sign-in comes after the first start has ended, so time is given for it to be handled
    // before the splash page is opened again.
    await vi.advanceTimersByTimeAsync(5000);
    await router.navigateByUrl('/splash-screen-v2'); // an address that leads nowhere
    expect(await start()).toEqual({ page: '/home-main', seconds: 1 });
  });

  // Offline, the app's own user record makes the difference: with the identity alone the start
  // ends at the landing page and the session has no email.
  it.each([
    { stored: ['firebaseUser', 'currentUser'], page: '/home-main', email: 'ana@example.com' },
    { stored: ['firebaseUser'], page: '/landing', email: '' },
    { stored: [], page: '/landing', email: '' },
  ])('without a network and with $stored on the device, opens $page', async ({ stored, page, email }) => {
    const connectivity = TestBed.inject(ConnectivityState);
    await vi.advanceTimersByTimeAsync(500);
    connectivity.set('isConnected', false);
    await remember();
    // Both records have been written by remember, so those that the row does not list are taken
    // away again.
    if (!stored.includes('currentUser')) await storage.deleteFromStorage('currentUser');
    if (!stored.includes('firebaseUser')) await storage.deleteFromStorage('firebaseUser');

    expect((await start()).page).toBe(page);
    expect(TestBed.inject(SessionService).getCurrentUserEmail()).toBe(email);
  });

  it('leaves nobody on the splash page when the backend never answers', async () => {
    TestBed.inject(StubState).user = ana;
    await remember();
    vi.spyOn(TestBed.inject(AppVersionRepository), 'getVersionControl').mockImplementation(never);
    vi.spyOn(TestBed.inject(AuthRepository), 'getSignedInUser').mockImplementation(never);
    vi.spyOn(TestBed.inject(ParkingService), 'generateMapStartupProperties').mockImplementation(never);

    // Version, session and parks all hang, and still the start ends. The user is known although
    // getSignedInUser never answers, since remember has put both records on the device.
    expect(await start()).toEqual({ page: '/home-main', seconds: 20 });
    expect(TestBed.inject(SessionService).getCurrentUserEmail()).toBe('ana@example.com');
  });

  it('waits for work that takes longer than usual, and reports it', async () => {
    TestBed.inject(StubState).user = ana;
    const track = vi.spyOn(TestBed.inject(AnalyticsRepository), 'trackEvent');
    const load = vi.spyOn(TestBed.inject(ZibPassStateService), 'loadSubscriptionStatus');
    // Chosen to lie between two limits: SlowStartWatchService reports after 10 seconds, and
    // StartUpWorkService stops waiting for a task after 15. So the start is reported and yet waits
    // for the task to end, which the count shows as 13.
    load.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 12_500)));

    expect(await start()).toEqual({ page: '/home-main', seconds: 13 });
    const reports = track.mock.calls.filter(([event]) => event === '[debug]_failed_splash_loading');
    expect(reports).toHaveLength(1);
    // The report spreads the list of items into an object with the indexes as keys, and
    // Object.values makes a list of it again. At 10 seconds the task still runs, hence the state
    // started.
    expect(Object.values(reports[0]?.[1] ?? {})).toContainEqual(
      expect.objectContaining({ action: 'zibPass', state: 'started' }),
    );
  });

  it('tries four times to get the parks, and then goes on without them', async () => {
    const load = vi.spyOn(TestBed.inject(ParkingService), 'generateMapStartupProperties');
    load.mockRejectedValue(new Error('502'));
    expect(await start()).toEqual({ page: '/landing', seconds: 10 });
    // As many calls as MapParksLoaderService has attempts; each one is rejected, and the landing
    // page opens all the same.
    expect(load).toHaveBeenCalledTimes(4);
  });

  it.each([true, false])('shows the update page, and no other: breaking %s', async (isBreakingVersion) => {
    // Exactly one of the two flags is true in each round, because either of them is enough for
    // offerUpdate to open its page.
    const control = { isBreakingVersion, hasUpdateDisponibility: !isBreakingVersion };
    vi.spyOn(TestBed.inject(AppVersionRepository), 'getVersionControl').mockResolvedValue(Right(control));
    await start();
    // Half a minute more gives any page that would open late the time to do so. The address must
    // stay the same, which is why offerUpdate clears the pending redirect.
    await vi.advanceTimersByTimeAsync(30_000);
    expect(router.url).toBe(`/update-app?isBreakingVersion=${isBreakingVersion}`);
  });
});
