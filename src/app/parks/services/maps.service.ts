import { EnvironmentInjector, Injectable, inject, runInInjectionContext, signal } from '@angular/core';
import { MapPoint } from '../../core/device/map/map-point';
import type { MapView } from '../../core/device/map/map-view';
import { MapViews } from '../../core/device/map/map-views';
import { Just } from '../../core/either/maybe';
import { sleep } from '../../core/time/sleep';
import { LoadingController } from '../../ui/loading/loading-controller';
import { ToastController } from '../../ui/toast/toast-controller';
import { positionMatch } from '../records/map-geometry';
import { MapUpdateParams } from '../records/map-update-params';
import { Park } from '../records/park';
import { parkAt, parkPins } from '../records/park-pins';
import { placeNames } from '../records/place-names';
import { Position, pointOf } from '../records/position';
import { searchedDataOf } from '../records/searched-data';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { GeolocationStateService } from '../stores/geolocation-state.service';
import { ParkingListStore } from '../stores/parking-list.store';
import type { DestinationSearch } from './destination-search';
import { ParkingService } from './parking.service';
import { RouteToPlaceService } from './route-to-place.service';

const RETRY_IN_MS = 1000;
const LONGEST_PAUSE_IN_MS = 8000;
const START_ZOOM = 14;
const NEAR_ME_ZOOM = 15;
const CLUSTER_FROM = 10;
const OPEN_PARKS_RADIUS_IN_METERS = 350;

/** The home map: the parks, what the driver searches among them, and the park they tapped. */
@Injectable({ providedIn: 'root' })
export class MapsService {
  private readonly geolocation = inject(GeolocationRepository);
  private readonly geolocationState = inject(GeolocationStateService);
  private readonly injector = inject(EnvironmentInjector);
  private readonly loading = inject(LoadingController);
  private readonly maps = inject(MapViews);
  private readonly parking = inject(ParkingService);
  private readonly parkingList = inject(ParkingListStore);
  private readonly route = inject(RouteToPlaceService);
  private readonly toast = inject(ToastController);

  /** What the driver searched for, as the header shows it and navigation apps get it. */
  readonly searchAddress = signal('');
  readonly isLoadingMap = signal(true);
  /** The park whose sheet is to open. */
  readonly selectedParking = signal<Park | null>(null);
  /** While there are any, all other parks step back. */
  highlightedParks: readonly Park[] = [];
  /** Of the last search; a new map repeats it. */
  mapUpdateParams: MapUpdateParams | null = null;

  private element?: HTMLElement;
  private homeMap?: MapView;
  private opening?: Promise<void>;
  /** One map after the other: a phone knows them by their id alone, which is the same for all. */
  private openings = Promise.resolve();
  private search?: DestinationSearch;
  private taps = 0;

  /** Where the map is to be drawn. It leaves the page that showed it before. */
  showIn(element: HTMLElement): void {
    this.deleteMap();
    this.element = element;
  }

  isShownIn(place: HTMLElement): boolean {
    return this.element !== undefined && place.contains(this.element);
  }

  /** Completes once there is a map, or nobody to show it to. */
  loadGoogleMap(): Promise<void> {
    const { element } = this;
    if (!element) return Promise.resolve();
    this.opening ??= this.openings = this.openings.then(() => this.createMap(element));
    return this.opening;
  }

  /** Shows where the driver is, and goes there. */
  async enableCurrentLocation(): Promise<void> {
    const map = this.homeMap;
    const position = await this.geolocation.getCurrentPosition();
    if (!map || this.homeMap !== map || position.isLeft()) return;
    await map.setCamera({ coordinate: pointOf(position.extract()), zoom: NEAR_ME_ZOOM });
    await map.showUserLocation();
  }

  deleteMap(): void {
    this.search?.abandon();
    this.homeMap?.destroy().catch(() => undefined);
    this.element = undefined;
    this.homeMap = undefined;
    this.opening = undefined;
    this.search = undefined;
    this.taps += 1; // a park still being asked for opens nowhere
    this.isLoadingMap.set(false);
  }

  /** Opens the park's sheet on the map, also when it was the last one opened. */
  openParkingDetails(park: Park): void {
    this.selectedParking.set(null);
    this.selectedParking.set(park);
  }

  clearSelectedParking(): void {
    this.selectedParking.set(null);
  }

