import { Injectable, inject } from '@angular/core';
import { Vehicle } from '../../accounts/records/vehicle';
import { RemoteCheckoutStatus } from '../../checkout/records/remote-checkout-status';
import { appInjector } from '../../core/injector/app-injector';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Park } from '../../parks/records/park';
import { CheckinRequest } from '../records/checkin-request';
import {
  ActiveStayType,
  OFFLINE_STAY_KEYS,
  OfflineCheckinData,
  OfflineSyncStatus,
} from '../records/offline-stay';
import { RestoredCheckin } from '../records/restored-checkin';

/** A running stay as the backend told it, whichever plan it is under. */
interface ToldStay {
  readonly park: Park;
  readonly vehicle: Vehicle;
  readonly checkinTimestamp: number;
  readonly checkinQrCode: string;
  readonly ticketNumber: string;
  readonly autoTicketNumber?: string;
  readonly prolongedStay?: boolean;
}

function checkinOf(stay: ToldStay, stayId: string | undefined): OfflineCheckinData {
  const { autoTicketNumber, checkinQrCode, checkinTimestamp, ticketNumber } = stay;
  return {
    checkinTimestamp,
    parkId: stay.park.id,
    park: stay.park,
    plateId: stay.vehicle.id,
    checkinQrCode,
    isCheckinOffline: false,
    ticketCode: autoTicketNumber === stayId ? undefined : autoTicketNumber,
    cachedQrCodeForDisplay: autoTicketNumber || ticketNumber || checkinQrCode || undefined,
  };
}

/** What the device keeps of the running stay, so that it can be shown and ended without a network. */
@Injectable({ providedIn: 'root' })
export class StayOnDevice {
  private readonly storage = inject(StorageRepository);

  async isZibPassUser(): Promise<boolean> {
    return (await this.storage.read('isZibPassUser')) === true;
  }

  /** The check-in kept here, or the given one; nothing when its park or vehicle has dropped out of the lists. */
  async restoreCheckin(given?: OfflineCheckinData): Promise<RestoredCheckin | undefined> {
    const checkin = given ?? (await this.storage.read('offlineCheckinData'));
    if (!checkin) return undefined;

    const [parks, vehicles] = await Promise.all([this.storage.read('parks'), this.storage.read('vehicles')]);
    const park = parks?.find(({ id }) => id === checkin.parkId) ?? (checkin.park && new Park(checkin.park));
    const vehicle = vehicles?.find(({ id }) => id === checkin.plateId);
    return park && vehicle && { checkin, park, vehicle };
  }

  /** Whether a stay was prolonged is the backend's to say, each time it tells of the stay. */
  async forgetProlongedStay(): Promise<void> {
    const status = await this.storage.read('remoteCheckoutStatus');
    if (status === RemoteCheckoutStatus.prolongedStay) {
      void this.storage.deleteFromStorage('remoteCheckoutStatus');
    }
  }

  /**
   * Keeps what a told stay needs to be shown and ended without a network, as far as it isn't here. On a device without
   * room for it the stay runs all the same.
   */
  keep(type: ActiveStayType, stay: ToldStay, stayId: string | undefined): Promise<void> {
    return this.keepWhatIsMissing(type, stay, stayId).catch(() => undefined);
  }

  /** Keeps a check-in that the backend has just taken. One sent later, from here, is kept already. */
  async keepNewCheckin(request: CheckinRequest): Promise<void> {
    const { parkId, qrCodeId, ticketCode, vehicleId } = request;
    if (request.isCheckinOffline) return;
    await this.storage.setStorage('offlineCheckinData', {
      checkinTimestamp: Date.now(),
      parkId,
      plateId: vehicleId,
      checkinQrCode: qrCodeId,
      isCheckinOffline: false,
      ticketCode: ticketCode || undefined,
      cachedQrCodeForDisplay: ticketCode || qrCodeId,
    });
    await this.storage.setStorage('statusSyncOffline', OfflineSyncStatus.checkinSynced);
  }

  /** The backend knows of no stay: what is kept goes, if it is of that plan and nothing of it waits to be sent. */
  async forgetStayThatIsOver(type: ActiveStayType): Promise<void> {
    const status = await this.storage.read('statusSyncOffline');
    const marker = await this.storage.read('hasActiveStay');
    if (status === OfflineSyncStatus.done && marker?.type === type) await this.forgetStay();
  }

  async forgetStay(): Promise<void> {
    for (const key of OFFLINE_STAY_KEYS) await this.storage.deleteFromStorage(key);
  }

  private async keepWhatIsMissing(type: ActiveStayType, stay: ToldStay, stayId?: string): Promise<void> {
    const status = await this.storage.read('statusSyncOffline');
    if (stay.prolongedStay) {
      await this.storage.setStorage('remoteCheckoutStatus', RemoteCheckoutStatus.prolongedStay);
    }
    const kept = await this.storage.read('offlineCheckinData');
    if (!kept?.cachedQrCodeForDisplay) {
      await this.storage.setStorage('statusSyncOffline', OfflineSyncStatus.checkinSynced);
      await this.storage.setStorage('offlineCheckinData', checkinOf(stay, stayId));
      await this.storage.setStorage('hasActiveStay', { type });
    } else if (!kept.park && kept.parkId === stay.park.id) {
      await this.storage.setStorage('offlineCheckinData', { ...kept, park: stay.park });
    }
    if (status === OfflineSyncStatus.done) return;
    // Nobody waits for it, and the next load of the stay tries again.
    this.prepareOfflineCheckout(stay.park.id).catch(() => undefined);
  }

  private async prepareOfflineCheckout(parkId: string): Promise<void> {
    const { CheckinService } = await import('../services/checkin.service');
    await appInjector.get(CheckinService).handleOfflinePostCheckin(parkId);
  }
}
