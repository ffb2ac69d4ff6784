import { Injectable } from '@angular/core';
import { Preferences } from '@capacitor/preferences';
import { Park } from '../../parks/records/park';
import { Position } from '../../parks/records/position';
import { Either, Left, Right } from '../either/either';
import { ErrorHandle } from '../errors/error-handle';
import { appInjector } from '../injector/app-injector';
import { STORAGE_KEYS, StorageKey } from './storage-keys';
import { StorageFailure } from './storage.failure';
import { StorageRepository } from './storage.repository';
import { StoredValue } from './stored-values';

interface StorageEnvelope {
  readonly updatedDate: string;
  readonly object?: unknown;
}

const MINUTE_MS = 60_000;

function isExpired(key: StorageKey, updatedDate: string): boolean {
  // A key outside the registry can have been left by another version of the app.
  const minutes = (STORAGE_KEYS[key] as (typeof STORAGE_KEYS)[StorageKey] | undefined)?.minutes ?? 0;
  const passed = Math.trunc((Date.now() - Date.parse(updatedDate)) / MINUTE_MS);
  return minutes > 0 && passed > minutes;
}

/** Two keys hold records with operations of their own; the others are plain data. */
function revive(key: StorageKey, value: unknown): unknown {
  if (key === 'parks') return (value as Park[]).map((park) => new Park(park));
  if (key === 'userPosition') return new Position(value as Position);
  return value;
}

/** Fails for any text that this app can't have written. */
function parseEnvelope(key: StorageKey, text: string): StorageEnvelope {
  const { updatedDate, object } = JSON.parse(text) as StorageEnvelope;
  if (typeof updatedDate !== 'string') throw new Error('no envelope');
  return { updatedDate, object: revive(key, object) };
}

@Injectable({ providedIn: 'root' })
export class PreferencesStorageRepository extends StorageRepository {
  override async getStorage<Key extends StorageKey>(
    key: Key,
  ): Promise<Either<StorageFailure, StoredValue<Key>>> {
    const { value: text } = await Preferences.get({ key });
    const envelope = text ? this.readEnvelope(key, text) : undefined;
    if (!envelope) return Left(StorageFailure.thisKeyIsNotDefinedYet());

    if (isExpired(key, envelope.updatedDate)) {
      void this.deleteFromStorage(key);
      return Left(StorageFailure.cacheExpired());
    }
    return Right(envelope.object as StoredValue<Key>);
  }

  override async setStorage<Key extends StorageKey>(key: Key, value: StoredValue<Key>): Promise<void> {
    const envelope: StorageEnvelope = { updatedDate: new Date().toISOString(), object: value };
    await Preferences.set({ key, value: JSON.stringify(envelope) });
  }

  override async deleteFromStorage(key: StorageKey): Promise<void> {
    await Preferences.remove({ key });
  }

  override async clearAll(): Promise<void> {
    await Preferences.clear();
  }

  override async clearAllCache(): Promise<void> {
    for (const key of await this.getAllKeys()) await Preferences.remove({ key });
  }

  async getAllKeys(): Promise<string[]> {
    return (await Preferences.keys()).keys;
  }

  /** A value that can't be read is as good as none; it goes, so that it is reported once. */
  private readEnvelope(key: StorageKey, text: string): StorageEnvelope | undefined {
    try {
      return parseEnvelope(key, text);
    } catch {
      void this.deleteFromStorage(key);
      // Asked for here: the error log is kept in this very storage.
      const unreadable = new Error(`The stored value "${key}" could not be read`);
      appInjector.get(ErrorHandle).internalErrorFromServerError(unreadable);
      return undefined;
    }
  }
}
