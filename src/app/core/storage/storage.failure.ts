import { Failure } from '../errors/failure';

export enum StorageFailureType {
  thisKeyIsNotDefinedYet = 0,
  cacheExpired = 1,
}

/** Either way there is no value; callers fall back to their default or ask the backend. */
export class StorageFailure extends Failure<StorageFailureType> {
  private constructor(message: string, type: StorageFailureType) {
    super(message, type, undefined, 'StorageFailure');
  }

  static thisKeyIsNotDefinedYet(): StorageFailure {
    return new StorageFailure(
      'Ainda não foi setado um valor para a chave',
      StorageFailureType.thisKeyIsNotDefinedYet,
    );
  }

  static cacheExpired(): StorageFailure {
    return new StorageFailure('Esse valor já foi setado mas expirou', StorageFailureType.cacheExpired);
  }
}
