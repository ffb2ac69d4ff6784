/*
 * Keeps stored values in a Map for as long as the app runs. Each value is written as JSON inside
 * an envelope with its time of writing and parsed again at every read, so callers get copies and
 * never share an object with the store. The price is what JSON loses: a Date, for example, comes
 * back as a string.
 */
import { Injectable } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { StorageKey } from '../../core/storage/storage-keys';
import { StorageFailure } from '../../core/storage/storage.failure';
import { StorageRepository } from '../../core/storage/storage.repository';
import { StoredValue } from '../../core/storage/stored-values';

/** Device storage for one run: plain records, nothing expires, nothing survives a restart. */
@Injectable({ providedIn: 'root' })
export class InMemoryStorageRepository extends StorageRepository {
  private readonly envelopes = new Map<string, string>();

  override async getStorage<Key extends StorageKey>(
    key: Key,
  ): Promise<Either<StorageFailure, StoredValue<Key>>> {
    const envelope = this.envelopes.get(key);
    // Tests the envelope and not the value, so a stored null, false or 0 is still found and comes
    // back as a Right.
    if (envelope === undefined) return Left(StorageFailure.thisKeyIsNotDefinedYet());
    return Right((JSON.parse(envelope) as { object: StoredValue<Key> }).object);
  }

  override async setStorage<Key extends StorageKey>(key: Key, value: StoredValue<Key>): Promise<void> {
    // Overwrites an earlier value under the same key. An undefined value is left out by
    // JSON.stringify, yet the key then exists and reads as Right of undefined.
    this.envelopes.set(key, JSON.stringify({ updatedDate: new Date().toISOString(), object: value }));
  }

  override async deleteFromStorage(key: StorageKey): Promise<void> {
    this.envelopes.delete(key);
  }

  override async clearAll(): Promise<void> {
    this.envelopes.clear();
  }

  /**
   * Cached and other values are not told apart here, so this empties the same Map as clearAll.
   */
  override async clearAllCache(): Promise<void> {
    this.envelopes.clear();
  }
}
