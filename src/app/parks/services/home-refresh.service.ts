/*
 * Updates, one step after another, the state behind the home page: vehicles, plan flag, banners
 * and the remote check-out message. An online pass leaves the plan flag in storage, and a later
 * start without a network can force that plan back into the state. Two further queries tell
 * whether a check-out is waiting or a receipt is due, going by which keys are stored.
 */
import { Injectable, inject } from '@angular/core';
import { VehiclesStateService } from '../../accounts/stores/vehicles-state.service';
import { SessionService } from '../../core/session/session.service';
import { StorageKey } from '../../core/storage/storage-keys';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { PixStatusBannerStateService } from '../../payments/stores/pix-status-banner-state.service';
import { StayOnDevice } from '../../stays/stores/stay-on-device';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { RemoteCheckoutStateService } from '../stores/remote-checkout-state.service';
import { SingleStayTravelingStateService } from '../stores/single-stay-traveling-state.service';
import { VehicleRotationAlertService } from './vehicle-rotation-alert.service';

/** Brings what the home page shows up to date. */
@Injectable({ providedIn: 'root' })
export class HomeRefreshService {
  private readonly connectivity = inject(ConnectivityState);
  private readonly device = inject(StayOnDevice);
  private readonly pixBanner = inject(PixStatusBannerStateService);
  private readonly remoteCheckout = inject(RemoteCheckoutStateService);
  private readonly rotationAlert = inject(VehicleRotationAlertService);
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly traveling = inject(SingleStayTravelingStateService);
  private readonly vehicles = inject(VehiclesStateService);
  private readonly zibPass = inject(ZibPassStateService);

  /** Without a network, a driver last seen with the plan keeps it. */
  async applyOfflineZibPassFlag(): Promise<void> {
    const isOffline = !this.connectivity.isConnected();
    // Online the device isn't asked: false goes in at once and lifts a flag forced earlier.
    this.zibPass.setForceHasZibPass(isOffline && (await this.device.isZibPassUser()));
  }

  /**
   * Each step is awaited before the next, so a rejection in one keeps the later ones from running.
   */
  async refreshViewBusinessState(): Promise<void> {
    await this.rotationAlert.loadLastVehiclePlate();
    await this.syncVehiclesToStorage();
    await this.persistZibPassUserFlag();
    await this.pixBanner.syncPixStatus();
    await this.remoteCheckout.loadRemoteCheckoutStatusMessage({
      hidesProlongedStay: this.traveling.showBannerTraveling(),
    });
    await this.zibPass.loadPausedZibPassBannerState();
  }

  /** A check-out made without a network waits to be sent: the stay is over for the driver. */
  isOfflineCheckoutPending(): Promise<boolean> {
    return this.isStored('offlineCheckOutData');
  }

  /** The receipt of the stay that has just ended, until the next one begins. */
  async checkIfShowLastReceipt(): Promise<boolean> {
    // A stored check-in settles it: the answer is false and the receipt isn't looked up.
    return !(await this.isStored('offlineCheckinData')) && (await this.isStored('lastStayReceiptData'));
  }

  private async syncVehiclesToStorage(): Promise<void> {
    if (this.isUserKnownOnline()) await this.vehicles.loadVehicles({ forceRefresh: true });
  }

  private async persistZibPassUserFlag(): Promise<void> {
    // False is written too, so a plan that has ended doesn't come back offline. Without a network
    // or a document the last value stays.
    if (this.isUserKnownOnline()) await this.storage.setStorage('isZibPassUser', this.zibPass.hasZibPass());
  }

  private isUserKnownOnline(): boolean {
    // A missing user and an empty document both count as unknown.
    return this.connectivity.isConnected() && Boolean(this.session.currentUser()?.document);
  }

  private async isStored(key: StorageKey): Promise<boolean> {
    // Presence alone counts: a stored false would still give true.
    return (await this.storage.getStorage(key)).isRight();
  }
}
