import { Failure } from '../../core/errors/failure';

export enum EmailAnonymizedFailureType {
  invalidCpf = 0,
  userNotFound = 1,
}

/** Looking up the half-hidden e-mail address of a CPF. */
export class EmailAnonymizedFailure extends Failure<EmailAnonymizedFailureType, string> {
  static userNotFound(cpf: string): EmailAnonymizedFailure {
    return new EmailAnonymizedFailure(
      'CPF não cadastrado',
      EmailAnonymizedFailureType.userNotFound,
      cpf,
      'EmailAnonymizedFailure',
    );
  }
}
