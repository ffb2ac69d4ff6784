/*
 * Replays a stored check-in, then a stored check-out, and at last reloads the running stay into
 * its plan's store. The stored status carries the check-in's progress from one run to the next,
 * while two flags in memory keep overlapping calls apart. An error in the check-in reaches the
 * caller and ends the run; one in the check-out is swallowed, and its entry on the device is the
 * means to try again. The plan decides which repository is called and which store is refreshed.
 */
import { Injectable, Injector, inject } from '@angular/core';
import { OfflineCheckoutData } from '../../checkout/records/offline-checkout-data';
import { Nothing } from '../../core/either/maybe';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { SinglePaymentFailureType } from '../../pay-per-stay/records/single-payment.failure';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { WalletRepository } from '../../payments/repositories/wallet.repository';
import { ZibPassFailureType } from '../../subscription/records/zib-pass.failure';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { DsToastService } from '../../ui/toast/ds-toast.service';
import { CheckinRequest } from '../records/checkin-request';
import { OfflineCheckinData, OfflineSyncStatus } from '../records/offline-stay';
import { SingleStayStateService } from '../stores/single-stay-state.service';
import { StayOnDevice } from '../stores/stay-on-device';
import { ZibPassStayStateService } from '../stores/zib-pass-stay-state.service';

/**
 * Sends the time at which the check-in was made, not that of the sync, so that the stay isn't
 * counted from the later moment.
 */
function requestOf(checkin: OfflineCheckinData): CheckinRequest {
  return {
    parkId: checkin.parkId,
    qrCodeId: checkin.checkinQrCode,
    vehicleId: checkin.plateId,
    isCheckinOffline: checkin.isCheckinOffline,
    checkinOfflineTimestamp: checkin.checkinTimestamp,
    ticketCode: checkin.ticketCode,
  };
}

/**
 * Tells the backend of the stays that began or ended without a network, and gets the device ready for the next time
 * there is none. Runs can overlap: each of the two replays happens once.
 */
@Injectable({ providedIn: 'root' })
export class CheckinOfflineSync {
  private readonly device = inject(StayOnDevice);
  private readonly injector = inject(Injector); // for the stores, which lead back here
  private readonly parks = inject(ParkingRepository);
  private readonly single = inject(SinglePaymentRepository);
  private readonly storage = inject(StorageRepository);
  private readonly toasts = inject(DsToastService);
  private readonly wallet = inject(WalletRepository);
  private readonly zibPass = inject(ZibPassRepository);

  /**
   * Held in memory, so they are gone after a restart; what a new run goes by then is the stored
   * status.
   */
  private inFlightCheckin = false;
  private inFlightCheckout = false;

  /** Fails when the backend doesn't take the check-in: then the rest waits for the next run too. */
  async trySyncOfflineData(): Promise<void> {
    // The check-in goes first because a check-out needs a stay that the backend knows. If it
    // throws, neither of the next two steps runs.
    await this.trySyncCheckinOffline();
    await this.trySyncCheckoutOffline();
    await this.tryRefreshActiveStayFromStorage();
  }

  async trySyncCheckinOffline(): Promise<void> {
    // An overlapping call returns at once; it doesn't wait for the one under way.
    if (this.inFlightCheckin) return;
    this.inFlightCheckin = true;
    try {
      await this.syncCheckin();
    } finally {
      // Cleared after an error too, or no later run could send the check-in.
      this.inFlightCheckin = false;
    }
  }

  async trySyncCheckoutOffline(): Promise<void> {
    if (this.inFlightCheckout) return;
    this.inFlightCheckout = true;
    try {
      await this.syncCheckout();
    } catch {
      // What is kept on the device is sent by the next run.
    } finally {
      this.inFlightCheckout = false;
    }
  }

  async tryRefreshActiveStayFromStorage(): Promise<void> {
    const marker = await this.storage.read('hasActiveStay');
    // Both entries are needed: the marker tells the plan, and the check-in shows that the device
    // still keeps a stay. After a finished check-out there is nothing left to reload.
    if (!marker?.type || !(await this.storage.read('offlineCheckinData'))) return;
    await this.refreshStay(marker.type === 'zibPass');
  }

