/*
 * Exercises the error log through its abstract repository, with entries from two sources:
 * failures, which log themselves when constructed, and API errors, which are stored by hand. Most
 * writes aren't awaited here, because getLastErrors waits for the appends already queued.
 */
import { TestBed } from '@angular/core/testing';
import { Password } from '../../accounts/records/password';
import { CardNumber } from '../../payments/records/card-number';
import { StorageFailure } from '../storage/storage.failure';
import { StorageRepository } from '../storage/storage.repository';
import { ErrorLog, ErrorLogType } from './error-log';
import { ErrorLogRepository } from './error-log.repository';
import { Failure } from './failure';

/**
 * Its class name is on neither list in Failure, so it is logged in full.
 */
class StayFailure extends Failure {
  constructor(message: string) {
    super(message, 0, undefined, 'StayFailure');
  }
}

describe('The error log', () => {
  let log: ErrorLogRepository;
  let storage: StorageRepository;

  // 200 is more than the log keeps, so a shorter result shows the log's own limit or a filter at
  // work.
  const messages = async (query: Partial<Parameters<typeof log.getLastErrors>[0]> = {}): Promise<string[]> =>
    (await log.getLastErrors({ amount: 200, ...query })).map(({ error }) => error);
  const apiError = (errorMessage: string): ErrorLog =>
    new ErrorLog({ errorMessage, errorType: ErrorLogType.apiError });

  beforeEach(() => {
    log = TestBed.inject(ErrorLogRepository);
    storage = TestBed.inject(StorageRepository);
  });

  it('loses no entry when twenty failures come at once', async () => {
    // Each constructor starts a read followed by a write; without the queue they would overlap and
    // overwrite one another's entries.
    const failures = Array.from({ length: 20 }, (_, index) => new StayFailure(`failure ${index}`));
    expect(await messages()).toEqual(failures.map(({ errorMessage }) => errorMessage).reverse());
  });

  it('goes on after a write that failed', async () => {
    // Only the first write fails. The queue has to swallow that error, or the second append would
    // never run.
    vi.spyOn(storage, 'setStorage').mockRejectedValueOnce(new Error('no space left'));
    await log.storageError(apiError('lost'));
    await log.storageError(apiError('kept'));
    expect(await messages()).toEqual(['kept']);
  });

  it('keeps the newest 100', async () => {
    // Entries 0 to 100 make 101, so "error 0" has to go and "error 1" becomes the oldest.
    for (let index = 0; index < 101; index++) void log.storageError(apiError(`error ${index}`));
    const kept = await messages();
    expect([kept.length, kept[0], kept[99]]).toEqual([100, 'error 100', 'error 1']);
  });

  it('never holds a typed password or card', async () => {
    new Password('segredo');
    new CardNumber('4111 1111 111');
    StorageFailure.cacheExpired();

    // Password and storage failures aren't logged at all; the card's is logged without the typed
    // value.
    const entries = await log.getLastErrors({ amount: 10 });
    expect(entries.map((entry) => Failure.fromJson(entry.stringfiedJsonError).className)).toEqual([
      'CardNumberFailure',
    ]);
    expect(JSON.stringify(entries)).not.toMatch(/segredo|4111/);
  });

  it('is read by kind and by class, and reading adds nothing', async () => {
    new StayFailure('stay');
    void log.storageError(apiError('api'));
    // Written in lower case because class names are compared without regard to case.
    const className = { operator: 'different', value: ['stayfailure'] } as const;

    expect(await messages({ filter: { className } })).toEqual(['api']);
    // An API error has no class, so it passes the class filter under either operator.
    expect(await messages({ filter: { className: { ...className, operator: 'equal' } } })).toEqual([
      'api',
      'stay',
    ]);
    const errorType = { operator: 'equal', value: ErrorLogType.failureError } as const;
    expect(await messages({ filter: { errorType } })).toEqual(['stay']);
    expect(await messages({ amount: 1 })).toEqual(['api']);
    expect(await messages()).toHaveLength(2);
  });

  it('drops the filter that meets an unreadable entry', async () => {
    new StayFailure('stay');
    // Without its JSON this entry can't be parsed as a failure, so the class filter throws and
    // both entries come back.
    void log.storageError(new ErrorLog({ errorMessage: 'broken', errorType: ErrorLogType.failureError }));
    const className = { operator: 'equal', value: ['StayFailure'] } as const;
    expect(await messages({ filter: { className } })).toEqual(['broken', 'stay']);
  });
});
