import { Injectable } from '@angular/core';
import { appInjector } from '../../core/injector/app-injector';
import { SignalStore } from '../../core/store/signal-store';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { Coupon } from '../records/coupon';

interface DiscountState {
  readonly selectedZibMovingCoupon?: Coupon;
  readonly selectedUniversalCoupon?: Coupon;
}

/** The coupons that the user chose, for this run of the app. */
@Injectable({ providedIn: 'root' })
export class DiscountStateService extends SignalStore<DiscountState> {
  readonly selectedZibMovingCoupon = this.select('selectedZibMovingCoupon');
  readonly selectedUniversalCoupon = this.select('selectedUniversalCoupon');

  /** Chooses the coupon of the running pay-per-stay stay, or none; the stay's value follows. */
  setSelectedZibMovingCoupon(coupon?: Coupon): void {
    this.set('selectedZibMovingCoupon', coupon);
    void appInjector.get(SinglePaymentRepository).getActiveStay({ couponId: coupon?.id });
  }

  protected override getInitialState(): DiscountState {
    return {};
  }
}
