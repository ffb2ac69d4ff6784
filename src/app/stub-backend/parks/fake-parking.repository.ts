import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Park } from '../../parks/records/park';
import { ParkingRepositoryFailure } from '../../parks/records/parking-repository.failure';
import { PriceList } from '../../parks/records/price-list';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { priceListsFromApi } from '../../parks/wire/price-list-api-record';
import { findFakePark } from '../canned/fake-parks';
import { fakePriceLists } from '../canned/fake-price-lists';

@Injectable({ providedIn: 'root' })
export class FakeParkingRepository extends ParkingRepository {
  private readonly storage = inject(StorageRepository);

  override async getParkById(id: string): Promise<Either<ParkingRepositoryFailure, Park>> {
    return id ? Right(findFakePark(id)) : Left(ParkingRepositoryFailure.noParksFound());
  }

  override async getPriceLists(): Promise<Either<never, readonly PriceList[]>> {
    const priceLists = priceListsFromApi(fakePriceLists);
    await this.storage.setStorage('offlinePriceLists', priceLists);
    return Right(priceLists);
  }
}
