/*
 * Describes what can go wrong on the way to the app store, as a failure that finds its message by
 * its type.
 */
import { Failure } from '../../core/errors/failure';

export enum AppStoreFailureType {
  cancelledByUser = 0,
  failedByTryingOpenTheStore = 1,
  storeNotFoundForThisPlatform = 2,
}

/**
 * `Record` over the enum makes the compiler demand a message for each type, so a new member needs
 * an entry here.
 */
const MESSAGES: Readonly<Record<AppStoreFailureType, string>> = {
  [AppStoreFailureType.cancelledByUser]: 'Operação cancelada pelo usuário',
  [AppStoreFailureType.failedByTryingOpenTheStore]: 'Falha ao acessar a loja',
  [AppStoreFailureType.storeNotFoundForThisPlatform]: 'Loja não encontrada para esta plataforma',
};

export class AppStoreFailure extends Failure<AppStoreFailureType, undefined> {
  constructor(type: AppStoreFailureType) {
    super(MESSAGES[type], type, undefined, 'AppStoreFailure');
  }
}
