import { BoardQrResult } from '../../stays/records/board-qr-result';

/** A check-out made without a network, kept on the device until the backend has taken it. */
export interface OfflineCheckoutData {
  /** The board that was read. */
  readonly qrcode: BoardQrResult;
  /** The card to charge; null under the plan, and where none was chosen. */
  readonly cardId: string | null;
  /** Absent: as the device knows the user. */
  readonly checkoutAsZibPass?: boolean;
  /** Milliseconds since the epoch. */
  readonly checkoutOfflineTimestamp: number;
}
