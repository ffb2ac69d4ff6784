/*
 * Strips the spaces from a typed card number and accepts what is left if it is 15 or 16 digits.
 * CardNumber keeps that compact form, and the grouping is added only when the number is displayed.
 */
import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum CardNumberFailureType {
  cardBrandNotAllowed = 0,
  invalidCardNumber = 1,
}

export class CardNumberFailure extends Failure<CardNumberFailureType, string> {
  private constructor(type: CardNumberFailureType, message: string, refused: string) {
    super(message, type, refused, 'CardNumberFailure');
  }

  static cardBrandNotAllowed(refused: string): CardNumberFailure {
    return new CardNumberFailure(CardNumberFailureType.cardBrandNotAllowed, 'Bandeira não aceita', refused);
  }

  static invalidCardNumber(refused: string): CardNumberFailure {
    return new CardNumberFailure(
      CardNumberFailureType.invalidCardNumber,
      'Número de cartão inválido',
      refused,
    );
  }
}

/**
 * A missing text counts as '' and is refused. The failure holds the text without its spaces, not
 * exactly what was typed.
 */
export function validateCardNumber(text?: string): Either<CardNumberFailure, string> {
  const number = (text ?? '').replaceAll(' ', '');
  return /^\d{15,16}$/.test(number) ? Right(number) : Left(CardNumberFailure.invalidCardNumber(number));
}

export class CardNumber extends ValueObject<string, CardNumberFailure> {
  constructor(text?: string) {
    super(validateCardNumber(text));
  }

  /** Sixteen digits in groups of four; any other number as it is. */
  formattedValue(): string {
    // The word boundaries demand exactly 16 digits in a row: '4111111111111111' becomes '4111 1111
    // 1111 1111', while 15 or 17 digits don't match and come back unchanged.
    return this.getValueOrFailedValue().replace(/\b(\d{4})(\d{4})(\d{4})(\d{4})\b/, '$1 $2 $3 $4');
  }
}
