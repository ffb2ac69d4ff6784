/*
 * Reads a month from text or a number and keeps it as a number from 1 to 12, or as a failure
 * holding what was read. CardMonth then offers it in two digits, as a Portuguese name or as plain
 * text.
 */
import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum CardMonthFailureType {
  shouldBeAValidMonth = 0,
}

export class CardMonthFailure extends Failure<CardMonthFailureType, number> {
  static shouldBeAValidMonth(refused: number): CardMonthFailure {
    return new CardMonthFailure(
      'Mês deve estar entre 01 e 12 e no mínimo o mês atual',
      CardMonthFailureType.shouldBeAValidMonth,
      refused,
      'CardMonthFailure',
    );
  }
}

/**
 * In calendar order, because name() finds a month at its number minus one.
 */
const MONTH_NAMES = [
  'janeiro',
  'fevereiro',
  'março',
  'abril',
  'maio',
  'junho',
  'julho',
  'agosto',
  'setembro',
  'outubro',
  'novembro',
  'dezembro',
];

export function validateCardMonth(input?: string | number): Either<CardMonthFailure, number> {
  // String() lets numbers and text take the same path; undefined becomes 'undefined', which parses
  // to NaN and fails the range.
  const month = Number.parseInt(String(input), 10);
  return month >= 1 && month <= 12 ? Right(month) : Left(CardMonthFailure.shouldBeAValidMonth(month));
}

export class CardMonth extends ValueObject<number, CardMonthFailure> {
  constructor(input?: string | number) {
    super(validateCardMonth(input));
  }

  /**
   * Pads a refused number too, so 0 gives '00'; only NaN gives an empty text.
   */
  formattedWithTwoDigits(): string {
    const month = this.getValueOrFailedValue();
    return Number.isNaN(month) ? '' : String(month).padStart(2, '0');
  }

  /**
   * Month 1 reads index 0, 'janeiro'. A refused month gives '' without touching the list.
   */
  name(): string {
    return this.value.caseOf({ Left: () => '', Right: (month) => MONTH_NAMES[month - 1] ?? '' });
  }

  override toString(): string {
    return String(this.getValueOrFailedValue());
  }
}
