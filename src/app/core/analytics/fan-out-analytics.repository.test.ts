/*
 * Runs the real services behind `FanOutAnalyticsRepository` against fake clients and checks what
 * reaches each of them. The fakes are proxies that write every call into the shared `calls`, which
 * is emptied before each test.
 */
import { TestBed } from '@angular/core/testing';
import { Capacitor } from '@capacitor/core';
import { User } from '../../accounts/records/user';
import { environment } from '../environment/environment';
import { StorageRepository } from '../storage/storage.repository';
import { AnalyticsRepository } from './analytics.repository';
import { FanOutAnalyticsRepository } from './fan-out-analytics.repository';

/**
 * `vi.mock` is lifted above the imports, so what its factories use has to be lifted as well.
 */
const { calls, clientOf } = vi.hoisted(() => {
  const calls: [string, ...unknown[]][] = [];
  /** Stands for a service's client: notes every call with its path ("mixpanel.people.set"). */
  const clientOf = (path: string): object =>
    new Proxy(() => undefined, {
      // "then" must be absent, or awaiting a client would take it for a promise and never finish.
      // Any other name gives a longer path, so nested clients need no setup. `String` is there for
      // symbols, which a template text can't take.
      get: (_, name) => (name === 'then' ? undefined : clientOf(`${path}.${String(name)}`)),
      // Works only because the proxy's target is a function. `void` makes each call return
      // undefined instead of the new length.
      apply: (_, __, args) => void calls.push([path, ...args]),
    });
  return { calls, clientOf };
});

vi.mock('@capacitor-firebase/analytics', () => ({ FirebaseAnalytics: clientOf('firebase') }));
vi.mock('@capacitor-firebase/crashlytics', () => ({ FirebaseCrashlytics: clientOf('crashlytics') }));
vi.mock('capacitor-branch-deep-links', () => ({ BranchDeepLinks: clientOf('branch') }));
vi.mock('mixpanel-browser/dist/mixpanel-core.cjs.js', () => ({ default: clientOf('mixpanel') }));

const ana = new User({ id: 'u1', name: 'Ana', email: 'ana@example.com', document: '52998224725' });
const referrer = { marketing_title: 'verão', branch_link: 'l', acquisition_channel: 'c', campaign: 'x' };

describe('FanOutAnalyticsRepository', () => {
  let analytics: AnalyticsRepository;
  // Mixpanel's `init` is left out, as it belongs to the setup and not to what a test reports.
  const callsOf = (service: string): unknown[] =>
    calls.filter(([path]) => path.startsWith(`${service}.`) && path !== 'mixpanel.init');

  beforeEach(() => {
    // Empties the array in place, since the proxies hold on to this very one.
    calls.length = 0;
    Object.assign(environment.mixpanel, { token: 'token' });
    // Has to come before the injection: the repository picks its services while it is constructed.
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    analytics = TestBed.inject(FanOutAnalyticsRepository);
  });

  afterEach(() => {
    // `environment` is a shared object that `restoreAllMocks` doesn't reset, so the token is taken
    // back by hand.
    Object.assign(environment.mixpanel, { token: '' });
    vi.restoreAllMocks();
  });

  it('sends an event to every service under the name that it takes, without absent properties', async () => {
    // Null and undefined both have to vanish. Branch is the one that gets no `route`, because its
    // `trackEvent` takes only name and properties.
    await analytics.trackEvent('[stay]_check-out', { park: '213', coupon: null, plate: undefined });
    const properties = { park: '213', route: '/' };

    expect(callsOf('mixpanel')).toEqual([['mixpanel.track', '[stay]_check-out', properties]]);
    expect(callsOf('firebase')).toEqual([
      ['firebase.logEvent', { name: 'fa_stay_check-out', params: properties }],
    ]);
    expect(callsOf('branch')).toEqual([
      ['branch.sendBranchEvent', { eventName: '[stay]_check-out', metaData: { park: '213' } }],
    ]);
  });

  it('reads an amount with a decimal comma, and reports no purchase without one', async () => {
    await analytics.trackPurchase({ product: 'stay', couponId: 'c1' });
    // Without an amount nothing may be called, so the whole list is compared and not one service's
    // share.
    expect(calls).toEqual([]);

    await analytics.trackPurchase({
      product: 'stay',
      amount: '12,50',
      couponId: 'c1',
      extras: { park: '213' },
    });
    const details = { product: 'stay', couponId: 'c1', park: '213' };
    expect(callsOf('mixpanel')).toEqual([
      ['mixpanel.track', 'Purchase', { ...details, amount: 12.5 }],
      ['mixpanel.people.track_charge', 12.5, details],
    ]);
  });

  it('introduces the user, with the link that brought them', async () => {
    // A user without an email is not introduced anywhere.
    await analytics.identifyUser(new User({ id: 'u1' }));
    expect(calls).toEqual([]);

    await TestBed.inject(StorageRepository).setStorage('branchReferrer', referrer);
    await analytics.identifyUser(ana);
    // `identifyUser` doesn't wait for the services, so Firebase may still be busy. Five calls are
    // due: the user id, then email, cpf, name and referrer; the profile id of CleverTap is missing
    // here and skipped.
    await vi.waitFor(() => expect(callsOf('firebase')).toHaveLength(5));

    expect(callsOf('mixpanel')).toEqual([
      ['mixpanel.identify', 'u1'],
      ['mixpanel.people.set', { $email: 'ana@example.com', cpf: '52998224725', name: 'Ana', id: 'u1' }],
      ['mixpanel.alias', 'ana@example.com', 'u1'],
      ['mixpanel.people.set', referrer],
    ]);
    expect(callsOf('branch')).toEqual([['branch.setIdentity', { newIdentity: 'u1' }]]);
    expect(callsOf('crashlytics')).toEqual([['crashlytics.setUserId', { userId: 'u1' }]]);
  });

  it('reports an error with where it happened', async () => {
    const error = new Error('failed');
    // One stack holds a frame in Chromium's form and one in Safari's; the first line is no frame
    // and must not show up.
    error.stack =
      'Error: failed\n    at pay (https://localhost/main.js:12:5)\npark@https://localhost/a.js:7:1';
    await analytics.recordException(error);

    const stacktrace = [
      { functionName: 'pay', fileName: 'https://localhost/main.js', lineNumber: 12 },
      { functionName: 'park', fileName: 'https://localhost/a.js', lineNumber: 7 },
    ];
    expect(calls).toEqual([['crashlytics.recordException', { message: 'Erro não-fatal', stacktrace }]]);
  });

  it('asks no service for anything in a browser without keys', async () => {
    Object.assign(environment.mixpanel, { token: '' });
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(false);
    // The instance from `beforeEach` has already chosen the phone's services, so a new one must be
    // built after the platform has changed.
    TestBed.resetTestingModule();
    analytics = TestBed.inject(FanOutAnalyticsRepository);

    await analytics.trackEvent('[stay]_check-out');
    await analytics.recordException(new Error('failed'));
    await analytics.identifyUser(ana);
    expect(calls).toEqual([]);
  });
});
