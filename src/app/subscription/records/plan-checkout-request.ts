import { Maybe } from '../../core/either/maybe';
import { Coupon } from '../../promotions/records/coupon';
import { BoardQrResult } from '../../stays/records/board-qr-result';

/** The end of a stay under the plan. */
export interface PlanCheckoutRequest {
  readonly qrcode: Pick<BoardQrResult, 'parkId' | 'qrCodeId'>;
  readonly discount: Maybe<Coupon>;
  /** Set, with its time in milliseconds, when a check-out made without a network is sent later. */
  readonly isCheckoutOffline?: boolean;
  readonly checkoutOfflineTimestamp?: number;
}
