import { Injectable, inject } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';
import { FavoritePlace, FavoritePlaceRecord, heldFavorite } from '../records/favorite-place';
import { ParkingRepositoryFailureType } from '../records/parking-repository.failure';
import { PlaceType } from '../records/place-type';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { ParkingRepository } from '../repositories/parking.repository';
import { PlaceRepository } from '../repositories/place.repository';

interface LookUp {
  /** A park that left the network has one without name and address; a place that isn't found has none. */
  readonly favorite?: FavoritePlace;
  readonly hasFailed?: boolean;
}

/** The user's favourites with their names and addresses; the device keeps them for a week. */
@Injectable({ providedIn: 'root' })
export class PlaceService {
  private readonly geolocation = inject(GeolocationRepository);
  private readonly parks = inject(ParkingRepository);
  private readonly places = inject(PlaceRepository);
  private readonly storage = inject(StorageRepository);

  private changes = 0;

  /** None when they can't be read. */
  async getFavoritePlaces(): Promise<readonly FavoritePlace[]> {
    try {
      const stored = await this.storage.read('favParks');
      return stored?.length ? stored : await this.fetchFavorites();
    } catch (error) {
      console.error('Erro ao obter parques favoritos:', error);
      return [];
    }
  }

  /** To be called once a favourite was added or removed. */
  async forgetFavorites(): Promise<void> {
    this.changes += 1;
    await this.storage.deleteFromStorage('favParks');
  }

  private async fetchFavorites(): Promise<readonly FavoritePlace[]> {
    const changesBefore = this.changes;
    const records = await this.places.getFavoritePlaces();
    if (records.isLeft()) return [];

    const found = await Promise.all(records.extract().map((record) => this.lookUp(record)));
    const favorites = found.map(({ favorite }) => favorite).filter((favorite) => favorite !== undefined);
    // The device keeps the list for a week: it must be whole, and nothing may have changed meanwhile.
    const isWhole = found.every(({ hasFailed }) => !hasFailed) && changesBefore === this.changes;
    if (favorites.length && isWhole) await this.storage.setStorage('favParks', favorites);
    return favorites;
  }

  private async lookUp(record: FavoritePlaceRecord): Promise<LookUp> {
    const favorite = { ...heldFavorite(record), favId: record.id };
    if (record.type !== PlaceType.park) {
      const place = await this.geolocation.getPredictionDetails({ placeId: record.referenceId });
      if (place.isLeft()) return { hasFailed: true };
      const { title: name, address } = place.extract();
      return { favorite: { ...favorite, name, address } };
    }
    const park = await this.parks.getParkById(record.referenceId);
    if (park.isLeft()) {
      return { favorite, hasFailed: park.extract().type !== ParkingRepositoryFailureType.noParksFound };
    }
    const { name, fullAddress } = park.extract();
    return { favorite: { ...favorite, name, address: fullAddress } };
  }
}
