import { StorageKey } from '../../core/storage/storage-keys';
import { ParkRecord } from '../../parks/records/park';

/** The check-in of the running stay as the device keeps it, to show and end the stay without a network. */
export interface OfflineCheckinData {
  /** Milliseconds since the epoch. */
  readonly checkinTimestamp: number;
  readonly parkId: string;
  /** Its own copy of the park: the device's list of parks expires long before a stay ends. */
  readonly park?: ParkRecord;
  readonly plateId: string;
  readonly checkinQrCode: string;
  readonly isCheckinOffline: boolean;
  /** The printed ticket's code. */
  readonly ticketCode?: string;
  /** The code that the stay's pages show while there is no network. */
  readonly cachedQrCodeForDisplay?: string;
}

/** How far the backend knows of the check-in kept on the device; absent without one. */
export enum OfflineSyncStatus {
  /** Made without a network, waiting to be sent. */
  pending = 'pending',
  syncing = 'syncing',
  /** The backend knows it; what a check-out without a network needs isn't on the device yet. */
  checkinSynced = 'checkin-synced',
  done = 'done',
}

export type ActiveStayType = 'zibPass' | 'zib-moving';

/** Under which plan the running stay is. */
export interface ActiveStayMarker {
  readonly type: ActiveStayType;
}

/** All that the device keeps of a stay. They go together, in this order, when the stay is over. */
export const OFFLINE_STAY_KEYS = [
  'isStayActiveAuto',
  'isFirstStay',
  'offlineCheckinData',
  'statusSyncOffline',
  'offlinePriceLists',
  'hasActiveStay',
  'offlineAllowedPaymentMethods',
  'offlineCheckOutData',
] as const satisfies readonly StorageKey[];
