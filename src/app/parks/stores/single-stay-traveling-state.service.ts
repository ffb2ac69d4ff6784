/*
 * Decides whether to show the banner for a driver whose trip is over while the same stay is still
 * active. The trip comes from the device through loadTravelingData, which has to run first; the
 * stay comes from SingleStayStateService.
 */
import { Injectable, computed, inject } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';
import { SignalStore } from '../../core/store/signal-store';
import { TravelingInfo } from '../../stays/records/traveling-info';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';

interface TravelingState {
  readonly traveling?: TravelingInfo;
}

/** Drivers who are away on a trip, and whether their car still stands in the park after it. */
@Injectable({ providedIn: 'root' })
export class SingleStayTravelingStateService extends SignalStore<TravelingState> {
  private readonly singleStay = inject(SingleStayStateService);
  private readonly storage = inject(StorageRepository);

  readonly showBannerTraveling = computed(() => {
    const stay = this.singleStay.activeStay().extract();
    const { traveling } = this.state();
    // No stay, no stored trip or a trip without an arrival date means no banner.
    if (!stay || !traveling?.arrivalDate) return false;
    // The ids must match, so a trip noted for an earlier stay doesn't raise the banner for the
    // present one.
    return stay.id === traveling.stayId && Date.now() > traveling.arrivalDate;
  });

  async loadTravelingData(): Promise<void> {
    this.set('traveling', await this.storage.read('traveling'));
  }

  protected override getInitialState(): TravelingState {
    return {};
  }
}
