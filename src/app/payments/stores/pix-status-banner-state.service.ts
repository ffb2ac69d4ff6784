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

  /** Looks for a payment that waits. None can be made yet. */
  async syncPixStatus(): Promise<void> {
    this.clear();
  }

  /** What a tap on the banner does. */
  async openPixPaymentPageOrFinishCheckout(): Promise<void> {
    // There is no payment to go on with yet.
  }

  /** The banner is out of sight. */
  cleanup(): void {
    // Nothing is listened to yet.
  }

  protected override getInitialState(): PixStatusBannerState {
    return {};
  }
}
