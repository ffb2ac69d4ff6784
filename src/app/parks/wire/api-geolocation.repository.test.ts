/*
 * Runs ApiGeolocationRepository with a fake phone and a stubbed global fetch, while the stores and
 * the storage behind it are real. A test sets what the phone, the backend or the device's storage
 * holds, calls one method, and checks the Either or the address that was fetched. The mocks are
 * shared by the tests, so the setup resets them, and localStorage is cleared before and after each
 * test.
 */
import { TestBed } from '@angular/core/testing';
import { aPark, metresNorth } from '../../../testing/parks';
import { PhonePosition, PositionDenied } from '../../core/device/phone-position';
import { StorageRepository } from '../../core/storage/storage.repository';
import { PreferencesStorageRepository } from '../../core/storage/preferences-storage.repository';
import { FakeRemoteConfig } from '../../stub-backend/core/fake-remote-config';
import { GeolocationFailureType } from '../records/geolocation.failure';
import { DEFAULT_MAP_CENTER } from '../records/map-places';
import { Position } from '../records/position';
import { ApiGeolocationRepository } from './api-geolocation.repository';

/**
 * Builds real Position objects, so that the comparisons below are made with the class the
 * repository returns.
 */
const at = (latitude: number, longitude: number): Position => new Position({ latitude, longitude });

