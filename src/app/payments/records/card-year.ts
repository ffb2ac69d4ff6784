/*
 * Turns a typed year into a full one and accepts it from the current year on. CardYear holds the
 * full number, so both '31' and '2031' end as 2031.
 */
import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum CardYearFailureType {
  shouldBeAValidYear = 0,
}

export class CardYearFailure extends Failure<CardYearFailureType, number> {
  static shouldBeAValidYear(refused: number): CardYearFailure {
    return new CardYearFailure(
      'O ano deve ser válido contendo 4 dígitos e no mínimo o ano atual',
      CardYearFailureType.shouldBeAValidYear,
      refused,
      'CardYearFailure',
    );
  }
}

/** Two digits stand for a year of this century. */
export function validateCardYear(input?: string | number): Either<CardYearFailure, number> {
  const typed = Number.parseInt(String(input), 10);
  // Runs before the comparison, so a refused '25' is kept as 2025. NaN falls outside the range and
  // passes through unchanged.
  const year = typed >= 0 && typed <= 99 ? 2000 + typed : typed;
  // The clock is read at each call, so the lowest accepted year moves on with the calendar. A NaN
  // year fails the comparison and ends in Left.
  return year >= new Date().getFullYear() ? Right(year) : Left(CardYearFailure.shouldBeAValidYear(year));
}

export class CardYear extends ValueObject<number, CardYearFailure> {
  constructor(input?: string | number) {
    super(validateCardYear(input));
  }

  override toString(): string {
    return String(this.getValueOrFailedValue());
  }
}
