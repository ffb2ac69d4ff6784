import { Either } from '../../core/either/either';
import { Park } from '../records/park';
import { ParkMapInfo, ParksCount } from '../records/park-map-info';
import { ParkSuggestion } from '../records/park-suggestion';
import { ParkingRepositoryFailure } from '../records/parking-repository.failure';
import { Position } from '../records/position';
import { FirstHourPrices, PriceList } from '../records/price-list';
import { PriceListFailure } from '../records/price-list.failure';
import { NearbyPark, WalkingDistance } from '../records/walking-distance';

/** Parks and what they cost. No operation throws. */
export abstract class ParkingRepository {
  abstract getAllParks(): Promise<Either<ParkingRepositoryFailure, readonly Park[]>>;
  /** The parks behind the map's pins: all, or those that changed since `lastUpdateDate` (milliseconds). */
  abstract getParksForMap(options?: {
    readonly lastUpdateDate?: number;
  }): Promise<Either<ParkingRepositoryFailure, readonly ParkMapInfo[]>>;
  abstract getParksCount(): Promise<Either<ParkingRepositoryFailure, ParksCount>>;
  abstract getParkById(id: string): Promise<Either<ParkingRepositoryFailure, Park>>;
  /** By the short code that stands on tickets and boards. */
  abstract getParkByCode(code: string): Promise<Either<ParkingRepositoryFailure, Park>>;

  /** The park's price tables, which also stay on the device for a check-out without a network. */
  abstract getPriceLists(parkId: string): Promise<Either<PriceListFailure, readonly PriceList[]>>;
  abstract getFirstHourPrice(parkIds: readonly string[]): Promise<Either<PriceListFailure, FirstHourPrices>>;

  abstract getWalkingDistanceBetweenTwoLatLng(
    from: Position,
    to: Position,
  ): Promise<Either<ParkingRepositoryFailure, WalkingDistance>>;
  /** The parks within walking reach, the shortest walk first. */
  abstract getClosestParkingToDestination(
    destination: Position,
  ): Promise<Either<ParkingRepositoryFailure, readonly NearbyPark[]>>;

  abstract saveParkIndication(suggestion: ParkSuggestion): Promise<Either<ParkingRepositoryFailure, void>>;
  abstract isThisAnAirportParking(parkId: string): Promise<boolean>;
}