  private async syncCheckin(): Promise<void> {
    const status = await this.storage.read('statusSyncOffline');
    const checkin = await this.storage.read('offlineCheckinData');
    if (!status || status === OfflineSyncStatus.done || !checkin) return;

    // "syncing" is left over from a run that the phone stopped: whether the check-in arrived is for the backend to say.
    const isUnsent = status !== OfflineSyncStatus.checkinSynced && checkin.isCheckinOffline;
    // "pending" and "syncing" both lead to sending, but a check-in made with a network is never
    // sent from here. When sending fails, the error skips the steps below.
    if (isUnsent) await this.sendCheckin(checkin);

    const { parkId } = checkin;
    // Fetched now, while there is a network, for a check-out without one. "done" is set after both
    // calls have come back; a run that breaks off before that leaves "checkin-synced", and the
    // next one starts again here without sending the check-in.
    await this.parks.getPriceLists(parkId);
    await this.wallet.getAllowedPaymentMethods({ parkId, type: 'single-stay' });
    await this.setStatus(OfflineSyncStatus.done);
  }

  private async sendCheckin(checkin: OfflineCheckinData): Promise<void> {
    await this.setStatus(OfflineSyncStatus.syncing);
    const isZibPass = await this.device.isZibPassUser();
    const sent = await (isZibPass ? this.zibPass : this.single).checkIn(requestOf(checkin));
    // A refusal comes back as a value, not as an error, so it is turned into one here, after the
    // status is set back for the next run.
    if (sent.isLeft()) {
      await this.setStatus(OfflineSyncStatus.pending);
      throw new Error('Erro ao realizar checkin');
    }
    // Stored before the stay is reloaded, so that an error in the reload doesn't make the next run
    // send the check-in twice.
    await this.setStatus(OfflineSyncStatus.checkinSynced);
    await this.refreshStay(isZibPass);
    void this.toasts.showSuccessToast('Estadia sincronizada com sucesso');
  }

  private async syncCheckout(): Promise<void> {
    const checkout = await this.storage.read('offlineCheckOutData');
    if (!checkout?.qrcode) return;
    // A stored false counts as an answer; the driver's present plan is asked for only where the
    // check-out doesn't name one.
    const isZibPass = checkout.checkoutAsZibPass ?? (await this.device.isZibPassUser());
    // A refused check-out stays on the device, and the next run sends it again.
    if (!(await this.endStay(checkout, isZibPass))) return;

    await this.refreshStay(isZibPass);
    await this.storage.setStorage('hasDoneCheckout', true);
    // Comes last: if a step before it fails, the check-out is still kept and is sent again. The
    // backend's answer that there is no active stay then counts as over, and the clearing is made
    // up for.
    await this.device.forgetStay();
  }

  /** Whether the stay is over, by this check-out or already before it. */
  private async endStay(
    { cardId, checkoutOfflineTimestamp, qrcode }: OfflineCheckoutData,
    isZibPass: boolean,
  ): Promise<boolean> {
    const request = { discount: Nothing, isCheckoutOffline: true, checkoutOfflineTimestamp };
    if (isZibPass) {
      const { noActiveStay, activeStayNotFound } = ZibPassFailureType;
      const ended = await this.zibPass.checkOut({ ...request, qrcode });
      // These two refusals mean that there is nothing left to end, so the stay counts as over; any
      // other leaves it running.
      return ended.isRight() || [noActiveStay, activeStayNotFound].includes(ended.extract().type);
    }
    const { noActiveStay, activeStayNotFound } = SinglePaymentFailureType;
    // This repository spells the field qrCode, the plan's qrcode. A card id of null is passed on
    // as undefined.
    const ended = await this.single.checkOut({ ...request, qrCode: qrcode, cardId: cardId ?? undefined });
    return ended.isRight() || [noActiveStay, activeStayNotFound].includes(ended.extract().type);
  }

  private async refreshStay(isZibPass: boolean): Promise<void> {
    const store = isZibPass
      ? this.injector.get(ZibPassStayStateService)
      : this.injector.get(SingleStayStateService);
    await store.getActiveStay();
  }

  private async setStatus(status: OfflineSyncStatus): Promise<void> {
    await this.storage.setStorage('statusSyncOffline', status);
  }
}
