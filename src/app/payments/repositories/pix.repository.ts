import { Either } from '../../core/either/either';
import { PixPaymentRequest } from '../records/pix-payment-request';
import { PixQrCode } from '../records/pix-qr-code';
import { PixFailure } from '../records/pix.failure';

export abstract class PixRepository {
  /** Asks for a code to pay with. It comes later, over the socket: "CLIENT_PIX_CREATED". */
  abstract requestQrCodeGeneration(request: PixPaymentRequest): Promise<Either<PixFailure, void>>;
  /** The user's codes that still wait for their payment. */
  abstract getQRCodePix(): Promise<Either<PixFailure, readonly PixQrCode[]>>;
}
