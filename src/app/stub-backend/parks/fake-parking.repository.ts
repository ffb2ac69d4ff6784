/*
 * Serves three canned parks as the whole map, and looks up single parks among the canned ones by
 * id. Walking routes are computed from the coordinates, and the search for nearby parks is built
 * on those same routes. Price lists pass through the same conversion as API records and are kept
 * for offline use on the way out. Failures come only from a missing id or a missing suggestion.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { getBoundsOfPositions } from '../../parks/records/map-geometry';
import { metresBetween } from '../../parks/records/metres-between';
import { Park } from '../../parks/records/park';
import { ParkMapInfo, ParksCount } from '../../parks/records/park-map-info';
import { ParkSuggestion } from '../../parks/records/park-suggestion';
import { ParkingRepositoryFailure } from '../../parks/records/parking-repository.failure';
import { Position, pointOf } from '../../parks/records/position';
import { FirstHourPrices, PriceList } from '../../parks/records/price-list';
import { NearbyPark, WalkingDistance } from '../../parks/records/walking-distance';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { OfflinePriceLists } from '../../parks/stores/offline-price-lists';
import { nearbyParks } from '../../parks/wire/nearby-parks';
import { priceListsFromApi } from '../../parks/wire/price-list-api-record';
import { fakeParks, findFakePark } from '../canned/fake-parks';
import { fakePriceLists } from '../canned/fake-price-lists';

type ParkAnswer<Value> = Promise<Either<ParkingRepositoryFailure, Value>>;
type Certain<Value> = Promise<Either<never, Value>>;

const { operator, secondOnMap, thirdOnMap } = fakeParks;
/**
 * The full list, the map and the nearby search share this array, so a park added here appears in
 * all three.
 */
const parksOnMap = [operator, secondOnMap, thirdOnMap];

/** Along two streets that meet at a right angle. */
function walkAroundTheCorner(from: Position, to: Position): WalkingDistance {
  // The corner takes the latitude of the start and the longitude of the end. From (-23.57, -46.69)
  // to (-23.56, -46.66) it lies at (-23.57, -46.66): first east, then north.
  const corner = new Position({ latitude: from.latitude, longitude: to.longitude });
  const steps = [from, corner, to];
  // Both legs are summed before rounding, so the total is off by at most half a metre. The bounds
  // include the corner, which keeps the drawn path inside them.
  return {
    totalDistance: Math.round(metresBetween(from, corner) + metresBetween(corner, to)),
    path: { bounds: getBoundsOfPositions(steps), steps: steps.map(pointOf) },
  };
}

function mapInfoOf({ id, position, showInTheMap, physicalParking }: Park): ParkMapInfo {
  // The map record carries the coordinates twice, as strings and as a Position. Both come from the
  // same park, so they agree.
  const [lat, lng] = [String(position.latitude), String(position.longitude)];
  return { id, lat, lng, position, showInTheMap, active: true, physicalParking };
}

@Injectable({ providedIn: 'root' })
export class FakeParkingRepository extends ParkingRepository {
  private readonly offlinePriceLists = inject(OfflinePriceLists);

  override async getAllParks(): Certain<readonly Park[]> {
    return Right(parksOnMap);
  }

  override async getParksForMap(): Certain<readonly ParkMapInfo[]> {
    return Right(parksOnMap.map(mapInfoOf));
  }

  override async getParksCount(): Certain<ParksCount> {
    return Right({ exactParkCount: 593 });
  }

  override async getParkById(id: string): ParkAnswer<Park> {
    // Only an empty id is refused. Any other goes to findFakePark, and its result is wrapped as a
    // success.
    return id ? Right(findFakePark(id)) : Left(ParkingRepositoryFailure.noParksFound());
  }

  override getParkByCode(code: string): ParkAnswer<Park> {
    // A code is treated as an id, so an empty code fails in the same way.
    return this.getParkById(code);
  }

  override async getPriceLists(parkId: string): Certain<readonly PriceList[]> {
    const priceLists = priceListsFromApi(fakePriceLists);
    // The same lists are kept under whichever park id was asked for. The write is awaited, so the
    // offline copy exists once the caller has its answer.
    await this.offlinePriceLists.keep(parkId, priceLists);
    return Right(priceLists);
  }

  override async getFirstHourPrice(): Certain<FirstHourPrices> {
    return Right({ '1a337d7c-fde2-4262-b453-0abd9b18c9fc': 999 });
  }

  override async getWalkingDistanceBetweenTwoLatLng(from: Position, to: Position): Certain<WalkingDistance> {
    return Right(walkAroundTheCorner(from, to));
  }

  override async getClosestParkingToDestination(destination: Position): Certain<readonly NearbyPark[]> {
    // The destination stays fixed while nearbyParks supplies each starting point. The arrow
    // function keeps `this`, which a bare method reference would lose.
    const askTheWay = (from: Position): Certain<WalkingDistance> =>
      this.getWalkingDistanceBetweenTwoLatLng(from, destination);
    return Right(await nearbyParks(parksOnMap, destination, askTheWay));
  }

  override async saveParkIndication(suggestion?: ParkSuggestion): ParkAnswer<void> {
    return suggestion ? Right() : Left(ParkingRepositoryFailure.noParksFound());
  }

  override async isThisAnAirportParking(parkId: string): Promise<boolean> {
    // Exactly one park counts as an airport, which lets both cases be seen.
    return parkId === operator.id;
  }
}
