import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { Park } from '../../parks/records/park';
import { ParkMapInfo, ParksCount } from '../../parks/records/park-map-info';
import { ParkSuggestion } from '../../parks/records/park-suggestion';
import { ParkingRepositoryFailure } from '../../parks/records/parking-repository.failure';
import { FirstHourPrices, PriceList } from '../../parks/records/price-list';
import { NearbyPark, WalkingDistance } from '../../parks/records/walking-distance';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { OfflinePriceLists } from '../../parks/stores/offline-price-lists';
import { priceListsFromApi } from '../../parks/wire/price-list-api-record';
import { fakeParks, findFakePark } from '../canned/fake-parks';
import { fakePriceLists } from '../canned/fake-price-lists';

type ParkAnswer<Value> = Promise<Either<ParkingRepositoryFailure, Value>>;
type Certain<Value> = Promise<Either<never, Value>>;

const { operator, secondOnMap, thirdOnMap } = fakeParks;
const parksOnMap = [operator, secondOnMap, thirdOnMap];

const steps = [
  [-23.5961716, -46.63794069999999],
  [-23.5931653, -46.6380853],
  [-23.5918944, -46.6364811],
  [-23.5893234, -46.6351244],
  [-23.5878928, -46.6299961],
  [-23.5862445, -46.6300435],
  [-23.5838762, -46.629127],
] as const;
const walkingRoute: WalkingDistance = {
  totalDistance: 2063,
  path: {
    bounds: {
      northeast: { lat: -23.5838762, lng: -46.629127 },
      southwest: { lat: -23.5961716, lng: -46.639002 },
    },
    steps: steps.map(([lat, lng]) => ({ lat, lng })),
  },
};

function mapInfoOf({ id, position, showInTheMap, physicalParking }: Park): ParkMapInfo {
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
    return id ? Right(findFakePark(id)) : Left(ParkingRepositoryFailure.noParksFound());
  }

  override getParkByCode(code: string): ParkAnswer<Park> {
    return this.getParkById(code);
  }

  override async getPriceLists(parkId: string): Certain<readonly PriceList[]> {
    const priceLists = priceListsFromApi(fakePriceLists);
    await this.offlinePriceLists.keep(parkId, priceLists);
    return Right(priceLists);
  }

  override async getFirstHourPrice(): Certain<FirstHourPrices> {
    return Right({ '1a337d7c-fde2-4262-b453-0abd9b18c9fc': 999 });
  }

  override async getWalkingDistanceBetweenTwoLatLng(): Certain<WalkingDistance> {
    return Right(walkingRoute);
  }

  override async getClosestParkingToDestination(): Certain<readonly NearbyPark[]> {
    const { id, position } = operator;
    return Right([{ id, position, straightDistance: 50, walkingDistance: walkingRoute }]);
  }

  override async saveParkIndication(suggestion?: ParkSuggestion): ParkAnswer<void> {
    return suggestion ? Right() : Left(ParkingRepositoryFailure.noParksFound());
  }

  override async isThisAnAirportParking(parkId: string): Promise<boolean> {
    return parkId === operator.id;
  }
}
