/*
 * Tests which page follows the splash page. Small functions each set up one condition, such as a
 * signed-in user, a debt or a push, in the services that the start reads; open then goes through
 * the real router, and the address it ends at is compared. The order of precedence between the
 * conditions is what the table pins down.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Left } from '../../../core/either/either';
import { pageToCome } from '../../../core/routes/page-to-come';
import { RouteRedirectService } from '../../../core/routes/route-redirect.service';
import { SessionService, SignStatus } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { GeolocationFailure, GeolocationFailureType } from '../../../parks/records/geolocation.failure';
import { GeolocationRepository } from '../../../parks/repositories/geolocation.repository';
import { PendingPaymentService } from '../../../payments/stores/pending-payment.service';
import { DynamicCampaignService } from '../../../promotions/services/dynamic-campaign.service';
import { DeviceRepository } from '../../repositories/device.repository';
import { FirstPageService } from './first-page.service';
import { Patience } from './patience';
import { StartUpWorkService } from './start-up-work.service';

const DAY_MS = 24 * 60 * 60 * 1000;
/**
 * Gives an ISO date relative to now, so the cases on the age of the referral offer don't depend on
 * the day they run.
 */
const daysAgo = (days: number): string => new Date(Date.now() - days * DAY_MS).toISOString();

const signIn = (): void => TestBed.inject(SessionService).setState({ signStatus: SignStatus.authenticated });
const bindAnotherPhone = (): unknown =>
  vi
    .spyOn(TestBed.inject(DeviceRepository), 'shouldShowDeviceUpdatePage')
    .mockResolvedValue({ status: true });
const owe = (): void => TestBed.inject(PendingPaymentService).set('areTherePendingPayments', true);
/**
 * Returns a function rather than acting at once, so that a row of the table can list it and the
 * spy is set only within its test.
 */
const denyPosition = (type: GeolocationFailureType) => (): unknown =>
  vi
    .spyOn(TestBed.inject(GeolocationRepository), 'hasPermissionToUseTheGps')
    .mockResolvedValue(Left(new GeolocationFailure(type)));
const allowAsking = denyPosition(GeolocationFailureType.permissionToUseGpsDeniedButCanAskAgain);
const wantNotifications = (): unknown =>
  vi.spyOn(TestBed.inject(DeviceRepository), 'shouldAskUserForPermission').mockResolvedValue(true);
/**
 * Stores when the referral offer was last seen and whether the user has invited someone; both
 * decide whether it shows again.
 */
const seeReferralOffer =
  (seenDate: string, invited = false) =>
  (): Promise<void> =>
    TestBed.inject(StorageRepository).setStorage('mgmProgramControl', { seenDate, invited });
const publishCampaign = (): void => {
  const campaigns = TestBed.inject(DynamicCampaignService);
  vi.spyOn(campaigns, 'verifyIfHasCampaignDynamic').mockResolvedValue(true);
  campaigns.set('dynamicPage', { id: 'c1' } as never);
};
/**
 * Seen a day ago, the referral offer stays away. Signed-in cases that are about another page need
 * this, or they would end at the offer.
 */
const recently = seeReferralOffer(daysAgo(1));
/**
 * An inner route is parsed as a whole address, so a query within the text survives, as in
 * home-main?parkId=7. pushAction takes the other way, through router commands and options.
 */
const push =
  (url: string, loginRequired = false) =>
  (): void =>
    TestBed.inject(RouteRedirectService).setRoute({ route: [url], isInnerRoute: true, loginRequired });
const pushAction = (): void =>
  TestBed.inject(RouteRedirectService).setRoute({ route: ['card-list'], options: { queryParams: { a: 1 } } });
/**
 * The object in the commands turns into matrix parameters, hence ;variation=3 in the expected
 * address.
 */
const welcome = (): void => {
  TestBed.inject(StartUpWorkService).destination = ['kmv-welcome', { variation: 3 }];
};

