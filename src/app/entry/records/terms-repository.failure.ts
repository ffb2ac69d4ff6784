/*
 * Describes how reaching the terms can fail: a single type, and a static factory that builds the
 * failure with its message, type and name.
 */
import { Failure } from '../../core/errors/failure';

export enum TermsRepositoryFailureType {
  failToCommunicateWithTheServer = 0,
}

export class TermsRepositoryFailure extends Failure<TermsRepositoryFailureType, undefined> {
  static failToCommunicateWithTheServer(): TermsRepositoryFailure {
    return new TermsRepositoryFailure(
      'Falha ao acessar dados',
      TermsRepositoryFailureType.failToCommunicateWithTheServer,
      undefined,
      'TermsRepositoryFailure',
    );
  }
}
