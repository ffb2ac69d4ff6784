import { Injectable, computed, inject, signal } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ChargeType } from '../../payments/records/charge-type';
import { WalletRepository } from '../../payments/repositories/wallet.repository';
import { MapMarkerOptions, buildParkPin } from '../records/map-markers';
import { Park, isValetPark } from '../records/park';
import { ParkMapInfo, StoredParksForMap } from '../records/park-map-info';
import { PlacePrediction } from '../records/place-prediction';
import { Position } from '../records/position';
import { recentSearchesWithPark } from '../records/recent-search-entry';
import { NearbyPark } from '../records/walking-distance';
import { ParkingRepository } from '../repositories/parking.repository';
import { KnownParks } from '../stores/known-parks';
import { MapParks } from '../stores/map-parks';
import { ParkingListStore } from '../stores/parking-list.store';

const ANY_DISTANCE = -1;

/** The app's knowledge of the partner parks: all of them, those on the map, and those around a point. */
@Injectable({ providedIn: 'root' })
export class ParkingService {
  private readonly knownParks = inject(KnownParks);
  private readonly mapParks = inject(MapParks);
  private readonly parkingList = inject(ParkingListStore);
  private readonly repository = inject(ParkingRepository);
  private readonly storage = inject(StorageRepository);
  private readonly wallet = inject(WalletRepository);

  private readonly parksCount = signal<number | undefined>(undefined);
  private readonly heldNearbyParks = signal<readonly NearbyPark[]>([]);
  private loading?: Promise<void>;
  private openParksAround?: readonly Park[];
  private nearbySearches = 0;

  /** The parks within walking reach of the last searched destination. */
  readonly nearbyParks = this.heldNearbyParks.asReadonly();
  /** 0 until it is known. */
  readonly approximateNumberOfParksSignal = computed(() => Math.ceil((this.parksCount() ?? 0) / 100) * 100);

  /** The place picked in the search, for the page that shows it. */
  placeSelected?: PlacePrediction;
  positionPlaceSelected?: Position;

  /** Empty until `loadParks` has run. */
  get parks(): readonly Park[] {
    return this.knownParks.parks();
  }

  get parksForMap(): readonly ParkMapInfo[] {
    return this.mapParks.parks();
  }

  /** In whole hundreds; absent until it is known. */
  get approximateNumberOfParks(): number | undefined {
    return this.parksCount() === undefined ? undefined : this.approximateNumberOfParksSignal();
  }

  /** From the device, once an hour from the backend. A refresh that fails leaves the parks that are there. */
  loadParks(): Promise<void> {
    this.loading ??= this.readOrFetchParks().finally(() => (this.loading = undefined));
    return this.loading;
  }

  async getParkById(id: string): Promise<Park | undefined> {
    const park = this.parks.find((known) => known.id === id) ?? (await this.fetchPark(id));
    const walk = this.nearbyParks().find((nearby) => nearby.id === id)?.walkingDistance;
    return park && walk ? new Park({ ...park, distanceInMeters: walk.totalDistance }) : park;
  }

  /** What the map needs before it can open; fails when any of it can't be had. */
  async generateMapStartupProperties(): Promise<void> {
    await Promise.all([this.fetchParksForMap(), this.getParksCount()]);
  }

  fetchParksForMap(): Promise<StoredParksForMap['parks']> {
    return this.mapParks.refresh();
  }

  /** One for each park that the device knows of and that may be shown. */
  async getPinsForMap(): Promise<MapMarkerOptions[]> {
    const parks = Object.values((await this.mapParks.stored())?.parks ?? {});
    return parks
      .filter(({ active, showInTheMap }) => active !== false && showInTheMap !== false)
      .map(({ lat, lng, physicalParking }) =>
        buildParkPin({
          position: new Position({ latitude: Number.parseFloat(lat), longitude: Number.parseFloat(lng) }),
          isSelected: true,
          isValet: isValetPark({ physicalParking }),
        }),
      );
  }

  /** Asked once per run. */
  async getParksCount(): Promise<number> {
    const known = this.parksCount();
    if (known !== undefined) return known;

    const answer = await this.repository.getParksCount();
    if (answer.isLeft()) throw new Error(answer.extract().errorMessage);
    const { exactParkCount } = answer.extract();
    this.parksCount.set(exactParkCount);
    return exactParkCount;
  }

  /** Nearest first, each with its distance in whole metres; a radius of -1 has no limit. */
  getParksAround(position: Position, radiusInMeters = 6000): Park[] {
    return this.parks
      .map((park) => ({ park, metres: Math.ceil(park.distanceFromPosition(position).inMeters()) }))
      .filter(({ metres }) => radiusInMeters === ANY_DISTANCE || metres <= radiusInMeters)
      .sort((one, other) => one.metres - other.metres)
      .map(({ park, metres }) => new Park({ ...park, distanceInMeters: metres }));
  }

  setOpenParksAround(position: Position, radiusInMeters = 300): void {
    this.openParksAround = this.getParksAround(position, radiusInMeters).filter(({ isOpen }) => isOpen);
  }

  /** What the last `setOpenParksAround` found. */
  getOpenParksAround(): readonly Park[] | undefined {
    return this.openParksAround;
  }

  async getNearbyParksToDestination(position: Position): Promise<void> {
    this.nearbySearches += 1;
    const search = this.nearbySearches;
    const parks = await this.repository.getClosestParkingToDestination(position);
    if (parks.isRight() && search === this.nearbySearches) this.heldNearbyParks.set(parks.extract());
  }

  /** For a new search; what is still being asked for the last one is dropped. */
  clearNearbyParks(): void {
    this.nearbySearches += 1;
    this.heldNearbyParks.set([]);
  }

  /** Puts a park first among the recent searches, in place of the one that led to it. */
  async saveLatestParks(park: Park, prediction: PlacePrediction): Promise<void> {
    const entries = (await this.storage.read('latestParks')) ?? [];
    const latest = recentSearchesWithPark(park, prediction, entries);
    this.parkingList.setLatestParksList(latest); // the next search adds to what it sees there
    await this.storage.setStorage('latestParks', latest);
  }

  async parkHasPix({ parkId, type }: { parkId: string; type: ChargeType }): Promise<boolean> {
    const methods = await this.wallet.getAllowedPaymentMethods({ parkId, type, paymentMethod: 'pix' });
    return methods.isRight() && methods.extract().length > 0;
  }

  private async readOrFetchParks(): Promise<void> {
    if (await this.knownParks.restore()) return;
    const fetched = await this.repository.getAllParks();
    if (fetched.isRight()) await this.knownParks.replace(fetched.extract());
  }

  private async fetchPark(id: string): Promise<Park | undefined> {
    const park = await this.repository.getParkById(id);
    return park.isRight() ? park.extract() : undefined;
  }
}
