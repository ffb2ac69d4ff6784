/*
 * Pairs each kind of scan failure that it builds with a Portuguese message, through static
 * factories that callers use in place of the constructor.
 */
import { Failure } from '../../core/errors/failure';

export enum QrScanFailureType {
  failToCheckCameraAvailable = 0,
  failToCheckCameraPermission = 1,
  failToAccessCameraSettings = 2,
  cameraNotAvailable = 3,
  permissionToUseCameraDeniedForever = 4,
  permissionToUseCameraDeniedButCanAskAgain = 5,
  cancelledByUser = 6,
  invalidQrCode = 7,
  invalidBarCode = 8,
  qrOrBarCodeinvalidForThisFlow = 9,
}

/** No code was read, or none that fits. */
export class QrScanFailure extends Failure<QrScanFailureType, undefined> {
  /**
   * Private, so that a type and its message are joined in the factories alone; a further kind of
   * failure needs a factory of its own.
   */
  private constructor(type: QrScanFailureType, message: string) {
    super(message, type, undefined, 'QrScanFailure');
  }

  static permissionToUseCameraDeniedForever(): QrScanFailure {
    return new QrScanFailure(
      QrScanFailureType.permissionToUseCameraDeniedForever,
      'Permissão de uso da camera negada',
    );
  }

  /**
   * Giving up a scan is a failure like the others, so a caller that wants to pass over it has to
   * look at the type.
   */
  static cancelledByUser(): QrScanFailure {
    return new QrScanFailure(QrScanFailureType.cancelledByUser, 'Leitura cancelada');
  }

  static invalidQrCode(): QrScanFailure {
    return new QrScanFailure(QrScanFailureType.invalidQrCode, 'QR Code inválido');
  }
}
