/*
 * Answers questions about parks and their prices over HTTP, with each reply or error handed back
 * as an `Either`. GET requests go through `read`, which builds the address and takes `data` out of
 * the body, while `parkAnswer` and `priceAnswer` wrap the work with the failures of their kind.
 * Within these wrappers undefined stands for "nothing found", so a callback has to return that,
 * not an empty list, where emptiness should count as a failure. Price requests under way are
 * shared through a map, and price lists that arrive are also kept for offline use.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attemptQuietly } from '../../core/errors/attempt-quietly';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { jsonBody } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { appInjector } from '../../core/injector/app-injector';
import { StorageRepository } from '../../core/storage/storage.repository';
import { sleep } from '../../core/time/sleep';
import { Park } from '../records/park';
import { ParkMapInfo, ParksCount } from '../records/park-map-info';
import { ParkSuggestion } from '../records/park-suggestion';
import { ParkingRepositoryFailure } from '../records/parking-repository.failure';
import { Position } from '../records/position';
import { FirstHourPrices, PriceList } from '../records/price-list';
import { PriceListFailure } from '../records/price-list.failure';
import { NearbyPark, WalkingDistance } from '../records/walking-distance';
import { ParkingRepository } from '../repositories/parking.repository';
import { KnownParks } from '../stores/known-parks';
import { OfflinePriceLists } from '../stores/offline-price-lists';
import { nearbyParks } from './nearby-parks';
import { ParkApiRecord, parkFromApi, parksFromApi } from './park-api-record';
import { PriceListApiRecord, priceListsFromApi } from './price-list-api-record';

type ParkAnswer<Value> = Promise<Either<ParkingRepositoryFailure, Value>>;
type PriceAnswer<Value> = Promise<Either<PriceListFailure, Value>>;

const MAP_TRIES = 4;
const MAP_PAUSE_MS = 500;
/**
 * Sent as the discount when a stay is active but reports no percentage, or 0.
 */
const USUAL_PARK_DISCOUNT = 30;

const parkAnswer = <Value>(call: () => Promise<Value | undefined>): ParkAnswer<Value> =>
  attemptQuietly(
    call,
    ParkingRepositoryFailure.failToCommunicateWithTheServer,
    ParkingRepositoryFailure.noParksFound,
  );

const priceAnswer = <Value>(call: () => Promise<Value | undefined>): PriceAnswer<Value> =>
  attemptQuietly(call, PriceListFailure.failToCommunicateWithTheServer, PriceListFailure.listOfPricesIsEmpty);

/**
 * An empty array is truthy, so without this step `[]` would pass for a good answer. Null,
 * undefined and `[]` come out as undefined; a list with entries is returned as it is.
 */
const filled = <Item>(list: readonly Item[] | undefined): readonly Item[] | undefined =>
  list?.length ? list : undefined;

@Injectable({ providedIn: 'root' })
export class ApiParkingRepository extends ParkingRepository {
  private readonly http = inject(CustomHttpClient);
  private readonly knownParks = inject(KnownParks);
  private readonly offlinePriceLists = inject(OfflinePriceLists);
  private readonly storage = inject(StorageRepository);
  /** Under way, by park. */
  private readonly priceRequests = new Map<string, PriceAnswer<readonly PriceList[]>>();

  override getAllParks(): ParkAnswer<readonly Park[]> {
    return parkAnswer(async () => {
      const parks = filled(await this.read<readonly ParkApiRecord[]>('/park'));
      return parks && parksFromApi(parks);
    });
  }

  /** An answer without data is no empty list: the backend may have it a moment later. */
  override getParksForMap(
    options: { readonly lastUpdateDate?: number } = {},
  ): ParkAnswer<readonly ParkMapInfo[]> {
    return parkAnswer(async () => {
      let parks: readonly ParkMapInfo[] | undefined;
      // Asks at most 4 times; four answers without data cost 2 seconds of pauses (4 × 500 ms)
      // before undefined is returned. An empty list is truthy and ends the loop like a filled one.
      // A rejected read leaves the loop at once, since nothing here catches it.
      for (let tries = 0; !parks && tries < MAP_TRIES; tries += 1) {
        parks = await this.read('/park/map-info', options);
        await sleep(MAP_PAUSE_MS);
      }
      return parks;
    });
  }

  override getParksCount(): ParkAnswer<ParksCount> {
    return parkAnswer(() => this.read('/park/count'));
  }

  override getParkById(id: string): ParkAnswer<Park> {
    return this.findPark({ id });
  }

  override getParkByCode(code: string): ParkAnswer<Park> {
    return this.findPark({ code });
  }

