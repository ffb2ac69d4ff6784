import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';
import { hasCheckDigit } from './check-digit';

export enum CpfFailureType {
  invalidCpf = 0,
}

export class CpfFailure extends Failure<CpfFailureType, string | undefined> {
  static invalidCpf(refused: string | undefined): CpfFailure {
    return new CpfFailure('O CPF não é válido', CpfFailureType.invalidCpf, refused, 'CpfFailure');
  }
}

const FIRST_WEIGHTS = [10, 9, 8, 7, 6, 5, 4, 3, 2];
const SECOND_WEIGHTS = [11, ...FIRST_WEIGHTS];

/** The taxpayer number of a person, with or without its dots and dash. */
export function validateCpf(text?: string): Either<CpfFailure, string> {
  const digits = (text ?? '').replace(/\D/g, '');
  // Eleven equal digits have correct check digits, yet nobody has such a number.
  const isOneDigitRepeated = /^(\d)\1*$/.test(digits);
  const isValid =
    digits.length === 11 &&
    !isOneDigitRepeated &&
    hasCheckDigit(digits, FIRST_WEIGHTS) &&
    hasCheckDigit(digits, SECOND_WEIGHTS);
  return text && isValid ? Right(text) : Left(CpfFailure.invalidCpf(text));
}

export class Cpf extends ValueObject<string, CpfFailure> {
  constructor(text?: string) {
    super(validateCpf(text));
  }
}
