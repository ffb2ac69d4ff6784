/*
 * Drives the home map through searches, taps, failed openings and changes of page, against a fake
 * map that records markers and lines. The setup lets each opening yield the same fake and supplies
 * three parks with their prices; single tests then override one answer. Where order matters, a
 * test holds a promise back, leaves the page or starts a newer search, and resolves it afterwards.
 * Retries run on fake timers.
 */
import { TestBed } from '@angular/core/testing';
import { Mock } from 'vitest';
import { MapPoint } from '../../core/device/map/map-point';
import { MapView } from '../../core/device/map/map-view';
import { MapViews } from '../../core/device/map/map-views';
import { Left, Right } from '../../core/either/either';
import { DialogService } from '../../ui/dialog/dialog.service';
import { ToastController } from '../../ui/toast/toast-controller';
import { MapMarkerOptions } from '../records/map-markers';
import { MapUpdateParams } from '../records/map-update-params';
import { Park } from '../records/park';
import { PlacePrediction } from '../records/place-prediction';
import { Position } from '../records/position';
import { NearbyPark } from '../records/walking-distance';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { ParkingRepository } from '../repositories/parking.repository';
import { MapsService } from './maps.service';
import { ParkingService } from './parking.service';
import { RouteToPlaceService } from './route-to-place.service';

const at = (latitude: number): Position => new Position({ latitude, longitude: -46.6 });
/**
 * The same point as in the params below, so a tap here matches the destination of the search.
 */
const destination = at(-23.56);
const aPark = (id: string, latitude: number, isOpen = true): Park =>
  new Park({ id, position: at(latitude), isOpen, showInTheMap: true } as Park);
const near = aPark('near', -23.561);
const cheap = aPark('cheap', -23.563);
const closed = aPark('closed', -23.57, false);

/**
 * One coordinate is text and the other a number, since the service passes both through Number.
 */
const params: MapUpdateParams = { goToLocationLat: '-23.56', goToLocationLng: -46.6, address: 'Rua A, 1' };
const nearby = (park: Park, straightDistance: number): NearbyPark => ({
  id: park.id,
  position: park.position,
  straightDistance,
  walkingDistance: { totalDistance: 130, path: { bounds: {} as never, steps: [] } },
});

/** Keeps what stands on it, by the names of the pictures. */
class FakeMap {
  /**
   * A Map keeps the order of insertion, so the tests compare the pictures in the order they were
   * added.
   */
  readonly markers = new Map<string, string>();
  readonly lines = new Set<string>();
  size = { width: 390, height: 600 };
  /**
   * Shared by markers and lines, so an id never stands for one of each.
   */
  private ids = 0;
  tap?: (point: MapPoint) => void;
  readonly setCamera = vi.fn(async () => undefined);
  readonly destroy = vi.fn(async () => undefined);
  readonly clusterMarkers = vi.fn(async () => undefined);
  readonly showDistancesFrom = vi.fn();
  readonly showPlaceNames = vi.fn();

  onMarkerTap(listener: (point: MapPoint) => void): void {
    this.tap = listener;
  }

  async addMarkers(markers: readonly MapMarkerOptions[]): Promise<string[]> {
    return markers.map(({ iconUrl }) => {
      const id = `${(this.ids += 1)}`;
      // Keeps the bare file name: a URL ending in map-tag-ideal-100.png is stored as
      // map-tag-ideal-100. A URL without a .png name throws here.
      this.markers.set(id, /([\w-]+)\.png/.exec(iconUrl)![1]!);
      return id;
    });
  }

  async removeMarkers(ids: readonly string[]): Promise<void> {
    ids.forEach((id) => this.markers.delete(id));
  }

  async addPolyline(): Promise<string> {
    const id = `${(this.ids += 1)}`;
    this.lines.add(id);
    return id;
  }

  async removePolyline(id: string): Promise<void> {
    this.lines.delete(id);
  }
}

