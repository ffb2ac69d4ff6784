/*
 * Runs the store against the real ApiVehicleRepository with a faked HTTP client, so that the wire
 * format, the stored copy and the selection are tested together. The first tests follow the list
 * through storage, refresh and failure, then the selection through changing lists. The last two
 * call the repository directly and look at the requests it sends.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { LicensePlate } from '../records/license-plate';
import { Vehicle } from '../records/vehicle';
import { VehicleRepository } from '../repositories/vehicle.repository';
import { ApiVehicleRepository } from '../wire/api-vehicle.repository';
import { VehiclesStateService } from './vehicles-state.service';

const NO_PLATES = 41;
const onix: Vehicle = { id: '1', plate: 'ABC1D23', brandModel: 'Onix' };
const uno: Vehicle = { id: '2', plate: 'DEF5678', brandModel: 'Uno' };

describe('The user’s vehicles', () => {
  const http = fakeHttp();
  let store: VehiclesStateService;
  let storage: StorageRepository;

  // Answers in the backend's shape, with _id for id and a year besides. The toEqual checks on
  // whole vehicles therefore also prove that the repository renames the one and drops the other.
  const backendHas = (...vehicles: Vehicle[]): void => {
    http.get.mockResolvedValue(answer(vehicles.map(({ id, ...rest }) => ({ _id: id, ...rest, year: 2020 }))));
  };
  const stored = async (): Promise<readonly Vehicle[] | undefined> =>
    (await storage.getStorage('vehicles')).caseOf({ Left: () => undefined, Right: (vehicles) => vehicles });

  beforeEach(() => {
    // The fake client is shared by the tests, so answers and counted calls are wiped before each
    // one.
    Object.values(http).forEach((method) => method.mockReset().mockResolvedValue(answer(undefined)));
    TestBed.configureTestingModule({
      providers: [
        { provide: CustomHttpClient, useValue: http },
        { provide: VehicleRepository, useExisting: ApiVehicleRepository },
      ],
    });
    store = TestBed.inject(VehiclesStateService);
    storage = TestBed.inject(StorageRepository);
  });

  it('are asked for once, and again when the list must be new', async () => {
    backendHas(onix);
    await store.loadVehicles();
    expect(store.selectedVehicle()).toEqual(onix);

    // The backend now has two vehicles, yet a plain load still gives the stored [onix]. Just the
    // forced load sees the change, which makes two requests for three loads.
    backendHas(uno, onix);
    expect(await store.loadVehicles()).toEqual([onix]);
    expect(await store.loadVehicles({ forceRefresh: true })).toEqual([uno, onix]);
    expect(await stored()).toEqual([uno, onix]);
    expect(http.get).toHaveBeenCalledTimes(2);
  });

  it('stay as they are known when the backend can’t be reached', async () => {
    backendHas(onix);
    await store.loadVehicles();
    http.get.mockRejectedValue(new Error('no network'));
    expect(await store.loadVehicles({ forceRefresh: true })).toEqual([onix]);

    // Offline, the stored copy still answers; once it is deleted, the list is empty.
    TestBed.inject(ConnectivityState).setState({ isConnected: false });
    expect(await store.loadVehicles()).toEqual([onix]);
    await storage.deleteFromStorage('vehicles');
    expect(await store.loadVehicles()).toEqual([]);
  });

  it('keep the chosen one chosen while it is listed', async () => {
    backendHas(onix, uno);
    await store.loadVehicles();
    // Same id, older data: the listed object has to win over the one passed in.
    store.setSelectedVehicle({ ...uno, brandModel: 'old' });
    expect(store.selectedVehicle()).toEqual(uno);

    backendHas(onix, { ...uno, brandModel: 'Uno Way' });
    await store.loadVehicles({ forceRefresh: true });
    expect(store.selectedVehicle()?.brandModel).toBe('Uno Way');

    // With uno gone from the list, the selection falls back to the first vehicle, onix.
    backendHas(onix);
    await store.loadVehicles({ forceRefresh: true });
    expect(store.selectedVehicle()).toEqual(onix);

    // Unlike the lost network above, this refusal has to empty the list and delete the stored
    // copy; otherwise onix would come back from storage.
    http.get.mockRejectedValue(refusal(NO_PLATES));
    await store.loadVehicles({ forceRefresh: true });
    expect(store.selectedVehicle()).toBeUndefined();
    expect(await stored()).toBeUndefined();
  });

  it('are registered in capitals without the hyphen, and only with a whole plate', async () => {
    const repository = TestBed.inject(VehicleRepository);
    await repository.createPlate(new LicensePlate('abc-1d23'));
    expect((await repository.createPlate(new LicensePlate('abc-1'))).extract()).toMatchObject({
      errorMessage: 'Dados inválidos, por favor verifique',
    });
    // One request for two calls: the incomplete plate was turned down before anything was sent.
    expect(http.post.mock.calls.map(([{ data }]) => data as unknown)).toEqual([{ plate: 'ABC1D23' }]);
  });

  it('are removed by a plate that can’t lead to another address', async () => {
    await TestBed.inject(VehicleRepository).deleteVehicle('../account');
    // The slash is encoded as %2F, so the whole text stays one segment of the path.
    expect(http.delete.mock.lastCall?.[0].url).toMatch(/\/plate\/\.\.%2Faccount$/);
  });
});
