import { Failure } from '../../core/errors/failure';

export enum InsuranceRepositoryFailureType {
  failToComunicateWithTheServer = 0,
}

/** Carries what the insurer answered, and the number at which it can be reached. */
export class InsuranceRepositoryFailure extends Failure<InsuranceRepositoryFailureType, undefined> {
  static failToComunicateWithTheServer(
    providerMessages?: readonly string[],
    providerPhoneNumber?: string,
  ): InsuranceRepositoryFailure {
    return new InsuranceRepositoryFailure(
      'Falha ao acessar dados',
      InsuranceRepositoryFailureType.failToComunicateWithTheServer,
      undefined,
      'InsuranceRepositoryFailure',
      providerMessages,
      providerPhoneNumber,
    );
  }
}
