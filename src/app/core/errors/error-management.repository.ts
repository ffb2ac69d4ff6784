/*
 * Keeps the error log as one list in device storage, oldest entry first. Writes go through a
 * promise chain, and a reader waits for the end of that chain before it loads the list and filters
 * it in memory.
 */
import { Injectable, inject } from '@angular/core';
import { StorageRepository } from '../storage/storage.repository';
import { ErrorLog, ErrorLogType } from './error-log';
import { ErrorLogQuery, ErrorLogRepository } from './error-log.repository';
import { Failure } from './failure';

/**
 * The newest entry counts towards this limit.
 */
const ERROR_LOG_LIMIT = 100;

/** The error log in device storage. */
@Injectable({ providedIn: 'root' })
export class ErrorManagementRepository extends ErrorLogRepository {
  private readonly storage = inject(StorageRepository);

  /** Appends run one after another: each is a read followed by a write, and errors come in bursts. */
  private lastAppend: Promise<void> = Promise.resolve();

  override storageError(entry: ErrorLog): Promise<void> {
    // The catch keeps the chain alive: one failed write loses its own entry, and the next append
    // still runs. Callers therefore never see a rejection.
    this.lastAppend = this.lastAppend.then(() => this.append(entry)).catch(() => undefined);
    return this.lastAppend;
  }

  override async getLastErrors({ amount, filter }: ErrorLogQuery): Promise<ErrorLog[]> {
    // Includes entries whose writers didn't wait for them.
    await this.lastAppend;
    let entries = await this.read();

    if (filter?.errorType) {
      const { operator, value } = filter.errorType;
      entries = this.filterUnlessUnreadable(
        entries,
        (entry) => (entry.errorType === value) === (operator === 'equal'),
      );
    }
    if (filter?.className?.value.length) {
      const { operator, value } = filter.className;
      const names = value.map((name) => name.toUpperCase());
      entries = this.filterUnlessUnreadable(entries, (entry) => {
        // API errors have no class name, so they stay whichever operator is used.
        if (entry.errorType !== ErrorLogType.failureError) return true;
        const name = Failure.fromJson(entry.stringfiedJsonError).className.toUpperCase();
        return names.includes(name) === (operator === 'equal');
      });
    }
    // Taken after filtering: with amount 2, [a, b, c] gives [c, b].
    return entries.slice(-amount).reverse();
  }

  /**
   * If one entry can't be read, this filter is skipped as a whole and the list stays as it was.
   */
  private filterUnlessUnreadable(entries: ErrorLog[], keep: (entry: ErrorLog) => boolean): ErrorLog[] {
    try {
      return entries.filter(keep);
    } catch {
      return entries;
    }
  }

  private async append(entry: ErrorLog): Promise<void> {
    const entries = await this.read();
    // slice(-99) keeps at most 99 old entries, which makes 100 with the new one.
    await this.storage.setStorage('errorsLog', [...entries.slice(1 - ERROR_LOG_LIMIT), entry]);
  }

  private async read(): Promise<ErrorLog[]> {
    const entries = await this.storage.read('errorsLog');
    return Array.isArray(entries) ? entries : [];
  }
}
