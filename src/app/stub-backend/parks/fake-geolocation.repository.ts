/*
 * Answers every question about location from constants around one fixed position, with permission
 * and GPS always granted. Reading the current position also stores it in the shared UserPosition,
 * as a side effect for other readers. Search offers two made-up places, whose details are found
 * again by id, while a park is matched through the ParkAddresses store. Distances are truly
 * computed, not canned.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { MapRegion, MapStartupLocation } from '../../parks/records/map-places';
import { metresBetween } from '../../parks/records/metres-between';
import { Park } from '../../parks/records/park';
import { PlacePrediction } from '../../parks/records/place-prediction';
import { Position } from '../../parks/records/position';
import { AddressAtPosition, ZipCodeAddress } from '../../parks/records/postal-address';
import { GeolocationRepository, PositionAndCircle } from '../../parks/repositories/geolocation.repository';
import { ParkAddresses } from '../../parks/stores/park-addresses';
import { UserPosition } from '../../parks/stores/user-position';

/**
 * With never on the failure side, the compiler knows that these methods have no Left to hand over.
 * A method that can fail needs another return type.
 */
type Certain<Value> = Promise<Either<never, Value>>;

const at = (latitude: number, longitude: number): Position => new Position({ latitude, longitude });

/** A few minutes' walk from two of the stubs' parks. */
const here = at(-23.5712, -46.6908);

/**
 * The name fills the title, description and address, and its lower case form becomes the id and
 * street: 'Test1' gets the placeId 'test1'. Each place shares the same position, so picking
 * another one does not move the map.
 */
const placeNamed = (name: string): PlacePrediction => ({
  title: name,
  description: name,
  address: name,
  placeId: name.toLowerCase(),
  street: name.toLowerCase(),
  types: [],
  position: here,
});
const firstPlace = placeNamed('Test1');
const places = [firstPlace, placeNamed('Test2')];

const regions: readonly MapRegion[] = [
  { label: 'Av. Faria Lima', position: at(-23.5775252, -46.6894168) },
  { label: 'Av. Paulista', position: at(-23.5613495, -46.6611077) },
  { label: 'Vila Olímpia', position: at(-23.5991862, -46.6933703) },
  { label: 'Pinheiros', position: at(-23.5619655, -46.7090425) },
];

const addressHere: AddressAtPosition = {
  location: here,
  formattedAddress: 'Avenida das Acácias, 1000 - Pinheiros, São Paulo - SP, 05422-000, Brasil',
  street: 'Avenida das Acácias',
  zipCode: '05422-000',
  county: 'Pinheiros',
  city: 'São Paulo',
  state: 'São Paulo',
  country: 'Brasil',
};
/**
 * The location is a plain lat and lng pair here, while addressHere holds a Position.
 */
const addressOfZipCode: ZipCodeAddress = {
  location: { lat: -23.5797569, lng: -46.6426272 },
  formattedAddress: 'Rua das Paineiras, 123 - Vila Mariana, São Paulo - SP, 04101-000, Brazil',
  street: 'Rua das Paineiras',
  zipCode: '04101-000',
  county: 'Vila Mariana',
  city: 'São Paulo',
  state: 'São Paulo',
  stateCode: 'SP',
  country: 'Brazil',
  number: '123',
  additionalInfo: 'Complemento',
};

/** A phone that always stands at one place in São Paulo and may always say so. */
@Injectable({ providedIn: 'root' })
export class FakeGeolocationRepository extends GeolocationRepository {
  private readonly parkAddresses = inject(ParkAddresses);
  private readonly userPosition = inject(UserPosition);

  override async askForGpsPermission(): Certain<void> {
    return Right();
  }

  override async hasPermissionToUseTheGps(): Certain<void> {
    return Right();
  }

  override async isGpsAvailable(): Certain<void> {
    return Right();
  }

  override async getCurrentPosition(): Certain<Position> {
    // Awaited before the answer, so whoever reads UserPosition after this call resolves finds the
    // position already kept.
    await this.userPosition.keep(here);
    return Right(here);
  }

  override async setupBackgroundLocation(): Promise<'SUCCESS'> {
    return 'SUCCESS';
  }

  /**
   * The method is async, so the error arrives as a rejected promise and not as a throw at the
   * call. Every other method here resolves.
   */
  override async backgroundLocationGrantedSetupGeofence(): Promise<never> {
    throw new Error('Method not implemented.');
  }

  override async openLocationSettings(): Promise<void> {
    // There are none to open.
  }

  override async openAppSettings(): Promise<void> {
    // There are none to open.
  }

  /**
   * What the user typed is ignored: each search offers both places.
   */
  override async getPredictionsAddressBy(): Certain<readonly PlacePrediction[]> {
    return Right(places);
  }

  override async getPredictionDetails({
    placeId,
  }: Pick<PlacePrediction, 'placeId'>): Certain<PlacePrediction> {
    // The id must match exactly, in lower case: 'test2' finds the second place, while 'Test2' or
    // an unknown id falls back to the first.
    return Right(places.find((place) => place.placeId === placeId) ?? firstPlace);
  }

  override async findAddressMatch({ address }: PlacePrediction): Promise<Either<undefined, Park>> {
    // Reading the store resolves to a lookup function, which is then called with the address. That
    // is why the await stands in its own parentheses.
    const park = (await this.parkAddresses.read())(address);
    // No park at this address is a normal outcome, told as a Left that carries no reason.
    return park ? Right(park) : Left(undefined);
  }

  override async getAddressByPosition(): Certain<readonly AddressAtPosition[]> {
    return Right([addressHere]);
  }

  override async getAddressByZipCode(): Certain<ZipCodeAddress> {
    return Right(addressOfZipCode);
  }

  override async getMapStartupLocation(): Promise<MapStartupLocation> {
    return { center: here };
  }

  override async getRegionsByPosition(): Promise<readonly MapRegion[]> {
    return regions;
  }

  override getDistanceBetweenTwoLatLonInMeters(one: Position, other: Position): number {
    return metresBetween(one, other);
  }

  override isWithinRadius({ center, position, radiusInMeters }: PositionAndCircle): boolean {
    // The edge belongs to the circle: with a radius of 100, a position exactly 100 metres away is
    // within it.
    return metresBetween(center, position) <= radiusInMeters;
  }

  /**
   * The distance plays no part, so the remote checkout shows wherever the park is.
   */
  override async showRemoteCheckoutBasedOnUserDistanceFromPark(): Promise<true> {
    return true;
  }
}