describe('the home map', () => {
  let map: FakeMap;
  let maps: MapsService;
  let parking: ParkingService;
  let open: Mock<MapViews['open']>;

  beforeEach(() => {
    map = new FakeMap();
    maps = TestBed.inject(MapsService);
    parking = TestBed.inject(ParkingService);
    open = vi.spyOn(TestBed.inject(MapViews), 'open').mockResolvedValue(map as unknown as MapView);
    const parks = [near, cheap, closed];
    vi.spyOn(parking, 'parks', 'get').mockReturnValue(parks);
    vi.spyOn(parking, 'parksForMap', 'get').mockReturnValue(
      parks.map(({ id, position }) => ({ id, position, lat: '', lng: '', active: true, showInTheMap: true })),
    );
    const repository = TestBed.inject(ParkingRepository);
    vi.spyOn(repository, 'getParkById').mockImplementation(async (id) =>
      Right(parks.find((park) => park.id === id)!),
    );
    // At 500 against 900, the park named cheap has the best price; the closed one has no price.
    vi.spyOn(repository, 'getFirstHourPrice').mockResolvedValue(Right({ near: 900, cheap: 500 }));
    vi.spyOn(TestBed.inject(GeolocationRepository), 'findAddressMatch').mockResolvedValue(Left(undefined));
    // Must come before any loading: without an element loadGoogleMap completes at once, and
    // mapUpdate then finds no map and returns.
    maps.showIn(document.createElement('div'));
  });

  // Also ends the retry loops, which go on for as long as their map is the one shown.
  afterEach(() => maps.deleteMap());

  const foundNearby = (...parks: NearbyPark[]): void => {
    vi.spyOn(TestBed.inject(ParkingRepository), 'getClosestParkingToDestination').mockResolvedValue(
      Right(parks),
    );
  };

  describe('sent to a destination', () => {
    const prediction = (park?: Park): PlacePrediction => ({ park }) as PlacePrediction;

    // Prices stay the same in all rows, so the tags depend on which park is near and whether it
    // was the one searched. With near at 120 the best price goes to the other park and two tags
    // appear; with cheap at 120 one park is both, and a single tag says so.
    it.each([
      [
        'the closest park and a cheaper one',
        [nearby(near, 120)],
        prediction(),
        ['destiny-pin', 'map-tag-best-price', 'map-tag-closest-100'],
      ],
      [
        'a park both closest and cheapest',
        [nearby(cheap, 120)],
        prediction(),
        ['destiny-pin', 'map-tag-ideal-100'],
      ],
      ['no park', [], prediction(), ['destiny-pin']],
      [
        'the park that was searched',
        [nearby(near, 0)],
        prediction(near),
        ['map-pin-reverse', 'map-tag-best-price', 'map-tag-exact-match'],
      ],
      [
        'the park that was searched, the cheapest',
        [nearby(cheap, 0)],
        prediction(cheap),
        ['map-pin-reverse', 'map-tag-exact-match-price'],
      ],
    ])('shows %s', async (_name, parks, chosen, pictures) => {
      foundNearby(...parks);
      await maps.mapUpdate({ ...params, prediction: chosen });
      expect([...map.markers.values()]).toEqual(pictures);
    });

    // The limit is inclusive: 500 still counts as near, 501 brings up the dialog. The camera moves
    // once in each case.
    it.each([
      ['nobody is near', [], true],
      ['the nearest is too far to walk', [nearby(near, 501)], true],
      ['one is near', [nearby(near, 500)], false],
    ])('asks for suggestions if need be: %s', async (_name, parks, isAsked) => {
      foundNearby(...parks);
      await maps.mapUpdate(params);
      expect(TestBed.inject(DialogService).isOpen()).toBe(isAsked);
      expect(map.setCamera).toHaveBeenCalledOnce();
    });

    it('finds a zoom for a map lower than the labels', async () => {
      foundNearby();
      map.size = { width: 640, height: 150 };
      await maps.mapUpdate(params);
      expect(map.setCamera).toHaveBeenCalledWith(expect.objectContaining({ zoom: 18 }));
    });

    it('waits for no answer once the page is left', async () => {
      // This promise never settles, so the search can complete only if deleting the map ends its
      // wait.
      const ask = vi
        .spyOn(TestBed.inject(ParkingRepository), 'getClosestParkingToDestination')
        .mockReturnValue(new Promise(() => undefined));
      const search = maps.mapUpdate(params);
      // Makes sure the question is already out; a map deleted earlier would end mapUpdate before
      // any search existed.
      await vi.waitFor(() => expect(ask).toHaveBeenCalled());
      maps.deleteMap();
      await search;
      expect(map.setCamera).not.toHaveBeenCalled();
    });

    it('leaves nothing of a search that a newer one overtakes', async () => {
      foundNearby(nearby(near, 120));
      let answer: (prices: ReturnType<typeof Right<Record<string, number>>>) => void = () => undefined;
      // Holds back the prices for the first search alone; the second gets those of the setup.
      vi.spyOn(TestBed.inject(ParkingRepository), 'getFirstHourPrice').mockReturnValueOnce(
        new Promise((resolve) => (answer = resolve)),
      );
      const first = maps.mapUpdate(params);
      // A line on the map shows that the first search is under way and has something to take away.
      await vi.waitFor(() => expect(map.lines.size).toBe(1));
      await maps.mapUpdate({ ...params, prediction: prediction(near) });
      // Arrives after the newer search is done. A tag for these prices would show up as an extra
      // picture below.
      answer(Right({ cheap: 1 }));
      await first;
      expect([...map.markers.values()]).toEqual([
        'map-pin-reverse',
        'map-tag-best-price',
        'map-tag-exact-match',
      ]);
      expect(map.lines.size).toBe(0);

      // Removes the newer search's markers as well. The clustered parks don't count, since the
      // fake stores nothing for them.
      await maps.clearSearch();
      expect(map.markers.size).toBe(0);
    });
  });

  describe('tapped', () => {
    const tap = async ({ latitude: lat, longitude: lng }: Position): Promise<void> => {
      // The tap listener is attached when the map opens, so a tap before that would reach nobody.
      // The service doesn't hand back the promise of a tap, which is why the tests wait for its
      // effects.
      await maps.loadGoogleMap();
      map.tap?.({ lat, lng });
    };

    it('selects the park, and knows the open ones around a closed one', async () => {
      await tap(closed.position);
      await vi.waitFor(() => expect(maps.selectedParking()?.id).toBe('closed'));
      // The list is set before the park is selected, so it can be read now. It is empty because
      // the closest open park lies 0.007 degrees of latitude away, roughly 780 metres, and the
      // radius is 350.
      expect(parking.getOpenParksAround()).toEqual([]);
    });

    it('selects nothing once the page is left', async () => {
      let answer: (park: Park) => void = () => undefined;
      vi.spyOn(parking, 'getParkById').mockReturnValue(new Promise((resolve) => (answer = resolve)));
      await tap(near.position);
      // Raises the tap counter, so the answer that follows belongs to an outdated tap and is
      // dropped.
      maps.deleteMap();
      answer(near);
      // Lets the pending promise callbacks run first; without this turn the check would pass
      // before the late answer had any chance to select the park.
      await new Promise((resolve) => setTimeout(resolve));
      expect(maps.selectedParking()).toBeNull();
    });

    it('tells when there is no park', async () => {
      const showErrorMessage = vi
        .spyOn(TestBed.inject(ToastController), 'showErrorMessage')
        .mockResolvedValue();
      await tap(at(0));
      await vi.waitFor(() =>
        expect(showErrorMessage).toHaveBeenCalledWith('Falha ao carregar informações da garagem.'),
      );
    });

    it('leads to the destination', async () => {
      // With no park nearby the tap leads to navigation. Were the nearest at distance 0, the same
      // tap would open that park instead.
      foundNearby();
      const route = vi.spyOn(TestBed.inject(RouteToPlaceService), 'open').mockResolvedValue();
      // The route takes its address from this signal, not from the params of the search.
      maps.searchAddress.set('Rua A, 1');
      await maps.mapUpdate(params);
      await tap(destination);
      expect(route.mock.calls[0]?.[0]).toEqual({
        address: 'Rua A, 1',
        latitude: '-23.56',
        longitude: '-46.6',
      });
    });
  });

  it('tries again until it opens, but not for a page that was left', async () => {
    vi.useFakeTimers();
    open.mockRejectedValue(new Error('not yet'));
    void maps.loadGoogleMap();
    // Attempts fall at 0, 1000 and 2000 ms, which makes three.
    await vi.advanceTimersByTimeAsync(2000);
    expect(open).toHaveBeenCalledTimes(3);
    // Without its element the loop stops after the pause it is in, so five more seconds add no
    // attempt.
    maps.deleteMap();
    await vi.advanceTimersByTimeAsync(5000);
    expect(open).toHaveBeenCalledTimes(3);
    vi.useRealTimers();
  });

  it('shows the parks as soon as they can be had', async () => {
    vi.useFakeTimers();
    // Read before the getter is replaced, or it would be the empty list too.
    const known = parking.parksForMap;
    const parksForMap = vi.spyOn(parking, 'parksForMap', 'get').mockReturnValue([]);
    const fetch = vi.spyOn(parking, 'fetchParksForMap').mockRejectedValue(new Error('no network'));
    await maps.loadGoogleMap();
    await vi.advanceTimersByTimeAsync(2000);
    expect(map.clusterMarkers).not.toHaveBeenCalled();
    fetch.mockImplementation(async () => {
      parksForMap.mockReturnValue(known);
      return {};
    });
    // The pauses double from one second, so attempts fall at about 0, 1, 3 and 7 seconds. Two have
    // failed by now; the one at 3 succeeds and ends the loop, hence a single call.
    await vi.advanceTimersByTimeAsync(8000);
    expect(map.clusterMarkers).toHaveBeenCalledOnce();
    vi.useRealTimers();
  });

  it('moves to the page that shows it last, though the former was still waiting for it', async () => {
    const [former, last] = [new FakeMap(), map];
    let answer: (map: MapView) => void = () => undefined;
    // The first opening hangs until the test answers it; the next one gets the map of the setup.
    open.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    void maps.loadGoogleMap();
    await vi.waitFor(() => expect(open).toHaveBeenCalledOnce());

    // Forgets the element of the first page, but the chain of openings stays: the second waits
    // until the first has finished.
    maps.showIn(document.createElement('div'));
    const opened = maps.loadGoogleMap();
    answer(former as unknown as MapView);
    await opened;
    // Call order is counted across all mocks, so it can be compared between them. The second entry
    // is the second opening; the default of 0 fails the comparison if there was none.
    const [, reopened = 0] = open.mock.invocationCallOrder;
    expect(former.destroy.mock.invocationCallOrder[0]).toBeLessThan(reopened);
    expect(last.destroy).not.toHaveBeenCalled();
  });
});
