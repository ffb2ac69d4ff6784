import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum EmailFailureType {
  invalidEmail = 0,
  lowScore = 1,
  midScore = 2,
  misspelledEmailAddress = 3,
  invalidEmailAddress = 4,
  defaultError = 5,
}

/** Refused by its form, or by the service that rates how likely an address is to receive mail. */
export class EmailFailure extends Failure<EmailFailureType, string | undefined> {
  private constructor(type: EmailFailureType, message: string, failedValue: string | undefined = '') {
    super(message, type, failedValue, 'EmailFailure');
  }

  static invalidEmail(refused: string | undefined): EmailFailure {
    return new EmailFailure(EmailFailureType.invalidEmail, 'E-mail inválido', refused);
  }

  static lowScore(): EmailFailure {
    return new EmailFailure(EmailFailureType.lowScore, 'Endereço de e-mail inválido');
  }

  static midScore(): EmailFailure {
    return new EmailFailure(EmailFailureType.midScore, 'Pontuação do e-mail não é alta o suficiente');
  }

  /** Its failed value is the address that was probably meant. */
  static misspelledEmailAddress(suggested: string): EmailFailure {
    return new EmailFailure(
      EmailFailureType.misspelledEmailAddress,
      `Provável erro de digitação no e-mail. Você quis dizer ${suggested}?`,
      suggested,
    );
  }

  static defaultError(): EmailFailure {
    return new EmailFailure(EmailFailureType.defaultError, 'Não foi possível validar o e-mail.');
  }
}

const ATOM = String.raw`[^<>()[\]\\.,;:\s@"]`;
const EMAIL = new RegExp(String.raw`^(${ATOM}+(\.${ATOM}+)*|".+")@(${ATOM}+\.)+${ATOM}{2,}$`);

export function validateEmail(text?: string): Either<EmailFailure, string> {
  return text && EMAIL.test(text) ? Right(text) : Left(EmailFailure.invalidEmail(text));
}

export class EmailAddress extends ValueObject<string, EmailFailure> {
  constructor(text?: string) {
    super(validateEmail(text));
  }
}
