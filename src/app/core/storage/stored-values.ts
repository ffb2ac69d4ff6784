import { UserRecord } from '../../accounts/records/user';
import { Park } from '../../parks/records/park';
import { Position } from '../../parks/records/position';
import { ErrorLog } from '../errors/error-log';
import { IdentityUser } from '../identity/identity-user';
import { StorageKey } from './storage-keys';

/**
 * What each key of device storage holds, so that writer and reader agree. Every area adds a line for its keys;
 * a key without a line holds `unknown`. Values are JSON: a date comes back as its text.
 */
interface StoredValues {
  currentUser: UserRecord;
  errorsLog: ErrorLog[];
  firebaseUser: IdentityUser;
  openedAppCount: number;
  parks: Park[];
  postLoginRedirect: string;
  userPosition: Position;
}

export type StoredValue<Key extends StorageKey> = Key extends keyof StoredValues
  ? StoredValues[Key]
  : unknown;
