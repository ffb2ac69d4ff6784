import { Failure } from '../../core/errors/failure';

export enum AppStoreFailureType {
  cancelledByUser = 0,
  failedByTryingOpenTheStore = 1,
  storeNotFoundForThisPlatform = 2,
}

export class AppStoreFailure extends Failure<AppStoreFailureType, undefined> {
  private constructor(message: string, type: AppStoreFailureType) {
    super(message, type, undefined, 'AppStoreFailure');
  }

  static cancelledByUser(): AppStoreFailure {
    return new AppStoreFailure('Operação cancelada pelo usuário', AppStoreFailureType.cancelledByUser);
  }

  static failedByTryingOpenTheStore(): AppStoreFailure {
    return new AppStoreFailure('Falha ao acessar a loja', AppStoreFailureType.failedByTryingOpenTheStore);
  }

  static storeNotFoundForThisPlatform(): AppStoreFailure {
    return new AppStoreFailure(
      'Loja não encontrada para esta plataforma',
      AppStoreFailureType.storeNotFoundForThisPlatform,
    );
  }
}
