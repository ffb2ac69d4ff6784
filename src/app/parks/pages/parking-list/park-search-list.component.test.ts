/*
 * Drives the search lists through the shared store, with spies answering for predictions,
 * favourites, position and navigation where a test needs it. A test writes to the store what the
 * user would type, the component's effects react, and the outcome is read from the h2 headings,
 * the store or the recorded calls. No test triggers change detection by hand, so they wait until
 * the expected state appears. Spies are set before the component is created, because it begins to
 * load and to search as soon as it exists.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { MockInstance } from 'vitest';
import { Either, Left, Right } from '../../../core/either/either';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { FavoritePlace } from '../../records/favorite-place';
import { GeolocationFailure, GeolocationFailureType } from '../../records/geolocation.failure';
import { DEFAULT_MAP_CENTER } from '../../records/map-places';
import { PlacePrediction } from '../../records/place-prediction';
import { PlaceType } from '../../records/place-type';
import { Position } from '../../records/position';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { PlaceService } from '../../services/place.service';
import { ParkingListFilter, ParkingListStore } from '../../stores/parking-list.store';
import { ParkSearchListComponent } from './park-search-list.component';

/**
 * The title fills the whole record: aPlace('A') lives at 'Rua A, 1' and has the placeId 'A', so
 * two places differ exactly when their titles do.
 */
const aPlace = (title: string): PlacePrediction => ({
  title,
  description: '',
  address: `Rua ${title}, 1`,
  street: `Rua ${title}`,
  placeId: title,
  types: [],
});
const aRecentSearch = {
  id: 'r',
  name: 'Museu',
  address: 'Rua Museu, 1',
  searchData: { prediction: aPlace('Museu') },
};
const aFavorite: FavoritePlace = {
  id: 'f',
  favId: 'f',
  parkId: '213',
  referenceId: '213',
  type: PlaceType.park,
  name: 'Garagem',
  address: 'rua das Flores, 10',
};
const failure = Left(new GeolocationFailure(GeolocationFailureType.failToGetPredictions));

const NOTHING_FOUND = 'Não conseguimos achar resultados para esta busca';

