import { Injectable, inject } from '@angular/core';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { PriceListEntry } from '../records/price-list';
import { ParkingRepository } from '../repositories/parking.repository';
import { OfflinePriceLists } from '../stores/offline-price-lists';

export interface PriceListOptions {
  /** Without a network, the prices that the device keeps of this park stand in. */
  readonly enableOfflineFallback?: boolean;
}

/** What a park costs, by its first price table. */
@Injectable({ providedIn: 'root' })
export class PriceListService {
  private readonly connectivity = inject(ConnectivityState);
  private readonly offlinePriceLists = inject(OfflinePriceLists);
  private readonly parks = inject(ParkingRepository);

  /** No rows when they can't be had. */
  async getPriceList(
    parkId: string,
    { enableOfflineFallback }: PriceListOptions = {},
  ): Promise<readonly PriceListEntry[]> {
    if (!parkId) return [];
    if (enableOfflineFallback && !this.connectivity.isConnected()) return this.getOfflinePriceList(parkId);

    const priceLists = await this.parks.getPriceLists(parkId); // they stay on the device too
    return priceLists.isRight() ? (priceLists.extract()[0]?.priceList ?? []) : [];
  }

  async getOfflinePriceList(parkId: string): Promise<readonly PriceListEntry[]> {
    return (await this.offlinePriceLists.of(parkId))[0]?.priceList ?? [];
  }
}
