/*
 * Runs the repository on the Preferences plugin itself and checks envelope, expiry, order of calls
 * and unreadable texts. Each test starts from an emptied store at NOW and moves the clock by hand
 * where age matters.
 */
import { TestBed } from '@angular/core/testing';
import { Preferences } from '@capacitor/preferences';
import { Park } from '../../parks/records/park';
import { ErrorLogRepository } from '../errors/error-log.repository';
import { PreferencesStorageRepository } from './preferences-storage.repository';
import { StorageFailureType } from './storage.failure';

const NOW = Date.parse('2027-03-10T10:00:00.000Z');
const { cacheExpired, thisKeyIsNotDefinedYet } = StorageFailureType;

describe('PreferencesStorageRepository', () => {
  let storage: PreferencesStorageRepository;

  // Folds both outcomes into something comparable: a failure becomes its bare type, a value is
  // wrapped. So a stored 1 reads as { value: 1 } and can't be taken for cacheExpired, which is 1
  // too.
  const read = async (key: Parameters<typeof storage.getStorage>[0]): Promise<unknown> =>
    (await storage.getStorage(key)).caseOf({ Left: ({ type }) => type, Right: (value) => ({ value }) });

  beforeEach(async () => {
    // Timers stay real, so anything that waits on one still goes on while the age of a value
    // stands still.
    vi.useFakeTimers({ toFake: ['Date'], now: NOW });
    storage = TestBed.inject(PreferencesStorageRepository);
    await storage.clearAll();
  });

  afterEach(() => vi.useRealTimers());

  it('stores a value in an envelope with the moment of the write', async () => {
    await storage.setStorage('openedAppCount', 3);
    expect((await Preferences.get({ key: 'openedAppCount' })).value).toBe(
      '{"updatedDate":"2027-03-10T10:00:00.000Z","object":3}',
    );
  });

  it('serves a value until one whole minute past its lifetime, then deletes it', async () => {
    await storage.setStorage('userPosition', { latitude: -23.5, longitude: -46.6 });
    // The age is cut to whole minutes and must exceed the lifetime. 119,999 ms make 1, which is
    // still served; 120,000 ms make 2, which is too old for a lifetime of one minute.
    vi.setSystemTime(NOW + 119_999);
    expect(await read('userPosition')).toEqual({ value: { latitude: -23.5, longitude: -46.6 } });

    vi.setSystemTime(NOW + 120_000);
    expect(await read('userPosition')).toBe(cacheExpired);
    // The expired read issued the delete without waiting for it; this read was issued later and so
    // finds nothing.
    expect(await read('userPosition')).toBe(thisKeyIsNotDefinedYet);
  });

  it('keeps a value without a lifetime for years, and a stored null apart from nothing', async () => {
    await storage.setStorage('news', null);
    await storage.setStorage('openedAppCount', 3);
    expect(await read('news')).toEqual({ value: null });
    // 1e12 ms are more than 31 years; without a lifetime the age isn't looked at.
    vi.setSystemTime(NOW + 1e12);
    expect(await read('openedAppCount')).toEqual({ value: 3 });
  });

  it('gives parks back with their operations', async () => {
    await storage.setStorage('parks', [{ id: '213' } as Park]);
    // JSON gives back plain objects, so this passes only if the repository built Park instances
    // from them.
    expect(await read('parks')).toEqual({ value: [expect.any(Park)] });
  });

  it('carries calls out in the order in which they were issued', async () => {
    const answers = await Promise.all([
      storage.setStorage('openedAppCount', 1),
      read('openedAppCount'),
      storage.deleteFromStorage('openedAppCount'),
      read('openedAppCount'),
      storage.setStorage('openedAppCount', 2),
      storage.setStorage('openedAppCount', 3),
      read('openedAppCount'),
    ]);
    // Writes and the delete resolve to undefined and drop out, which leaves the three reads in
    // their order. The last gives 3 because both writes before it were carried out first.
    expect(answers.filter((answer) => answer !== undefined)).toEqual([
      { value: 1 },
      thisKeyIsNotDefinedYet,
      { value: 3 },
    ]);
  });

  // The texts fail at different steps: in JSON.parse, in taking fields from null, in calling map
  // on an object, and in making a Park from null.
  it.each([
    ['broken JSON', 'parks', '{"updatedDate":"2027-03-10T09'],
    ['no envelope', 'parks', 'null'],
    ['parks that are no list', 'parks', '{"updatedDate":"2027-03-10T09:59:00.000Z","object":{"id":"1"}}'],
    ['a park that is none', 'parks', '{"updatedDate":"2027-03-10T09:59:00.000Z","object":[null]}'],
  ] as const)('reads %s as no value, and says so once in the error log', async (_, key, text) => {
    const log = vi.spyOn(TestBed.inject(ErrorLogRepository), 'storageError');
    await Preferences.set({ key, value: text });
    expect(await read(key)).toBe(thisKeyIsNotDefinedYet);
    // The first read deleted the entry, so this one has nothing to report.
    expect(await read(key)).toBe(thisKeyIsNotDefinedYet);
    expect(log).toHaveBeenCalledOnce();
  });
});
