import { inject } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { BackgroundLocation } from '../../../core/device/background-location';
import { PhonePosition } from '../../../core/device/phone-position';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { OfflineStay } from '../../../core/store/offline-stay.port';
import { PlaceRepository } from '../../../parks/repositories/place.repository';
import { PendingPaymentService } from '../../../payments/stores/pending-payment.service';
import { KmvRepository } from '../../../promotions/repositories/kmv.repository';
import { SingleStayStateService } from '../../../stays/stores/single-stay-state.service';
import { ZibPassStayStateService } from '../../../stays/stores/zib-pass-stay-state.service';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { SplashLoadingAction } from '../../records/splash-loading-item';
import { ensureTermsAccepted } from '../ensure-terms-accepted';
import { StartUpOffersService } from './start-up-offers.service';

/** A route's commands. */
export type Destination = readonly [string, object?];

/** May say which page the start ends at, in place of the home page. Its failure stops no other task. */
type Task = () => Promise<Destination | void>;

export interface StartUpTask {
  readonly run: Task;
  readonly action?: SplashLoadingAction;
  /** It ends when the user has answered, however long they take. */
  readonly asksTheUser?: true;
}

const askForTerms: Task = async () => {
  const session = inject(SessionService);
  if (!(await ensureTermsAccepted())) await session.signOut({ shouldRedirect: false });
};

/** Whoever owes something is led to pay it by what the store then holds. */
const findDebts: Task = async () => {
  const owed = await inject(PendingPaymentService).getPendingPayment();
  if (!owed) throw new Error('Nobody knows what the user owes');
};

/** A check-in at one of them asks for the day of return. */
const keepAirportParks: Task = async () => {
  const storage = inject(StorageRepository);
  const parks = await inject(PlaceRepository).getAllMatchesParks();
  if (parks.length) await storage.setStorage('matchParks', parks); // none: the request may have failed
};

const LOYALTY_WELCOMES = {
  ZIBMOVINGKMV: { variation: 3, shown: 'kmvTemporaryPageZibMoving' },
  ZIBPASSKMV: { variation: 4, shown: 'kmvTemporaryPageZibPass' },
} as const;

const welcomeLoyaltyCustomer: Task = async () => {
  const storage = inject(StorageRepository);
  const firstPage = await inject(KmvRepository).getFirstPageId();
  if (firstPage.isLeft()) throw new Error(firstPage.extract().errorMessage);

  const welcome = LOYALTY_WELCOMES[firstPage.extract() as keyof typeof LOYALTY_WELCOMES];
  if (!welcome || (await storage.getStorage(welcome.shown)).isRight()) return undefined;
  return [RouteNames.kmv.welcome, { variation: welcome.variation }];
};

const reportLocationPermission: Task = async () => {
  const analytics = inject(AnalyticsRepository);
  const [foreground, background] = await Promise.all([
    inject(PhonePosition).permission(),
    inject(BackgroundLocation).permission(),
  ]);
  const granted = foreground === 'granted' ? 'granted-foreground' : 'denied';
  analytics.setProfileProperty({
    geolocation_permission: background === 'granted' ? 'granted-background' : granted,
  });
};

/** All that is done for a user who has just signed in, or whose session was found at start. */
export const startUpTasks: readonly StartUpTask[] = [
  { run: () => inject(OfflineStay).replay() },
  { action: 'termsOfUse', run: askForTerms, asksTheUser: true },
  { action: 'pendingPayments', run: findDebts },
  { action: 'zibPass', run: () => inject(ZibPassStateService).loadSubscriptionStatus() },
  { action: 'singleStay', run: () => inject(SingleStayStateService).getActiveStay() },
  { action: 'subscriptionStay', run: () => inject(ZibPassStayStateService).getActiveStay() },
  { run: keepAirportParks },
  { action: 'partnerships', run: welcomeLoyaltyCustomer },
  { action: 'campaignsAndPromotions', run: () => inject(StartUpOffersService).load() },
  { run: reportLocationPermission },
];
