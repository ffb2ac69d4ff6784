import { Either } from '../either/either';
import { valueOf } from '../either/value-of';
import { StorageKey } from './storage-keys';
import { StorageFailure } from './storage.failure';
import { StoredValue } from './stored-values';

/** Small values that survive a restart. Calls are carried out in the order in which they are issued. */
export abstract class StorageRepository {
  abstract getStorage<Key extends StorageKey>(key: Key): Promise<Either<StorageFailure, StoredValue<Key>>>;
  abstract setStorage<Key extends StorageKey>(key: Key, value: StoredValue<Key>): Promise<void>;
  abstract deleteFromStorage(key: StorageKey): Promise<void>;
  /** Empties the whole store in one call. */
  abstract clearAll(): Promise<void>;
  /** Deletes every stored key, one after another. */
  abstract clearAllCache(): Promise<void>;

  /** The value, for callers who go on without one where there is none. */
  read<Key extends StorageKey>(key: Key): Promise<StoredValue<Key> | undefined> {
    return valueOf(() => this.getStorage(key));
  }
}
