/*
 * Tells apart two Pix failures: the backend couldn't be reached, or there is no code to show.
 */
import { Failure } from '../../core/errors/failure';

export enum PixFailureType {
  failToCommunicateWithTheServer = 0,
  failedReturnQrCodePix = 1,
}

export class PixFailure extends Failure<PixFailureType> {
  private constructor(message: string, type: PixFailureType) {
    super(message, type, undefined, 'PixFailure');
  }

  /**
   * The code ends up in brackets after the message, so the user can see it, but it isn't kept as a
   * field of its own here.
   */
  static failToCommunicateWithTheServer(code: string): PixFailure {
    return new PixFailure(
      `Não foi possível realizar a consulta neste momento. Tente novamente ou entre em contato através da opção Ajuda no menu. [${code}]`,
      PixFailureType.failToCommunicateWithTheServer,
    );
  }

  static failedReturnQrCodePix(): PixFailure {
    return new PixFailure('Não há qrCode pix.', PixFailureType.failedReturnQrCodePix);
  }
}
