import { Either } from '../../core/either/either';
import { AirportParkMatch } from '../records/airport-park-match';
import { FavoritePlaceRecord, NewFavoritePlace } from '../records/favorite-place';
import { PlaceRepositoryFailure } from '../records/place-repository.failure';
import { SpecialPlaceDetails } from '../records/special-place-details';

/** The user's favourite places, and the special places for which parks are recommended. No operation throws. */
export abstract class PlaceRepository {
  abstract getFavoritePlaces(): Promise<Either<PlaceRepositoryFailure, readonly FavoritePlaceRecord[]>>;
  abstract createFavoritePlace(
    place: NewFavoritePlace,
  ): Promise<Either<PlaceRepositoryFailure, FavoritePlaceRecord>>;
  /** By the favourite's own id, here and below. */
  abstract deleteFavPlace(id: string): Promise<Either<PlaceRepositoryFailure, void>>;
  abstract updateFavPlace(change: {
    readonly id: string;
    readonly nickname: string;
  }): Promise<Either<PlaceRepositoryFailure, void>>;

  /** The values are the ids of the special places. */
  abstract getSpecialPlaces(): Promise<Either<PlaceRepositoryFailure, Readonly<Record<string, string>>>>;
  abstract getSpecialPlaceDetails(id: string): Promise<Either<PlaceRepositoryFailure, SpecialPlaceDetails>>;
  /** The parks recommended for special places; none when they can't be read. */
  abstract getAllMatchesParks(): Promise<readonly AirportParkMatch[]>;
}