  /** Sends the map to a destination, or without one just shows it. */
  async mapUpdate(params = this.mapUpdateParams): Promise<void> {
    if (!params) return;
    this.mapUpdateParams = params;
    const [{ DestinationSearch }] = await Promise.all([import('./destination-search'), this.loadGoogleMap()]);
    const map = this.homeMap;
    const latitude = Number(params.goToLocationLat);
    const longitude = Number(params.goToLocationLng);
    if (!map || !latitude || !longitude) return;

    const destination = new Position({ latitude, longitude });
    this.parkingList.setLastSearchedData(searchedDataOf(params));
    this.geolocationState.updateDestinyPosition({ destinyPosition: Just(destination) });
    const cleared = this.clearSearch();
    const search = runInInjectionContext(
      this.injector,
      () => new DestinationSearch(map, params, destination),
    );
    this.search = search;
    try {
      if (!params.noLoading) await this.loading.createLoading('Buscando...');
      await cleared;
      await search.run();
    } finally {
      const isOvertaken = this.search !== undefined && this.search !== search;
      if (!isOvertaken) await this.loading.destroyLoading();
    }
  }

  /** Takes away what the last search put on the map. */
  async clearSearch(): Promise<void> {
    const search = this.search;
    this.search = undefined;
    await search?.clear();
  }

  /** None without a map. */
  async getParksInVisibleRegion(parks: readonly Park[]): Promise<readonly Park[]> {
    const bounds = await this.homeMap?.getBounds();
    if (!bounds) return [];
    const { southwest, northeast } = bounds;
    return parks.filter(
      ({ position }) =>
        position?.latitude >= southwest.lat &&
        position.latitude <= northeast.lat &&
        position.longitude >= southwest.lng &&
        position.longitude <= northeast.lng,
    );
  }

  private async createMap(element: HTMLElement): Promise<void> {
    const { center } = await this.geolocation.getMapStartupLocation();
    while (this.isShownIn(element) && !this.homeMap) {
      this.isLoadingMap.set(true);
      this.geolocationState.updatePosition(Just(center));
      try {
        const map = await this.maps.open({
          id: 'homeMap',
          element,
          center: pointOf(center),
          zoom: START_ZOOM,
        });
        map.onMarkerTap((point) => void this.answerTap(point));
        if (this.isShownIn(element)) this.showMap(map);
        else await map.destroy();
      } catch {
        await sleep(RETRY_IN_MS);
      }
    }
  }

  private showMap(map: MapView): void {
    this.homeMap = map;
    this.isLoadingMap.set(false);
    void this.keepTrying(map, () => this.addParksMarkers(map));
    void this.keepTrying(map, () => this.namePlaces(map));
  }

  /** For as long as the map is shown, ever less often: without a network there may be no parks yet. */
  private async keepTrying(map: MapView, step: () => Promise<void>): Promise<void> {
    for (let pause = RETRY_IN_MS; this.homeMap === map; pause = Math.min(2 * pause, LONGEST_PAUSE_IN_MS)) {
      try {
        await step();
        return;
      } catch {
        await sleep(pause);
      }
    }
  }

  private async addParksMarkers(map: MapView): Promise<void> {
    if (!this.parking.parksForMap.length) {
      await this.parking.fetchParksForMap().catch((error: unknown) => {
        if (!this.parking.parksForMap.length) throw error; // the device may know some
      });
    }
    const { highlighted, others } = parkPins(this.parking.parksForMap, this.highlightedParks);
    await map.clusterMarkers(others, { label: 'Estacionamento', minClusterSize: CLUSTER_FROM });
    if (highlighted.length) await map.addMarkers(highlighted, 'Estacionamento em destaque');
  }

  private async namePlaces(map: MapView): Promise<void> {
    await this.parking.loadParks();
    if (this.homeMap === map) map.showPlaceNames(placeNames(this.parking.parks));
    if (!this.parking.parks.length) throw new Error('No parks yet');
  }

  private async answerTap(point: MapPoint): Promise<void> {
    this.taps += 1;
    const tap = this.taps;
    const tapped = new Position({ latitude: point.lat, longitude: point.lng });
    const [nearest] = this.parking.nearbyParks();
    const isDestination = this.search !== undefined && positionMatch(this.search.destination, tapped);
    if (isDestination && !(nearest && nearest.straightDistance <= 0)) {
      await this.navigateToDestiny(tapped);
      return;
    }
    const park = await this.findParkAt(point).catch(() => undefined);
    if (tap !== this.taps) return; // the driver has tapped another since
    if (park) this.openParkingDetails(park);
    else await this.toast.showErrorMessage('Falha ao carregar informações da garagem.');
  }

  private async findParkAt(point: MapPoint): Promise<Park | undefined> {
    const onMap = parkAt(this.parking.parksForMap, point);
    const park = onMap && (await this.parking.getParkById(onMap.id));
    if (park && !park.isOpen) this.parking.setOpenParksAround(onMap.position, OPEN_PARKS_RADIUS_IN_METERS);
    return park;
  }

  private navigateToDestiny({ latitude, longitude }: Position): Promise<void> {
    const target = { address: this.searchAddress(), latitude: `${latitude}`, longitude: `${longitude}` };
    return this.route.open(target, target);
  }
}
