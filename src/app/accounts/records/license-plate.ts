import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum LicensePlateFailureType {
  invalidFormat = 0,
}

export class LicensePlateFailure extends Failure<LicensePlateFailureType, string | undefined> {
  static invalidFormat(refused: string | undefined): LicensePlateFailure {
    return new LicensePlateFailure(
      'A placa deve possuir o formato "AAA0000" ou "AAA0A00"',
      LicensePlateFailureType.invalidFormat,
      refused,
      'LicensePlateFailure',
    );
  }
}

/** The older form and the one that Mercosul brought. */
const PLATE = /^[A-Z]{3}\d[A-Z\d]\d{2}$/i;

export function validateLicensePlate(text?: string): Either<LicensePlateFailure, string> {
  return text && PLATE.test(text.replaceAll('-', '').trim())
    ? Right(text)
    : Left(LicensePlateFailure.invalidFormat(text));
}

export class LicensePlate extends ValueObject<string, LicensePlateFailure> {
  constructor(text?: string) {
    super(validateLicensePlate(text));
  }

  /** As it is registered: seven characters in capitals. */
  withoutHyphen(): string {
    return this.getOrCrash().replaceAll('-', '').trim().toUpperCase();
  }
}
