import { ChargeType } from './charge-type';
import { SocketMessageType } from './pix';

/**
 * What "CLIENT_PIX_CREATED" brings: the code or the reason why there is none. Of "CLIENT_PIX_PAID" only the type
 * counts. Dates are milliseconds since the epoch.
 */
export interface PixSocketMessage {
  readonly messageType: SocketMessageType;
  readonly type: ChargeType;
  /** The text to copy into the bank's app. */
  readonly qrCode?: string;
  readonly expirationStartDate?: number;
  readonly expirationDate?: number;
  /** The backend's words about an error, for the user. */
  readonly message?: string;
  /** The backend's reason for an error. */
  readonly internalCode?: number;
}
