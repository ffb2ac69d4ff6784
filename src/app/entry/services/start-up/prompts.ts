/*
 * Decides whether a question or an offer takes the splash page's place: location, notifications,
 * referrals or a campaign. Each stop first checks whether it is due, then asks SplashExitService
 * to open its page, and answers true when that page has opened. What a stop needs is injected
 * before its first await, because the injection context is gone afterwards; the service that is
 * imported late comes from appInjector instead. What has been shown is remembered in storage,
 * which later starts consult.
 */
import { inject } from '@angular/core';
import { differenceInDays } from 'date-fns/differenceInDays';
import { appInjector } from '../../../core/injector/app-injector';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { GeolocationFailureType } from '../../../parks/records/geolocation.failure';
import { GeolocationRepository } from '../../../parks/repositories/geolocation.repository';
import { DeviceRepository } from '../../repositories/device.repository';
import { Stop, isUserOnline } from './first-stops';
import { SplashExitService } from './splash-exit.service';

const DAYS_BETWEEN_REFERRAL_OFFERS = 7;

const askForLocation: Stop = async () => {
  const devices = inject(DeviceRepository);
  const exit = inject(SplashExitService);
  // Taken here while injecting works, but called after the waiting, so the first page fits the
  // session as it is by then.
  const isSignedIn = inject(SessionService).isSignedIn;
  const storage = inject(StorageRepository);

  const permission = await inject(GeolocationRepository).hasPermissionToUseTheGps();
  const canBeAsked =
    permission.isLeft() &&
    permission.extract().type === GeolocationFailureType.permissionToUseGpsDeniedButCanAskAgain;
  // It is enough that a date is stored: its age is not compared, so one opened location page keeps
  // this stop from asking again.
  if (!canBeAsked || (await storage.getStorage('lastTimeAskedAboutLocation')).isRight()) return false;

  const firstPage = isSignedIn() ? RouteNames.home.main : RouteNames.landing;
  const asksForMore = await devices.shouldAskUserForPermission();
  // The location page is told where to go next: to the notification question if that is due too,
  // else to the home page or the landing page.
  const route = asksForMore ? RouteNames.permissions.notification : firstPage;
  if (!(await exit.leaveFor([RouteNames.permissions.location], { queryParams: { route } }))) return false;
  // Written after the page has opened. If the exit fails, nothing is stored and a later start can
  // ask again.
  await storage.setStorage('lastTimeAskedAboutLocation', new Date().toISOString());
  return true;
};

const askForNotifications: Stop = async () => {
  const exit = inject(SplashExitService);
  const isDue = await inject(DeviceRepository).shouldAskUserForPermission();
  return isDue && exit.leaveFor([RouteNames.permissions.notification]);
};

const offerReferrals: Stop = async () => {
  const exit = inject(SplashExitService);
  if (!isUserOnline()) return false;

  const offered = await inject(StorageRepository).read('mgmProgramControl');
  if (offered?.invited) return false;
  // Full days are counted: seen 7 days and 23 hours ago gives 7 and no offer, 8 full days give
  // one. Without a record the offer is made at once, and somebody already invited has been turned
  // away above whatever the date.
  if (offered && differenceInDays(new Date(), offered.seenDate) <= DAYS_BETWEEN_REFERRAL_OFFERS) return false;
  return exit.leaveFor([RouteNames.mgm.launchScreen]);
};

const showCampaign: Stop = async () => {
  const exit = inject(SplashExitService);
  const storage = inject(StorageRepository);
  if (!inject(SessionService).isSignedIn()) return false;
  const { DynamicCampaignService } = await import('../../../promotions/services/dynamic-campaign.service');
  const campaigns = appInjector.get(DynamicCampaignService);
  if (!(await campaigns.verifyIfHasCampaignDynamic())) return false;

  const id = campaigns.dynamicPage()?.id;
  // One id is kept, that of the campaign shown last, so the same campaign is not shown twice
  // running while a new id gets its page.
  if (id === undefined || (await storage.read('dynamicCampaignId')) === id) return false;
  if (!(await exit.leaveFor([RouteNames.dynamicCampaignPage.page]))) return false;
  await storage.setStorage('dynamicCampaignId', id);
  return true;
};

/** What is offered now and then on the way to the usual first page. */
export const prompts: readonly Stop[] = [askForLocation, askForNotifications, offerReferrals, showCampaign];
