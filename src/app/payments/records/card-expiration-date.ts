/*
 * Checks an expiry typed as one text and answers with that same text or a typed failure. The
 * checks run from blank to format to expiry, because each relies on the one before it.
 */
import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';

export enum CardExpirationDateFailureType {
  expired = 0,
  formatError = 1,
  cantBeEmpty = 2,
}

export class CardExpirationDateFailure extends Failure<CardExpirationDateFailureType, string | undefined> {
  /**
   * Takes the type first while Failure takes the message first, so the two swap places in the
   * super call.
   */
  private constructor(type: CardExpirationDateFailureType, message: string, refused: string | undefined) {
    super(message, type, refused, 'CardExpirationDateFailure');
  }

  static expired(refused: string): CardExpirationDateFailure {
    return new CardExpirationDateFailure(CardExpirationDateFailureType.expired, 'Cartão expirado', refused);
  }

  static formatError(refused: string): CardExpirationDateFailure {
    return new CardExpirationDateFailure(
      CardExpirationDateFailureType.formatError,
      'O formato da data deve ser mm/aa, por exemplo 04/28',
      refused,
    );
  }

  static cantBeEmpty(refused: string | undefined): CardExpirationDateFailure {
    return new CardExpirationDateFailure(
      CardExpirationDateFailureType.cantBeEmpty,
      'Data de expiração é obrigatório',
      refused,
    );
  }
}

/** Checks what was typed into a field for MM/YY; a card is valid to the end of its month. */
export function validateCardExpirationDate(text?: string): Either<CardExpirationDateFailure, string> {
  if (!text) return Left(CardExpirationDateFailure.cantBeEmpty(text));

  // The NaN default stands in for a missing part: '1227' has no slash, so it gives month 1227 and
  // year NaN.
  const [month = NaN, year = NaN] = text.split('/').map((part) => Number.parseInt(part, 10));
  // Comparisons with NaN are false, so negating the whole range also refuses a month that isn't a
  // number. '12/' is refused for its year.
  if (!(month >= 1 && month <= 12) || Number.isNaN(year)) {
    return Left(CardExpirationDateFailure.formatError(text));
  }
  const now = new Date();
  // Year and month are joined into one number so that a plain comparison orders them. In December
  // 2026, '11/26' gives 202611 < 202612 and has expired, while '12/26' gives 202612 and passes.
  // getMonth() counts from 0, hence the + 1.
  const isExpired = (2000 + year) * 100 + month < now.getFullYear() * 100 + now.getMonth() + 1;
  return isExpired ? Left(CardExpirationDateFailure.expired(text)) : Right(text);
}
