import { ChargeType } from './charge-type';
import { PixStatus } from './pix';

/** A Pix charge as the backend keeps it. Both ends of its validity are milliseconds since the epoch. */
export interface PixQrCode {
  readonly userId: string;
  /** Cents. */
  readonly value: number;
  readonly chargedItem: { readonly id: string; readonly type: ChargeType };
  /** The text to copy into the bank's app. */
  readonly qrCode: string;
  readonly qrCodeUrl: string;
  readonly expirationStartDate: number;
  readonly expirationDate: number;
  /** ISO text. */
  readonly createdAt: string;
  readonly userDiscountId?: string;
  readonly status: PixStatus;
}
