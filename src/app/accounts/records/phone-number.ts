import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum PhoneNumberFailureType {
  invalidFormat = 0,
  phoneNumberToShort = 1,
}

export class PhoneNumberFailure extends Failure<PhoneNumberFailureType, string | undefined> {
  static phoneNumberToShort(refused: string | undefined): PhoneNumberFailure {
    return new PhoneNumberFailure(
      'Precisa conter no mínimo 11 números',
      PhoneNumberFailureType.phoneNumberToShort,
      refused,
      'PhoneNumberFailure',
    );
  }
}

/** A mobile number with its area code, punctuated or not. */
export function validatePhoneNumber(text?: string): Either<PhoneNumberFailure, string> {
  return text?.replace(/\D/g, '').length === 11
    ? Right(text)
    : Left(PhoneNumberFailure.phoneNumberToShort(text));
}

export class PhoneNumber extends ValueObject<string, PhoneNumberFailure> {
  constructor(text?: string) {
    super(validatePhoneNumber(text));
  }
}