describe('FirstPageService', () => {
  let router: Router;
  // Starts at the splash page each time, so one test can go through several starts. The promise
  // given to Patience never settles, so nothing that hangs on it happens during a test.
  const open = async (): Promise<string> => {
    await router.navigateByUrl('/splash-screen-v2');
    await TestBed.inject(FirstPageService).open(new Patience(new Promise(() => undefined)));
    return router.url;
  };

  beforeEach(() => {
    router = TestBed.inject(Router);
    const pages = ['splash-screen-v2', 'home-main', 'landing', 'card-list', 'device-permission'];
    const more = ['pending-payments', 'location-permission', 'permission-notification', 'kmv-welcome'];
    const offers = ['mgm-launch-screen', 'dynamic-campaign-page'];
    // The routes have no components, only empty children, which is enough for the router to match
    // them. The one named refused has a guard that turns every navigation down.
    router.resetConfig([
      ...[...pages, ...more, ...offers].map((path) => ({ path, children: [] })),
      { path: 'refused', children: [], canActivate: [() => false] },
      pageToCome('to-come', 'Em breve'),
    ]);
  });

  // Mandatory stops come before a push, and a push before the prompts, so home-main?parkId=7 opens
  // although the position could be asked for. A push that needs a sign-in gives way to landing
  // when nobody is signed in, and a refused one to home-main. The referral offer stays away at 7
  // days and returns at 8, unless the user has invited someone.
  it.each([
    { given: [], page: '/landing' },
    { given: [signIn, recently], page: '/home-main' },
    { given: [signIn, recently, welcome], page: '/kmv-welcome;variation=3' },
    { given: [welcome], page: '/landing' },

    { given: [signIn, owe, bindAnotherPhone, push('card-list')], page: '/device-permission' },
    { given: [signIn, owe, push('card-list')], page: '/pending-payments' },

    { given: [signIn, allowAsking], page: '/location-permission?route=home-main' },
    { given: [allowAsking], page: '/location-permission?route=landing' },
    { given: [allowAsking, wantNotifications], page: '/location-permission?route=permission-notification' },
    { given: [denyPosition(GeolocationFailureType.permissionToUseGpsDeniedForever)], page: '/landing' },
    { given: [wantNotifications], page: '/permission-notification' },
    { given: [signIn], page: '/mgm-launch-screen' },
    { given: [signIn, seeReferralOffer(daysAgo(7))], page: '/home-main' },
    { given: [signIn, seeReferralOffer(daysAgo(8))], page: '/mgm-launch-screen' },
    { given: [signIn, seeReferralOffer(daysAgo(8), true)], page: '/home-main' },
    { given: [signIn, recently, publishCampaign], page: '/dynamic-campaign-page' },

    { given: [allowAsking, push('home-main?parkId=7')], page: '/home-main?parkId=7' },
    { given: [push('card-list', true)], page: '/landing' },
    { given: [signIn, push('card-list', true)], page: '/card-list' },
    { given: [signIn, allowAsking, pushAction], page: '/card-list?a=1' },
    { given: [signIn, push('refused')], page: '/home-main' },
  ])('$page', async ({ given, page }) => {
    // One after the other and awaited, because some conditions write to storage and must be done
    // before the start reads it.
    for (const condition of given) await condition();
    expect(await open()).toBe(page);
  });

  it('follows a push that comes while the first page is opening', async () => {
    signIn();
    await recently();
    // The guard runs in the middle of the navigation to home-main, when the service has already
    // looked for a push and found none. It lets the page open, and the second look afterwards
    // finds card-list.
    const isTapped = (): boolean => {
      push('card-list')();
      return true;
    };
    router.config.find(({ path }) => path === 'home-main')!.canActivate = [isTapped];
    expect(await open()).toBe('/card-list');
  });

  // The push skips the prompts at the first start, so the campaign isn't used up by it. The next
  // start asks for the position, the third shows the campaign though the position could still be
  // asked for, and the fourth has nothing left to offer.
  it('offers once what is offered once, and opens once what a push asked for', async () => {
    signIn();
    await recently();
    publishCampaign();
    push('card-list')();
    expect(await open()).toBe('/card-list');

    allowAsking();
    expect(await open()).toBe('/location-permission?route=home-main');
    expect(await open()).toBe('/dynamic-campaign-page');
    expect(await open()).toBe('/home-main');
  });
});
