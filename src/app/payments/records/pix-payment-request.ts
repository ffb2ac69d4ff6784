import { Maybe } from '../../core/either/maybe';
import { Coupon } from '../../promotions/records/coupon';
import { BoardQrResult } from '../../stays/records/board-qr-result';
import { ChargeType } from './charge-type';

/** One item to be paid by Pix. */
export interface PixPaymentRequest {
  readonly pixPaymentRequest: {
    readonly parkId: string;
    readonly type: ChargeType;
    /** The id of the stay at a check-out, else that of the pending item. */
    readonly chargeItemId: string;
    /** The board's code read at the check-out of a "single-stay"; other charges have none. */
    readonly checkoutQrCode?: BoardQrResult;
  };
  /** Pending items take none. */
  readonly discount: Maybe<Coupon>;
}
