import { TestBed } from '@angular/core/testing';
import { aPark, metresNorth } from '../../../testing/parks';
import { Either, Left, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Park } from '../records/park';
import { ParkMapInfo } from '../records/park-map-info';
import { ParkingRepositoryFailure } from '../records/parking-repository.failure';
import { PlacePrediction } from '../records/place-prediction';
import { RecentSearchEntry } from '../records/recent-search-entry';
import { NearbyPark } from '../records/walking-distance';
import { ParkingRepository } from '../repositories/parking.repository';
import { ParkAddresses } from '../stores/park-addresses';
import { ParkingService } from './parking.service';

const failure = Left(ParkingRepositoryFailure.failToCommunicateWithTheServer());
const aMapPark = (id: string, own: Partial<ParkMapInfo> = {}): ParkMapInfo => ({
  id,
  lat: '-23.5',
  lng: '-46.6',
  position: metresNorth(0),
  active: true,
  ...own,
});
const prediction = { placeId: 'place-1' } as PlacePrediction;
const anEntry = (id: string, address = id): RecentSearchEntry => ({
  id,
  address,
  name: id,
  searchData: { prediction },
});

describe('ParkingService', () => {
  let repository: ParkingRepository;
  let service: ParkingService;
  let storage: StorageRepository;

  beforeEach(() => {
    repository = TestBed.inject(ParkingRepository);
    service = TestBed.inject(ParkingService);
    storage = TestBed.inject(StorageRepository);
  });

  const load = async (parks: readonly Park[]): Promise<void> => {
    await storage.setStorage('parks', [...parks]);
    await service.loadParks();
  };

  it('fetches the parks once for all who ask, and keeps them when a refresh fails', async () => {
    const getAllParks = vi.spyOn(repository, 'getAllParks').mockResolvedValueOnce(Right([aPark()]));
    await Promise.all([service.loadParks(), service.loadParks()]);
    await service.loadParks();
    expect(getAllParks).toHaveBeenCalledOnce();

    getAllParks.mockResolvedValue(failure);
    await storage.deleteFromStorage('parks');
    await service.loadParks();
    expect(service.parks.map(({ id }) => id)).toEqual(['p1']);
    expect((await TestBed.inject(ParkAddresses).read())(aPark().fullAddress)?.id).toBe('p1');
  });

  it('finds the parks around a point, nearest first, and the open ones among them', async () => {
    const aParkAway = (id: string, metres: number): Park =>
      aPark({ id, lat: String(metresNorth(metres).latitude), businessHours: [] });
    await load([
      aPark({ id: 'nowhere', lat: undefined }),
      aParkAway('beyond', 6000.4),
      aParkAway('edge', 5999.6),
      new Park({ ...aParkAway('near', 299.2), isOpen: true }),
      aParkAway('closed', 10),
    ]);

    const around = service.getParksAround(metresNorth(0));
    expect(around.map(({ id, distanceInMeters }) => [id, distanceInMeters])).toEqual([
      ['closed', 10],
      ['near', 300],
      ['edge', 6000],
    ]);
    expect(service.getParksAround(metresNorth(0), -1)).toHaveLength(5);
    expect(service.parks.every(({ distanceInMeters }) => distanceInMeters === undefined)).toBe(true);

    service.setOpenParksAround(metresNorth(0));
    expect(service.getOpenParksAround()?.map(({ id }) => id)).toEqual(['near']);
  });

  it('adds what changed to the map’s parks, and pins only those in the network', async () => {
    const getParksForMap = vi.spyOn(repository, 'getParksForMap');
    getParksForMap.mockResolvedValueOnce(Right([aMapPark('a'), aMapPark('gone', { active: false })]));
    expect(Object.keys(await service.fetchParksForMap())).toEqual(['a']);

    const news = [aMapPark('a', { active: false }), aMapPark('b'), aMapPark('c', { showInTheMap: false })];
    getParksForMap.mockResolvedValueOnce(Right(news));
    await service.fetchParksForMap();
    expect(getParksForMap).toHaveBeenLastCalledWith({ lastUpdateDate: expect.any(Number) });
    expect(service.parksForMap).toEqual(news);
    expect(await service.getPinsForMap()).toHaveLength(1);

    getParksForMap.mockResolvedValueOnce(failure);
    await expect(service.fetchParksForMap()).rejects.toThrow('Falha ao acessar dados');
    expect(service.parksForMap).toEqual(news);
  });

  it('rounds the number of parks up, and asks for it until it is known', async () => {
    const getParksCount = vi.spyOn(repository, 'getParksCount').mockResolvedValueOnce(failure);
    await expect(service.generateMapStartupProperties()).rejects.toThrow();
    expect([service.approximateNumberOfParks, service.approximateNumberOfParksSignal()]).toEqual([
      undefined,
      0,
    ]);

    getParksCount.mockResolvedValue(Right({ exactParkCount: 601 }));
    await service.generateMapStartupProperties();
    await service.generateMapStartupProperties();
    expect(service.approximateNumberOfParks).toBe(700);
    expect(getParksCount).toHaveBeenCalledTimes(2);
  });

  it('knows the parks near the newest destination, and how far they are on foot', async () => {
    const nearby = (id: string): Either<never, NearbyPark[]> =>
      Right([{ id, walkingDistance: { totalDistance: 420 } } as NearbyPark]);
    let answerFirst: (parks: Either<never, NearbyPark[]>) => void = () => undefined;
    const first = new Promise<Either<never, NearbyPark[]>>((resolve) => (answerFirst = resolve));
    vi.spyOn(repository, 'getClosestParkingToDestination')
      .mockReturnValueOnce(first)
      .mockResolvedValueOnce(nearby('p1'));

    const searches = [1, 2].map(() => service.getNearbyParksToDestination(metresNorth(0)));
    await searches[1];
    answerFirst(nearby('older'));
    await Promise.all(searches);
    expect(service.nearbyParks().map(({ id }) => id)).toEqual(['p1']);

    await load([aPark()]);
    expect((await service.getParkById('p1'))?.distanceInMeters).toBe(420);
  });

  describe('The recent searches', () => {
    const idsAfterSaving = async (entries: readonly RecentSearchEntry[]): Promise<string[]> => {
      await storage.setStorage('latestParks', entries);
      await service.saveLatestParks(aPark(), prediction);
      const stored = await storage.getStorage('latestParks');
      return stored.isRight() ? stored.extract().map(({ id }) => id) : [];
    };

    it.each([
      ['the park itself', anEntry('p1')],
      ['the searched place', anEntry('place-1')],
      ['its address', anEntry('x', `${aPark().fullAddress}, 01310-100, Brasil`)],
    ])('hold a park once, recognised by %s', async (_, former) => {
      expect(await idsAfterSaving([anEntry('a'), former, anEntry('b')])).toEqual(['p1', 'a', 'b']);
      expect(await idsAfterSaving([former, anEntry('a'), anEntry('p1')])).toEqual(['p1', 'a']);
    });

    it('forget the oldest', async () => {
      const entries = Array.from({ length: 21 }, (_, index) => anEntry(String(index)));
      expect(await idsAfterSaving(entries)).toEqual(['p1', ...entries.slice(0, 20).map(({ id }) => id)]);
    });
  });
});
