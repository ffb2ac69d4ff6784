/*
 * Runs ApiParkingRepository over a fake HTTP client and checks both the requests it makes and the
 * Either it returns. What it reads from or leaves on the device goes through StorageRepository,
 * which the tests use to prepare parks and to look at stored prices. Where the repository waits,
 * for another try or for a walking distance, the tests fake the clock and start the call first,
 * then advance the time and only then await the result.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp } from '../../../testing/fake-http';
import { aPark, aParkApiRecord, metresNorth } from '../../../testing/parks';
import { Right } from '../../core/either/either';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';
import { SingleActiveStay } from '../../stays/records/single-active-stay';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { fakePriceLists } from '../../stub-backend/canned/fake-price-lists';
import { ApiParkingRepository } from './api-parking.repository';

describe('ApiParkingRepository', () => {
  const here = metresNorth(0);
  let http: ReturnType<typeof fakeHttp>;
  let repository: ApiParkingRepository;
  let storage: StorageRepository;

  // Lists the requests in order without scheme and host, but still encoded, so that the encoding
  // itself can be checked.
  const asked = (): string[] =>
    http.get.mock.calls.map(([{ url }]) => (url as string).replace(/^https:\/\/[^/]+/, ''));

  beforeEach(() => {
    http = fakeHttp();
    // Only the HTTP client is replaced; the repository gets its other dependencies from the
    // injector as usual.
    TestBed.configureTestingModule({ providers: [{ provide: CustomHttpClient, useValue: http }] });
    repository = TestBed.inject(ApiParkingRepository);
    storage = TestBed.inject(StorageRepository);
  });

  // Applies to the whole suite, because some tests fake the timers and the others need real ones.
  afterEach(() => vi.useRealTimers());

  it('finds a park by what was typed, whatever it holds', async () => {
    // Two parks answer to the code, and the first is taken.
    http.get.mockResolvedValue(answer([aParkApiRecord({ name: 'A' }), aParkApiRecord({ name: 'B' })]));
    expect((await repository.getParkByCode('7 & 7')).extract()).toMatchObject({ name: 'A' });
    // An ampersand left as it is would end the parameter after '7 ', so it has to arrive as %26.
    expect(asked()).toEqual(['/park?code=7%20%26%207']);
  });

  // An empty list means that nothing was found. A failed request and a page of HTML sent with
  // status 200 both count as data that couldn't be reached.
  it.each([
    ['no park', answer([]), 'Nenhuma garagem encontrada'],
    ['no answer', new Error('offline'), 'Falha ao acessar dados'],
    ['a web page', { status: 200, data: '<html>' }, 'Falha ao acessar dados'],
  ])('says so when there is %s', async (_, result, errorMessage) => {
    http.get.mockImplementation(async () => {
      if (result instanceof Error) throw result;
      return result;
    });
    expect((await repository.getAllParks()).extract()).toMatchObject({ errorMessage });
    // The same answers must give the same messages for a single park as for the whole list.
    expect((await repository.getParkById('p1')).extract()).toMatchObject({ errorMessage });
  });

  describe('The parks of the map', () => {
    beforeEach(() => vi.useFakeTimers());

    // The columns hold the answers in order, the requests expected and the result. An empty list
    // is final after one request, while missing data leads to another try, up to four in all.
    it.each([
      ['an empty list is an answer', [answer([])], 1, []],
      ['no data may come a moment later', [answer(undefined), answer([{ id: 'p1' }])], 2, [{ id: 'p1' }]],
      ['no data at all ends it', [], 4, { errorMessage: 'Nenhuma garagem encontrada' }],
    ])('%s', async (_, answers, tries, result) => {
      // Each queued answer serves one request, so their order is the order of the tries.
      answers.forEach((each) => http.get.mockResolvedValueOnce(each));
      const parks = repository.getParksForMap({ lastUpdateDate: 5 });
      // Time has to move before the result is awaited, since the pauses between tries hang on the
      // fake clock. Four tries get 2000 ms; the async form lets promises settle between the
      // timers.
      await vi.advanceTimersByTimeAsync(500 * tries);

      expect(asked()).toEqual(Array(tries).fill('/park/map-info?lastUpdateDate=5'));
      expect((await parks).extract()).toMatchObject(result);
    });
  });

  it('asks for the first hour’s prices in the backend’s own way', async () => {
    http.get.mockResolvedValue(answer({}));
    expect((await repository.getFirstHourPrice(['a', 'b'])).extract()).toEqual({});
    // The ampersand right after the question mark and the repeated parkId are part of the expected
    // form.
    expect(asked()).toEqual(['/price-list/first-hour?&parkId=a&parkId=b']);
  });

  describe('The prices of a park', () => {
    // Tells whose prices the device holds by the first list stored, or undefined when none can be
    // read.
    const parkOfPricesKept = async (): Promise<string | undefined> =>
      (await storage.getStorage('offlinePriceLists')).caseOf({
        Left: () => undefined,
        Right: ([first]) => first?.parkId,
      });

    beforeEach(() => http.get.mockResolvedValue(answer(fakePriceLists.data)));

    // A discount of 45 in the stay is passed on, a stay with an empty list gets 30, and without a
    // stay the parameter is left out.
    it.each([
      ['the running stay’s discount', [{ type: 'PARK', percentage: 45 }], '&discountToApply=45'],
      ['the usual one where it names none', [], '&discountToApply=30'],
      ['none without a stay', undefined, ''],
    ])('come with %s', async (_, appliedDiscounts, query) => {
      const stay = { appliedDiscounts, value: {} } as unknown as SingleActiveStay;
      // An empty array is truthy, so the second row also sets a stay; only the row with undefined
      // goes without.
      if (appliedDiscounts) TestBed.inject(SingleStayStateService).setActiveStay(stay);
      await repository.getPriceLists('p1');
      expect(asked()).toEqual([`/price-list?parkId=p1${query}`]);
      TestBed.inject(SingleStayStateService).checkOutUnsubscribeTimeCount();
    });

    it('are asked for once by all who want them at the same time', async () => {
      // Two calls at the same time make one request, but a later call makes a second: the request
      // is shared while it runs, and its answer isn't reused afterwards.
      await Promise.all([repository.getPriceLists('p1'), repository.getPriceLists('p1')]);
      expect(asked()).toHaveLength(1);
      await repository.getPriceLists('p1');
      expect(asked()).toHaveLength(2);
    });

    it('stay on the device, but never in place of those of the park where the car is', async () => {
      await repository.getPriceLists('p1');
      expect(await parkOfPricesKept()).toBe('p1');

      const checkin = { parkId: 'p2', checkinTimestamp: 0, plateId: '', checkinQrCode: '' };
      // From here on the device holds a stay in p2. The prices of p2 may therefore replace those
      // of p1, while those of p3, asked for last, must not replace p2's.
      await storage.setStorage('offlineCheckinData', { ...checkin, isCheckinOffline: false });
      await repository.getPriceLists('p2');
      await repository.getPriceLists('p3');
      expect(await parkOfPricesKept()).toBe('p2');
    });
  });

  it('orders the parks in reach by the way on foot, asking only about those close by', async () => {
    vi.useFakeTimers();
    // The parks differ in how far north they lie. With 549 m in and 551 m out, the limit in a
    // straight line is pinned down to about 550 m.
    await storage.setStorage('parks', [
      aPark({ id: 'near' }),
      aPark({ id: 'round the block', lat: String(metresNorth(100).latitude) }),
      aPark({ id: 'not heard of in time', lat: String(metresNorth(500).latitude) }),
      aPark({ id: 'last in reach', lat: String(metresNorth(549).latitude) }),
      aPark({ id: 'too far', lat: String(metresNorth(551).latitude) }),
      aPark({ id: 'hidden', showInTheMap: false }),
    ]);
    // The park at the destination itself has the longest walk, 700 m, so sorting by straight
    // distance would give another order.
    const walks: Record<string, number> = { near: 700, 'round the block': 300 };
    // Latitude alone tells the parks apart, since they lie on one line to the north.
    vi.spyOn(repository, 'getWalkingDistanceBetweenTwoLatLng').mockImplementation(async ({ latitude }) => {
      const totalDistance = latitude === here.latitude ? walks['near'] : walks['round the block'];
      // This promise never settles, so only a time limit in the repository can end the wait; the
      // straight distance is then expected instead of the walk.
      if (latitude === metresNorth(500).latitude) return new Promise(() => undefined);
      if (latitude === metresNorth(549).latitude) return (await repository.getParksCount()) as never;
      return Right({ totalDistance, path: {} }) as never;
    });

    const parks = repository.getClosestParkingToDestination(here);
    // Awaiting the parks at once would hang, because the time limit runs on the fake clock.
    await vi.advanceTimersByTimeAsync(4000);
    // Walks and straight distances are sorted together: 300, 500, 549, 700. An array has to match
    // in length as well, which shows that the park too far away and the hidden one are left out.
    expect((await parks).extract()).toMatchObject([
      { id: 'round the block', walkingDistance: { totalDistance: 300 } },
      { id: 'not heard of in time', walkingDistance: { totalDistance: expect.closeTo(500, 0) } },
      { id: 'last in reach', walkingDistance: { totalDistance: expect.closeTo(549, 0) } },
      { id: 'near', walkingDistance: { totalDistance: 700 } },
    ]);
  });

  it('knows the parks of airports', async () => {
    // The same instance is asked before and after the list is stored, so the first answer must not
    // be kept for later calls.
    expect(await repository.isThisAnAirportParking('p1')).toBe(false);
    await storage.setStorage('matchParks', [{ parkId: 'p1', type: 'airport' }]);
    expect(await repository.isThisAnAirportParking('p1')).toBe(true);
  });
});