describe('The lists of the search', () => {
  let predict: MockInstance<GeolocationRepository['getPredictionsAddressBy']>;
  let store: ParkingListStore;

  beforeEach(() => {
    predict = vi.spyOn(TestBed.inject(GeolocationRepository), 'getPredictionsAddressBy');
    store = TestBed.inject(ParkingListStore);
  });

  function open(): ComponentFixture<ParkSearchListComponent> {
    return TestBed.createComponent(ParkSearchListComponent);
  }

  const headings = (list: ComponentFixture<unknown>): string[] =>
    [...list.nativeElement.querySelectorAll('h2')].map((heading: Element) => heading.textContent);

  // Without a text the component returns before it asks for predictions, so the default failure
  // has no effect in those rows. In the last row the same Left answers the first request and its
  // repetition, which is what turns it into a failed search. An empty Right is no failure, so the
  // user's own places come back.
  it.each<{
    state: string;
    text?: string;
    answer?: typeof failure | ReturnType<typeof Right<readonly PlacePrediction[]>>;
    filter?: ParkingListFilter;
    own?: boolean;
    shown: string[];
  }>([
    { state: 'nothing typed', shown: ['Favoritos', 'Recentes'] },
    { state: 'only recents wanted', filter: 'recents', shown: ['Recentes'] },
    { state: 'nothing typed, nothing kept', own: false, shown: [NOTHING_FOUND] },
    { state: 'places found', text: 'a', answer: Right([aPlace('A')]), shown: ['Resultados'] },
    { state: 'no place found', text: 'a', answer: Right([]), shown: ['Favoritos', 'Recentes'] },
    { state: 'the search failed', text: 'a', answer: failure, shown: [NOTHING_FOUND] },
  ])('with $state', async ({ text = '', answer = failure, filter = 'all', own = true, shown }) => {
    predict.mockResolvedValue(answer);
    vi.spyOn(TestBed.inject(PlaceService), 'getFavoritePlaces').mockResolvedValue(own ? [aFavorite] : []);
    // Stored before the component exists, since it reads 'latestParks' once, while it is being
    // created.
    if (own) await TestBed.inject(StorageRepository).setStorage('latestParks', [aRecentSearch]);
    store.setState({ searchAddress: text, selectedFilter: filter });

    const list = open();
    await vi.waitFor(() => expect(headings(list)).toEqual(shown));
  });

  it('follow the newest text, however late an older answer comes', async () => {
    // Keeps the resolver of each request under its text, so that the test decides which answer
    // comes first.
    const answers = new Map<string, (places: readonly PlacePrediction[]) => void>();
    predict.mockImplementation(
      ({ search }) => new Promise((resolve) => answers.set(search, (places) => resolve(Right(places)))),
    );
    const list = open();
    for (const text of ['pa', 'paulista']) {
      store.setSearchAddress(text);
      // The request for 'pa' must be out before 'paulista' is typed. Otherwise the effect might
      // run just once, for the last text, and there would be no older answer to come late.
      await vi.waitFor(() => expect(answers.has(text)).toBe(true));
    }
    answers.get('paulista')!([aPlace('Paulista')]);
    await vi.waitFor(() => expect(headings(list)).toEqual(['Resultados']));
    // The search for 'pa' was marked as overtaken when the text changed, so its answer is dropped:
    // it replaces no prediction and leaves the loading flag down.
    answers.get('pa')!([aPlace('Pacaembu')]);
    await list.whenStable();

    expect(store.predictions()).toEqual([aPlace('Paulista')]);
    expect(store.loadingPredictions()).toBe(false);
  });

  it('don’t wait for a driver who leaves the question for their position open, and follow a late yes', async () => {
    // The clock is replaced before the component starts its wait of two seconds, or that wait
    // would run in real time.
    vi.useFakeTimers();
    let allow: (position: Either<never, Position>) => void = () => undefined;
    // A promise runs its executor at once, so `allow` already holds the resolver when the
    // component asks for the position.
    vi.spyOn(TestBed.inject(GeolocationRepository), 'getCurrentPosition').mockReturnValue(
      new Promise((resolve) => (allow = resolve)),
    );
    const searchedAround = (): unknown[] => predict.mock.calls.map(([{ position }]) => position);
    store.setSearchAddress('a');
    open();
    // After 2000 ms the race ends without a position, and the first search goes out around the
    // default centre.
    await vi.advanceTimersByTimeAsync(2000);
    expect(searchedAround()).toEqual([DEFAULT_MAP_CENTER]);

    const rio = new Position({ latitude: -22.9, longitude: -43.2 });
    allow(Right(rio));
    // Moves the clock by nothing, but lets the promise callbacks behind the late position run, and
    // with them the second search.
    await vi.advanceTimersByTimeAsync(0);
    vi.useRealTimers();
    expect(searchedAround()).toEqual([DEFAULT_MAP_CENTER, rio]);
  });

  it('lead to the page of the phone’s services by its exact name', async () => {
    // An empty Right counts as an answer, so the request is not repeated and a single call can be
    // expected. The name is compared with its case: 'Native-tests' is searched for like any other
    // text.
    predict.mockResolvedValue(Right([]));
    const navigate = vi.spyOn(TestBed.inject(NavController), 'navigateForward').mockResolvedValue(true);
    const list = open();
    store.setSearchAddress('Native-tests');
    await vi.waitFor(() => expect(predict).toHaveBeenCalledOnce());
    expect(navigate).not.toHaveBeenCalled();

    store.setSearchAddress('native-tests');
    await list.whenStable();
    expect(navigate).toHaveBeenCalledWith('native-tests');
    expect(predict).toHaveBeenCalledOnce();
  });
});
