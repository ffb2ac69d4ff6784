import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { toQueryString } from '../../core/http/to-query-string';
import { appInjector } from '../../core/injector/app-injector';
import { StorageRepository } from '../../core/storage/storage.repository';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { Park } from '../records/park';
import { ParkingRepositoryFailure } from '../records/parking-repository.failure';
import { PriceList } from '../records/price-list';
import { PriceListFailure } from '../records/price-list.failure';
import { ParkingRepository } from '../repositories/parking.repository';
import { ParkApiRecord, parkFromApi } from './park-api-record';
import { PriceListApiRecord, priceListsFromApi } from './price-list-api-record';

const USUAL_PARK_DISCOUNT = 30;

@Injectable({ providedIn: 'root' })
export class ApiParkingRepository extends ParkingRepository {
  private readonly http = inject(CustomHttpClient);
  private readonly storage = inject(StorageRepository);

  override getParkById(id: string): Promise<Either<ParkingRepositoryFailure, Park>> {
    return this.findPark({ id }).catch(() => Left(ParkingRepositoryFailure.failToCommunicateWithTheServer()));
  }

  override getPriceLists(parkId: string): Promise<Either<PriceListFailure, readonly PriceList[]>> {
    return this.fetchPriceLists(parkId).catch(() => Left(PriceListFailure.failToCommunicateWithTheServer()));
  }

  private async findPark(query: object): Promise<Either<ParkingRepositoryFailure, Park>> {
    const [park] = await this.list<ParkApiRecord>('/park', query);
    return park ? Right(parkFromApi(park)) : Left(ParkingRepositoryFailure.noParksFound());
  }

  private async fetchPriceLists(parkId: string): Promise<Either<PriceListFailure, readonly PriceList[]>> {
    const stays = appInjector.get(SingleStayStateService);
    const discountToApply = stays.hasActiveStay()
      ? stays.parkDiscountPercentage() || USUAL_PARK_DISCOUNT
      : undefined;
    const data = await this.list<PriceListApiRecord>('/price-list', { parkId, discountToApply });
    if (!data.length) return Left(PriceListFailure.listOfPricesIsEmpty());

    const priceLists = priceListsFromApi({ data });
    await this.storage.setStorage('offlinePriceLists', priceLists);
    return Right(priceLists);
  }

  private async list<Item>(path: string, query: object): Promise<readonly Item[]> {
    const url = `${environment.apiBaseURL}${path}?${toQueryString(query)}`;
    return (await this.http.get<{ data?: readonly Item[] }>({ url })).data.data ?? [];
  }
}
