import { Maybe } from '../../core/either/maybe';
import { Coupon } from '../../promotions/records/coupon';
import { BoardQrResult } from '../../stays/records/board-qr-result';

/** The end of a pay-per-stay stay. */
export interface SingleCheckoutRequest {
  readonly qrCode: Pick<BoardQrResult, 'parkId' | 'qrCodeId'>;
  /** The card to charge. */
  readonly cardId?: string;
  readonly discount: Maybe<Coupon>;
  /** Set, with its time in milliseconds, when a check-out made without a network is sent later. */
  readonly isCheckoutOffline?: boolean;
  readonly checkoutOfflineTimestamp?: number;
}
