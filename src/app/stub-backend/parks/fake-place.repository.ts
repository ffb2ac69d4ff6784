/*
 * Keeps the favourite places in memory for one run, starting with a single park. Creating,
 * renaming and deleting each replace the list with a new array, and getFavoritePlaces gives out
 * the current one. Special places always fail, and the search for matching parks is always empty.
 */
import { Injectable } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { FavoritePlaceRecord, NewFavoritePlace } from '../../parks/records/favorite-place';
import { PlaceRepositoryFailure } from '../../parks/records/place-repository.failure';
import { PlaceType } from '../../parks/records/place-type';
import { PlaceRepository } from '../../parks/repositories/place.repository';

type Answer<Value> = Promise<Either<PlaceRepositoryFailure, Value>>;

@Injectable({ providedIn: 'root' })
export class FakePlaceRepository extends PlaceRepository {
  /**
   * Replaced and never changed in place, so a list handed out earlier keeps its contents.
   */
  private favorites: readonly FavoritePlaceRecord[] = [
    {
      id: 'cbae0f1a-d102-4037-ad2f-c1be8b0e6b5e',
      type: PlaceType.park,
      referenceId: 'dcbf1g2b-e213-5148-be3g-d2cf9c1f7c6f',
      nickname: 'Terceiro update teste',
    },
  ];

  override async getFavoritePlaces(): Answer<readonly FavoritePlaceRecord[]> {
    return Right(this.favorites);
  }

  override async createFavoritePlace({ id, ...place }: NewFavoritePlace): Answer<FavoritePlaceRecord> {
    // The incoming id names the place itself and moves to referenceId, while the favourite gets a
    // random id of its own. Saving place 'a1' twice therefore gives two favourites, both with
    // referenceId 'a1'.
    const created = { ...place, id: crypto.randomUUID(), referenceId: id };
    this.favorites = [...this.favorites, created];
    return Right(created);
  }

  override async deleteFavPlace(id: string): Answer<void> {
    if (!id) return Left(PlaceRepositoryFailure.noPlacesFound());
    // An id that matches nothing leaves the favourites as they were, and the answer is still a
    // success.
    this.favorites = this.favorites.filter((favorite) => favorite.id !== id);
    return Right();
  }

  override async updateFavPlace({ id, nickname }: Pick<NewFavoritePlace, 'id' | 'nickname'>): Answer<void> {
    if (!id && !nickname) return Left(PlaceRepositoryFailure.noPlacesFound());
    this.favorites = this.favorites.map((favorite) =>
      favorite.id === id ? { ...favorite, nickname } : favorite,
    );
    return Right();
  }

  override async getSpecialPlaces(): Answer<never> {
    return Left(PlaceRepositoryFailure.noPlacesFound());
  }

  override async getSpecialPlaceDetails(): Answer<never> {
    return Left(PlaceRepositoryFailure.noPlacesFound());
  }

  override async getAllMatchesParks(): Promise<[]> {
    return [];
  }
}
