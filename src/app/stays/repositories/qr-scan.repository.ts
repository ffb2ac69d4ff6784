import { Either } from '../../core/either/either';
import { BoardQrResult } from '../records/board-qr-result';
import { QrScanFailure } from '../records/qr-scan.failure';
import { TicketScanResult } from '../records/ticket-scan-result';

export type BoardCheckType = 'checkIn' | 'checkOut';
export type TicketCheckType = 'digitalTicket' | 'singleTicket';

/** What the driver reads with the camera: the board at the park, or its printed ticket. */
export abstract class QrScanRepository {
  /** For who has the plan. */
  abstract scanQrCodeVantroPass(checkType: BoardCheckType): Promise<Either<QrScanFailure, BoardQrResult>>;
  /** For who pays per stay. */
  abstract scanQrCodeSinglePayment(checkType: BoardCheckType): Promise<Either<QrScanFailure, BoardQrResult>>;
  abstract scanTicket(checkType: TicketCheckType): Promise<Either<QrScanFailure, TicketScanResult>>;

  abstract hasPermissionToUseTheCamera(): Promise<Either<QrScanFailure, void>>;
  /** Opens the app's settings where the phone no longer asks. */
  abstract askForCameraPermission(): Promise<void>;
}