  /** A park's sheet and the table in it ask at the same time; one request serves both. */
  override getPriceLists(parkId: string): PriceAnswer<readonly PriceList[]> {
    // A request already running for this park is shared. A new one takes itself off the map when
    // it settles, well or badly, so a later call asks the backend afresh. `finally` runs its
    // callback after the current code is done, so the `set` below comes before the `delete` even
    // for a request that ends at once.
    const running =
      this.priceRequests.get(parkId) ??
      this.fetchPriceLists(parkId).finally(() => this.priceRequests.delete(parkId));
    this.priceRequests.set(parkId, running);
    return running;
  }

  override getFirstHourPrice(parkIds: readonly string[]): PriceAnswer<FirstHourPrices> {
    // The backend wants each id after an "&", the first one too.
    const query = parkIds.map((parkId) => `&${toQueryString({ parkId })}`).join('');
    // The ids are already part of the path, so `read` must get no query of its own here: it would
    // add a second "?".
    return priceAnswer(() => this.read(`/price-list/first-hour?${query}`));
  }

  override getWalkingDistanceBetweenTwoLatLng(from: Position, to: Position): ParkAnswer<WalkingDistance> {
    const query = {
      startLat: from.latitude,
      startLng: from.longitude,
      endLat: to.latitude,
      endLng: to.longitude,
    };
    return parkAnswer(() => this.read('/google/maps/directions', query));
  }

  override getClosestParkingToDestination(destination: Position): ParkAnswer<readonly NearbyPark[]> {
    const askTheWay = (from: Position): ParkAnswer<WalkingDistance> =>
      this.getWalkingDistanceBetweenTwoLatLng(from, destination);
    // `nearbyParks` asks the way just for parks shown on the map and less than 550 m off in a
    // straight line, and puts the straight distance in place of a walk that fails or takes over 4
    // seconds. One refused walk therefore doesn't spoil the whole answer, and no park in reach
    // gives an empty list, not undefined.
    return parkAnswer(async () => nearbyParks(await this.knownParks.read(), destination, askTheWay));
  }

  override saveParkIndication(suggestion: ParkSuggestion): ParkAnswer<void> {
    return attemptQuietly(async () => {
      await this.http.post({ url: `${environment.apiBaseURL}/park/suggestion`, data: suggestion });
    }, ParkingRepositoryFailure.indicationFailed);
  }

  override async isThisAnAirportParking(parkId: string): Promise<boolean> {
    // With nothing stored the list is empty and the answer is false. The entries have the shape
    // that `getAllMatchesParks` of `ApiPlaceRepository` builds.
    const matches = (await this.storage.read('matchParks')) ?? [];
    return matches.some((match) => match.parkId === parkId && match.type === 'airport');
  }

  private findPark(query: object): ParkAnswer<Park> {
    return parkAnswer(async () => {
      // The backend answers with a list even when one park is asked for; the first entry counts.
      // Missing data or an empty list leaves `park` undefined.
      const [park] = (await this.read<readonly ParkApiRecord[]>('/park', query)) ?? [];
      return park && parkFromApi(park);
    });
  }

  private fetchPriceLists(parkId: string): PriceAnswer<readonly PriceList[]> {
    return priceAnswer(async () => {
      // Looked up inside the callback, so an error on the way to the discount also ends as a price
      // failure.
      const discountToApply = await this.discountOfRunningStay();
      const data = filled(
        await this.read<readonly PriceListApiRecord[]>('/price-list', { parkId, discountToApply }),
      );
      const priceLists = data && priceListsFromApi({ data });
      // An empty answer is undefined by now and isn't passed on to the offline store.
      if (priceLists) await this.offlinePriceLists.keep(parkId, priceLists);
      return priceLists;
    });
  }

  /** A percentage, while a pay-per-stay stay runs. */
  private async discountOfRunningStay(): Promise<number | undefined> {
    const { SingleStayStateService } = await import('../../stays/stores/single-stay-state.service');
    const stays = appInjector.get(SingleStayStateService); // asked for here: it leads back to this repository
    // `||` lets 0 fall back as well: an active stay that reports 15 gives 15, one that reports 0
    // or nothing gives 30. Without an active stay no discount is sent, whatever percentage the
    // service holds.
    return stays.hasActiveStay() ? stays.parkDiscountPercentage() || USUAL_PARK_DISCOUNT : undefined;
  }

  /**
   * Catches nothing itself, so callers have to run it inside `parkAnswer` or `priceAnswer`.
   */
  private async read<Data>(path: string, query: object = {}): Promise<Data | undefined> {
    const parameters = toQueryString(query);
    // An empty parameter string is falsy and is added as it is, which leaves the address without a
    // trailing "?".
    const url = `${environment.apiBaseURL}${path}${parameters && `?${parameters}`}`;
    return jsonBody(await this.http.get<{ data: Data }>({ url })).data;
  }
}
