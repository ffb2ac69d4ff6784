/*
 * Ties storage keys to the types of their values at compile time; nothing here checks a value
 * while the app runs. StoredValue looks a key up in StoredValues, and StorageRepository uses it
 * both for what setStorage takes and for what getStorage and read give back. Changing a line
 * therefore changes what callers may write and read, but not what already lies on a phone.
 */
import { UserRecord } from '../../accounts/records/user';
import { Vehicle } from '../../accounts/records/vehicle';
import { OfflineCheckoutData } from '../../checkout/records/offline-checkout-data';
import { RemoteCheckoutStatus } from '../../checkout/records/remote-checkout-status';
import { DevicePreferences } from '../../entry/records/device-preferences';
import { AirportParkMatch } from '../../parks/records/airport-park-match';
import { FavoritePlace } from '../../parks/records/favorite-place';
import { Park } from '../../parks/records/park';
import { StoredParksForMap } from '../../parks/records/park-map-info';
import { Position } from '../../parks/records/position';
import { OfflinePriceList } from '../../parks/records/price-list';
import { RecentSearchEntry } from '../../parks/records/recent-search-entry';
import { RotationAlertRecord } from '../../parks/records/rotation-alert-record';
import { GrowthCampaign } from '../../pay-per-stay/records/growth-campaign';
import { Card } from '../../payments/records/card';
import { PaymentMethod } from '../../payments/records/payment-method';
import { DynamicPage } from '../../promotions/records/dynamic-page';
import { MgmProgramControl } from '../../promotions/records/mgm-program-control';
import { SecondStepReferralInfo } from '../../promotions/records/second-step-referral';
import { ActiveStayMarker, OfflineCheckinData, OfflineSyncStatus } from '../../stays/records/offline-stay';
import { CardActiveStayForSuccessCheckout } from '../../stays/records/single-active-stay';
import { TravelingInfo } from '../../stays/records/traveling-info';
import { BranchReferrer } from '../analytics/branch-referrer';
import { ErrorLog } from '../errors/error-log';
import { IdentityUser } from '../identity/identity-user';
import { StorageKey } from './storage-keys';

/**
 * What each key of device storage holds, so that writer and reader agree. Every area adds a line for its keys;
 * a key without a line holds `unknown`. Values are JSON: a date comes back as its text.
 */
interface StoredValues {
  branchReferrer: BranchReferrer;
  cardActiveStayForSuccessCheckout: CardActiveStayForSuccessCheckout;
  cards: readonly Card[];
  /**
   * A set of names kept as a record, because JSON.stringify turns a Set into {}. As true is the
   * sole value, a name is either there or absent.
   */
  coachmarkControl: Readonly<Record<string, true>>;
  counterToShowVehicleDebtsModalOnTheHome: number;
  currentUser: UserRecord;
  devicePreferences: DevicePreferences;
  doNotShowRotationAlert: boolean;
  dynamicCampaignId: DynamicPage['id'];
  /**
   * When this entry itself can't be read, its delete is issued before the failure is reported, so
   * the report doesn't meet the same broken text again.
   */
  errorsLog: ErrorLog[];
  favParks: readonly FavoritePlace[];
  firebaseUser: IdentityUser;
  hasActiveStay: ActiveStayMarker;
  hasDoneCheckout: boolean;
  isZibPassUser: boolean;
  lastEmailUsedToSignIn: string;
  lastKnownUserPosition: Position;
  lastShowEconomyBanner: string;
  lastTimeAskedAboutLocation: string;
  lastTimeAskedAboutNotification: string;
  latestParks: readonly RecentSearchEntry[];
  matchParks: readonly AirportParkMatch[];
  mgmProgramControl: MgmProgramControl;
  notShowPopUpIndication: boolean;
  offlineAllowedPaymentMethods: readonly PaymentMethod[];
  offlineCheckinData: OfflineCheckinData;
  offlineCheckOutData: OfflineCheckoutData;
  offlinePriceLists: readonly OfflinePriceList[];
  /**
   * Before the first write a reader gets a failure or undefined, not 0.
   */
  openedAppCount: number;
  /**
   * Comes back as Park instances, since the Preferences storage rebuilds each element; a value
   * that is no list counts as unreadable and is deleted.
   */
  parks: Park[];
  parksForMap: StoredParksForMap;
  popoverControl: Readonly<Record<string, true>>;
  postLoginRedirect: string;
  pushToken: string;
  remoteCheckoutStatus: RemoteCheckoutStatus;
  rotationAlertDisplayedIn: RotationAlertRecord;
  secondStepReferralInfo: SecondStepReferralInfo;
  showPausedZibPassBanner: boolean;
  'singlePayment.growth.campaign': GrowthCampaign;
  statusSyncOffline: OfflineSyncStatus;
  traveling: TravelingInfo;
  /**
   * Rebuilt as a Position on reading, and short-lived: once it has expired, the read that notices
   * it also deletes it.
   */
  userPosition: Position;
  vehicles: readonly Vehicle[];
  viewedPartnerPromotions: readonly string[];
}

/**
 * The condition is needed because a StorageKey without a line above can't index StoredValues.
 * 'openedAppCount' gives number; a key without a line gives unknown, which accepts any value on
 * writing and has to be narrowed after reading. A union is resolved key by key: 'openedAppCount' |
 * 'parks' gives number | Park[].
 */
export type StoredValue<Key extends StorageKey> = Key extends keyof StoredValues
  ? StoredValues[Key]
  : unknown;
