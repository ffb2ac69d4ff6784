import { Injectable, inject } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';
import { PriceList } from '../records/price-list';

/** The price tables that the device keeps, for a stay without a network. */
@Injectable({ providedIn: 'root' })
export class OfflinePriceLists {
  private readonly storage = inject(StorageRepository);

  /** While the device keeps a stay, the prices of other parks don't replace those of its park. */
  async keep(parkId: string, priceLists: readonly PriceList[]): Promise<void> {
    const stayParkId = (await this.storage.read('offlineCheckinData'))?.parkId;
    if (stayParkId && stayParkId !== parkId) return;

    const lists = priceLists.map((priceList) => ({ ...priceList, parkId }));
    // Prices that find no room on the device can still be shown.
    await this.storage.setStorage('offlinePriceLists', lists).catch(() => undefined);
  }

  /** Tables stored by an earlier version of the app don't say whose they are, and count for any park. */
  async of(wantedParkId: string): Promise<readonly PriceList[]> {
    const stored = (await this.storage.read('offlinePriceLists')) ?? [];
    return stored.filter(({ parkId }) => !parkId || parkId === wantedParkId);
  }
}
