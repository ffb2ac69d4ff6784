import { Injectable, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../core/routes/route-names';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { WalletRepository } from '../../payments/repositories/wallet.repository';
import { OfflineSyncStatus } from '../records/offline-stay';

/** From a check-in button to a running stay. */
@Injectable({ providedIn: 'root' })
export class CheckinService {
  private readonly navigation = inject(NavController);
  private readonly parks = inject(ParkingRepository);
  private readonly storage = inject(StorageRepository);
  private readonly wallet = inject(WalletRepository);

  /** Leads to the scanner, where every check-in begins. */
  async checkIn(): Promise<void> {
    await this.navigation.navigateForward(RouteNames.qrScan.qrScanModalSinglePaymentPage);
  }

  /** Fetches what a check-out without a network needs. What fails is tried again when the stay is next loaded. */
  async handleOfflinePostCheckin(parkId: string): Promise<void> {
    if (!(await this.storage.read('offlineCheckinData'))) return;
    if (!(await this.storage.read('statusSyncOffline'))) {
      await this.storage.setStorage('statusSyncOffline', OfflineSyncStatus.checkinSynced);
    }

    const prices = await this.parks.getPriceLists(parkId);
    const methods = await this.wallet.getAllowedPaymentMethods({ parkId, type: 'single-stay' });
    if (prices.isRight() && methods.isRight()) {
      await this.storage.setStorage('statusSyncOffline', OfflineSyncStatus.done);
    }
  }
}
