import { Either } from '../../core/either/either';
import { GeolocationFailure } from '../records/geolocation.failure';
import { Position } from '../records/position';

/** Where the user is. */
export abstract class GeolocationRepository {
  /** Whether the location permission is granted; the user isn't asked. */
  abstract hasPermissionToUseTheGps(): Promise<Either<GeolocationFailure, void>>;
  /** A position at most a minute old. */
  abstract getCurrentPosition(): Promise<Either<GeolocationFailure, Position>>;
  /** Reports entering and leaving the areas around parks, once the user allowed their position in the background. */
  abstract backgroundLocationGrantedSetupGeofence(): Promise<void>;
}
