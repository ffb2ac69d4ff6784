/*
 * Describes failures around the registration and look-up of a phone. The constructor takes a type,
 * finds its message in the table and passes both to the shared `Failure` base.
 */
import { Failure } from '../../core/errors/failure';

export enum DeviceFailureType {
  failToRegisterDevice = 0,
  failToGetDeviceFromServer = 1,
  userAlreadyHaveDaviceRegistered = 2,
  notAllowedToRegisterDevice = 3,
  deviceNotFound = 4,
  failToGetDeviceStatus = 5,
}

/**
 * Two types, `failToRegisterDevice` and `notAllowedToRegisterDevice`, share one text, so code that
 * must tell them apart has to compare the type and not the message.
 */
const MESSAGES: Readonly<Record<DeviceFailureType, string>> = {
  [DeviceFailureType.failToRegisterDevice]: 'Falha ao tentar registrar dispositivo',
  [DeviceFailureType.failToGetDeviceFromServer]: 'Falha ao buscar device',
  [DeviceFailureType.userAlreadyHaveDaviceRegistered]: 'Já existe um dispositivo registrado para esta conta',
  [DeviceFailureType.notAllowedToRegisterDevice]: 'Falha ao tentar registrar dispositivo',
  [DeviceFailureType.deviceNotFound]: 'Não encontrado dispositivo para esta conta',
  [DeviceFailureType.failToGetDeviceStatus]: 'Falha ao buscar dados do dispositivo',
};

export class DeviceFailure extends Failure<DeviceFailureType, undefined> {
  constructor(type: DeviceFailureType) {
    super(MESSAGES[type], type, undefined, 'DeviceFailure');
  }
}
