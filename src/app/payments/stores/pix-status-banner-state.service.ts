import { Injectable } from '@angular/core';
import { SignalStore } from '../../core/store/signal-store';

interface PixStatusBannerState {
  /** "PENDING" while a Pix payment waits for its confirmation, "PAID" once that has come, absent without a banner. */
  readonly statusPaymentPix?: 'PENDING' | 'PAID';
}

/** The Pix payment that the home page's banner tells of. */
@Injectable({ providedIn: 'root' })
export class PixStatusBannerStateService extends SignalStore<PixStatusBannerState> {
  readonly statusPaymentPix = this.select('statusPaymentPix');

  protected override getInitialState(): PixStatusBannerState {
    return {};
  }
}
