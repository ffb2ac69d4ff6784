import { Either } from '../../core/either/either';
import { GeolocationFailure } from '../records/geolocation.failure';
import { MapRegion, MapStartupLocation } from '../records/map-places';
import { Park } from '../records/park';
import { PlacePrediction } from '../records/place-prediction';
import { Position } from '../records/position';
import { AddressAtPosition, ZipCodeAddress } from '../records/postal-address';

export interface PredictionsQuery {
  readonly search: string;
  /** The map's default centre when absent. */
  readonly position?: Position;
  /** Only addresses near the position. */
  readonly locationBound?: boolean;
}

export interface PositionAndCircle {
  readonly position: Position;
  readonly center: Position;
  readonly radiusInMeters: number;
}

/** What came of asking for the position while the app is closed. */
export type BackgroundLocationAnswer = 'SUCCESS' | 'FAILED' | 'ERROR';

/** Where the user is, and what lies around. No operation throws. */
export abstract class GeolocationRepository {
  /** Asks the user for the location permission. */
  abstract askForGpsPermission(): Promise<Either<GeolocationFailure, void>>;
  /** Whether the location permission is granted; the user isn't asked. */
  abstract hasPermissionToUseTheGps(): Promise<Either<GeolocationFailure, void>>;
  abstract isGpsAvailable(): Promise<Either<GeolocationFailure, void>>;
  /** A position at most two minutes old. */
  abstract getCurrentPosition(): Promise<Either<GeolocationFailure, Position>>;

  /** Asks for the position while the app is closed, explains what to do when refused, and starts the geofences. */
  abstract setupBackgroundLocation(): Promise<BackgroundLocationAnswer>;
  /** Reports entering and leaving the areas around parks, once the user allowed their position in the background. */
  abstract backgroundLocationGrantedSetupGeofence(): Promise<void>;
  abstract openLocationSettings(): Promise<void>;
  abstract openAppSettings(): Promise<void>;

  abstract getPredictionsAddressBy(
    query: PredictionsQuery,
  ): Promise<Either<GeolocationFailure, readonly PlacePrediction[]>>;
  /** The place with its position. */
  abstract getPredictionDetails(place: {
    readonly placeId: string;
  }): Promise<Either<GeolocationFailure, PlacePrediction>>;
  /** The partner park at the place's address, if there is one. */
  abstract findAddressMatch(prediction: PlacePrediction): Promise<Either<undefined, Park>>;
  abstract getAddressByPosition(
    position: Position,
  ): Promise<Either<GeolocationFailure, readonly AddressAtPosition[]>>;
  /** By Brazilian postal code (CEP), eight digits. */
  abstract getAddressByZipCode(query: {
    readonly zipCode: string;
  }): Promise<Either<GeolocationFailure, ZipCodeAddress>>;

  abstract getMapStartupLocation(): Promise<MapStartupLocation>;
  /** Regions to jump to, where there are some. */
  abstract getRegionsByPosition(position: Position): Promise<readonly MapRegion[]>;

  abstract getDistanceBetweenTwoLatLonInMeters(one: Position, other: Position): number;
  abstract isWithinRadius(circle: PositionAndCircle): boolean;
  /** False while the user is still at the park; true too when nobody knows where they are. */
  abstract showRemoteCheckoutBasedOnUserDistanceFromPark(park: {
    readonly parkPosition: Position;
  }): Promise<boolean>;
}