describe('ApiGeolocationRepository', () => {
  const here = at(-22, -45);
  const phone = { permission: vi.fn(), askForPermission: vi.fn(), current: vi.fn() };
  const fetch = vi.fn();
  let repository: ApiGeolocationRepository;
  let storage: StorageRepository;

  // Makes a new Response for each call, because the body of a Response can be read only once.
  const answerWith = (body: unknown, status = 200): void => {
    fetch.mockImplementation(async () => new Response(JSON.stringify(body), { status }));
  };
  // Decodes the last address fetched, so that expectations can be written in plain text.
  const asked = (): string => decodeURIComponent(new URL(fetch.mock.lastCall?.[0] as string).href);

  beforeEach(() => {
    // mockReset drops old calls and answers and returns the mock itself, which then takes the
    // place of the global fetch.
    vi.stubGlobal('fetch', fetch.mockReset());
    phone.current.mockReset().mockResolvedValue(here);
    phone.permission.mockReset();
    localStorage.clear();
    // useExisting makes both storage tokens lead to one instance, so what a test stores is what
    // the repository reads.
    TestBed.configureTestingModule({
      providers: [
        { provide: PhonePosition, useValue: phone },
        { provide: StorageRepository, useExisting: PreferencesStorageRepository },
      ],
    });
    // Taken from the injector anew for every test, so no running position request is carried over
    // from the test before.
    repository = TestBed.inject(ApiGeolocationRepository);
    storage = TestBed.inject(StorageRepository);
  });

  afterEach(() => {
    vi.unstubAllGlobals();
    // Undone here rather than at the end of a test, so a failed expectation can't leave fake
    // timers to the tests that follow.
    vi.useRealTimers();
    localStorage.clear();
  });

  // The second column is the expected failure type; undefined stands for a granted permission,
  // which has none. The Error row makes the query itself fail.
  it.each([
    ['granted', undefined],
    ['denied', GeolocationFailureType.permissionToUseGpsDeniedForever],
    ['prompt', GeolocationFailureType.permissionToUseGpsDeniedButCanAskAgain],
    [new Error('no service'), GeolocationFailureType.failToCheckGpsPermission],
  ])('reads the permission "%s"', async (state, type) => {
    // Throwing inside the implementation creates the rejection only when the repository asks, so
    // it finds a handler.
    phone.permission.mockImplementation(async () => {
      if (state instanceof Error) throw state;
      return state;
    });
    const permission = await repository.hasPermissionToUseTheGps();
    expect(permission.isLeft() ? permission.extract().type : undefined).toBe(type);
  });

  describe('The current position', () => {
    it('is asked for once by all who want it, and then serves for two minutes', async () => {
      // The clock must be faked before the first position is stored, since its age is measured
      // from that moment.
      vi.useFakeTimers();
      // Both calls start before anything is stored, so they have to share one request to the
      // phone.
      const first = await Promise.all([repository.getCurrentPosition(), repository.getCurrentPosition()]);
      expect(first.map((position) => position.extract())).toEqual([here, here]);

      // After 110 seconds the stored position still serves. Ten more make 120, and the phone is
      // asked a second time: at exactly two minutes the position no longer counts as fresh.
      vi.advanceTimersByTime(110_000);
      await repository.getCurrentPosition();
      expect(phone.current).toHaveBeenCalledOnce();

      vi.advanceTimersByTime(10_000);
      await repository.getCurrentPosition();
      expect(phone.current).toHaveBeenCalledTimes(2);
    });

    // Only PositionDenied tells of a refusal; another error means that no position was found.
    it.each([
      ['refused', new PositionDenied(), GeolocationFailureType.geolocationDisabled],
      ['not found', new Error('timeout'), GeolocationFailureType.failToGetGpsPosition],
    ])('can be %s', async (_, error, type) => {
      phone.current.mockRejectedValue(error);
      expect((await repository.getCurrentPosition()).extract()).toMatchObject({ type });
    });
  });

  // Without a last position the default center is used. In the second row the position lies about
  // 15 km east of the expected center, which is near enough to open the map on the city. In the
  // third no city is near, and the position is kept.
  it.each([
    ['São Paulo without one', undefined, DEFAULT_MAP_CENTER],
    ['the city that is near', at(-22.95, -43.04), at(-22.950197276223896, -43.18853521970257)],
    ['the position itself elsewhere', here, here],
  ])('opens the map on %s', async (_, lastKnown, center) => {
    if (lastKnown) await storage.setStorage('lastKnownUserPosition', lastKnown);
    expect(await repository.getMapStartupLocation()).toEqual({ center });
  });

  it('offers regions around São Paulo only', async () => {
    expect(await repository.getRegionsByPosition(DEFAULT_MAP_CENTER)).toHaveLength(4);
    expect(await repository.getRegionsByPosition(at(-23.6814346, -44.3))).toEqual([]);
  });

  // 999 m and 1000.5 m lie on either side of the usual 1000 m. With 500 published, 600 m is
  // already enough.
  it.each([
    ['', 999, false],
    ['', 1000.5, true],
    ['500', 600, true],
  ])('with "%s" published, %s m away, offers the check-out from afar: %s', async (value, metres, offers) => {
    TestBed.inject(FakeRemoteConfig).values.set('remoteCheckoutMinimumDistanceInMeters', value);
    // The phone is put the given number of metres north of the park, so the row's number is the
    // distance that gets compared.
    phone.current.mockResolvedValue(metresNorth(metres));
    const parkPosition = metresNorth(0);
    expect(await repository.showRemoteCheckoutBasedOnUserDistanceFromPark({ parkPosition })).toBe(offers);
  });

  describe('An address search', () => {
    // A readable prediction, from which the cases below change single fields. Its first term is
    // the street and its second the city.
    const prediction = {
      place_id: 'place-1',
      description: 'Rua das Flores, 10 - São Paulo - SP, Brasil',
      types: ['street_address'],
      terms: [{ value: 'Rua das Flores' }, { value: 'São Paulo' }],
      structured_formatting: { main_text: 'Rua das Flores, 10', secondary_text: 'São Paulo - SP, Brasil' },
    };
    const search = { search: 'flores & frutas', position: here };

    it('finds places, and the partner park among them', async () => {
      // Both parks have the same address and the hidden one comes first, so finding 'shown' proves
      // that hidden parks are passed over.
      await storage.setStorage('parks', [aPark({ showInTheMap: false }), aPark({ id: 'shown' })]);
      // For an establishment the street is taken from the second term, hence 'São Paulo' below. No
      // park is at the address 'Shopping', so its park is undefined.
      const mall = { ...prediction, types: ['establishment'], description: 'Shopping' };
      // Without a secondary text the description becomes empty instead of making the answer fail.
      const country = { ...prediction, structured_formatting: { main_text: 'Brasil' } };
      answerWith({ data: { predictions: [prediction, mall, country] } });

      expect(
        (await repository.getPredictionsAddressBy({ ...search, locationBound: true })).extract(),
      ).toEqual([
        {
          title: 'Rua das Flores, 10',
          description: 'São Paulo - SP',
          placeId: 'place-1',
          address: prediction.description,
          street: 'Rua das Flores',
          types: ['street_address'],
          park: expect.objectContaining({ id: 'shown' }),
        },
        expect.objectContaining({ street: 'São Paulo', park: undefined }),
        expect.objectContaining({ title: 'Brasil', description: '' }),
      ]);
      // The position is sent because the search is bound to the location; the next test leaves
      // locationBound out and expects the text alone.
      expect(asked()).toMatch(/\/google\/maps\/places\?searchText=flores & frutas&lat=-22&lng=-45$/);
    });

    it('fails for an answer that can’t be read', async () => {
      // No street can be read from empty terms, and this one prediction makes the whole answer a
      // failure.
      answerWith({ data: { predictions: [{ ...prediction, terms: [] }] } });
      expect((await repository.getPredictionsAddressBy(search)).extract()).toMatchObject({
        errorMessage: 'Falha ao buscar endereços',
      });
      expect(asked()).toMatch(/searchText=flores & frutas$/);
    });
  });

  it('reads a place with its position', async () => {
    // The slash in the id checks the encoding of the path. In the address, the comma before the
    // number goes and so does the part after the district: 'Av. Paulista, 1578 - Bela Vista, São
    // Paulo' becomes 'Av. Paulista 1578 - Bela Vista'.
    const result = {
      place_id: 'a/b',
      name: 'Museu',
      formatted_address: 'Av. Paulista, 1578 - Bela Vista, São Paulo',
      types: ['establishment'],
      geometry: { location: { lat: -22, lng: -45 } },
    };
    answerWith({ data: { result } });
    expect((await repository.getPredictionDetails({ placeId: 'a/b' })).extract()).toMatchObject({
      title: 'Museu',
      description: 'Av. Paulista 1578 - Bela Vista',
      position: here,
    });
    // Looks at the raw address, since asked() would decode %2F and hide what is tested.
    expect(fetch.mock.lastCall?.[0]).toMatch(/\/google\/maps\/places\/a%2Fb$/);
  });

  it('takes no refusal for the address of a postal code', async () => {
    answerWith({ data: { street: 'Rua das Flores' } });
    expect((await repository.getAddressByZipCode({ zipCode: '01310100' })).isRight()).toBe(true);
    // The body is readable JSON here too, so it is the status 404 that has to make this a Left.
    answerWith({ data: { message: 'not found' } }, 404);
    expect((await repository.getAddressByZipCode({ zipCode: '01310100' })).isLeft()).toBe(true);
  });
});
