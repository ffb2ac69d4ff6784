import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { hasCheckDigit } from './check-digit';

export enum CnpjFailureType {
  invalidCnpj = 0,
}

export class CnpjFailure extends Failure<CnpjFailureType, string> {
  static invalidCnpj(digits: string): CnpjFailure {
    return new CnpjFailure('O CNPJ não é válido', CnpjFailureType.invalidCnpj, digits, 'CnpjFailure');
  }
}

const FIRST_WEIGHTS = [5, 4, 3, 2, 9, 8, 7, 6, 5, 4, 3, 2];
const SECOND_WEIGHTS = [6, ...FIRST_WEIGHTS];

/** The taxpayer number of a company. Gives its digits only, unlike the checks that keep the text as typed. */
export function validateCnpj(text?: string): Either<CnpjFailure, string> {
  const digits = (text ?? '').replace(/\D/g, '');
  const isValid =
    digits.length === 14 && hasCheckDigit(digits, FIRST_WEIGHTS) && hasCheckDigit(digits, SECOND_WEIGHTS);
  return isValid ? Right(digits) : Left(CnpjFailure.invalidCnpj(digits));
}
