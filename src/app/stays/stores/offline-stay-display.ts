import { Signal, effect, inject, untracked } from '@angular/core';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { OfflineCheckinData } from '../records/offline-stay';
import { RestoredCheckin } from '../records/restored-checkin';
import { StayOnDevice } from './stay-on-device';

interface StayStore<Stay> {
  readonly hasActiveStay: Signal<boolean>;
  setActiveStay(stay: Stay): void;
}

/** Without a network a store shows the check-in that the device keeps as a running stay. Made in the store's field. */
export class OfflineStayDisplay<Stay> {
  private readonly connectivity = inject(ConnectivityState);
  private readonly device = inject(StayOnDevice);

  constructor(
    private readonly store: StayStore<Stay>,
    private readonly stayOf: (restored: RestoredCheckin) => Stay,
    private readonly isForThisUser = async (): Promise<boolean> => true,
  ) {
    effect(() => {
      if (!this.connectivity.isConnected()) untracked(() => void this.restore());
    });
  }

  /** Gives whether the store holds a stay afterwards. */
  async restore(): Promise<boolean> {
    if (this.connectivity.isConnected()) return false;
    if (this.store.hasActiveStay()) return true;
    if (!(await this.isForThisUser())) return false;

    const restored = await this.device.restoreCheckin();
    // The network may have come back meanwhile, and the stay itself with it.
    if (restored && !this.store.hasActiveStay()) this.store.setActiveStay(this.stayOf(restored));
    return this.store.hasActiveStay();
  }

  /** False when the device doesn't know the park or the vehicle. */
  async show(checkin: OfflineCheckinData): Promise<boolean> {
    const restored = await this.device.restoreCheckin(checkin);
    if (restored) this.store.setActiveStay(this.stayOf(restored));
    return restored !== undefined;
  }
}
