/*
 * Refuses a blank card code and wraps the outcome in a value object, whose constructor runs the
 * validator and hands the resulting Either to ValueObject.
 */
import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum CardCvvFailureType {
  shouldNotBeEmpty = 0,
}

export class CardCvvFailure extends Failure<CardCvvFailureType, string | undefined> {
  static shouldNotBeEmpty(refused: string | undefined): CardCvvFailure {
    return new CardCvvFailure(
      'Código não pode ser em branco',
      CardCvvFailureType.shouldNotBeEmpty,
      refused,
      'CardCvvFailure',
    );
  }
}

/**
 * Both undefined and '' are falsy and end in Left; other text comes back unchanged, so '012' keeps
 * its leading zero.
 */
export function validateCardCvv(text?: string): Either<CardCvvFailure, string> {
  return text ? Right(text) : Left(CardCvvFailure.shouldNotBeEmpty(text));
}

export class CardCvv extends ValueObject<string, CardCvvFailure> {
  constructor(text?: string) {
    super(validateCardCvv(text));
  }
}
