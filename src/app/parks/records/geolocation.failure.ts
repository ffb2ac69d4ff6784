/*
 * Turns a kind of location failure into an error with a Portuguese message. The caller passes just
 * the type; the constructor looks up the text and hands both to Failure.
 */
import { Failure } from '../../core/errors/failure';

/**
 * The first member is 0 and therefore falsy: compare a type with the enum, since a plain truth
 * test would miss failToCheckGpsAvailable.
 */
export enum GeolocationFailureType {
  failToCheckGpsAvailable = 0,
  failToCheckGpsPermission = 1,
  failToAccessLocationSettings = 2,
  failToGetGpsPosition = 3,
  gpsNotAvailable = 4,
  geolocationDisabled = 5,
  permissionToUseGpsDeniedForever = 6,
  permissionToUseGpsDeniedButCanAskAgain = 7,
  cancelledByUser = 8,
  failToGetPredictions = 9,
}

/**
 * The Record type makes a new enum member without a message a compile error. Texts are not unique,
 * as both GPS checks share one, so tell failures apart by type.
 */
const MESSAGES: Readonly<Record<GeolocationFailureType, string>> = {
  [GeolocationFailureType.failToCheckGpsAvailable]: 'Falha na comunicação com o GPS',
  [GeolocationFailureType.failToCheckGpsPermission]: 'Falha na comunicação com o GPS',
  [GeolocationFailureType.failToAccessLocationSettings]: 'Falha ao acessar serviço de localização',
  [GeolocationFailureType.failToGetGpsPosition]: 'Falha ao buscar dados de localização',
  [GeolocationFailureType.gpsNotAvailable]: 'O GPS não está disponível (Desligado ou não possui hardware)',
  [GeolocationFailureType.geolocationDisabled]: 'Localização desativada',
  [GeolocationFailureType.permissionToUseGpsDeniedForever]: 'Permissão de GPS não concebida',
  [GeolocationFailureType.permissionToUseGpsDeniedButCanAskAgain]: 'Permissão de GPS não concebida',
  [GeolocationFailureType.cancelledByUser]: 'Operação cancelada pelo usuário',
  [GeolocationFailureType.failToGetPredictions]: 'Falha ao buscar endereços',
};

/** Where the user is, or what lies around them, could not be found out. */
export class GeolocationFailure extends Failure<GeolocationFailureType, undefined> {
  constructor(type: GeolocationFailureType) {
    super(MESSAGES[type], type, undefined, 'GeolocationFailure');
  }
}
