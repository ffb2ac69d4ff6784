/*
 * Refuses a blank holder name and keeps the outcome in a value object. The validator can also be
 * called alone, for a check that needs no CardHolderName.
 */
import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum CardHolderNameFailureType {
  shouldNotBeEmpty = 0,
}

export class CardHolderNameFailure extends Failure<CardHolderNameFailureType, string | undefined> {
  static shouldNotBeEmpty(refused: string | undefined): CardHolderNameFailure {
    return new CardHolderNameFailure(
      'Nome não pode ser em branco',
      CardHolderNameFailureType.shouldNotBeEmpty,
      refused,
      'CardHolderNameFailure',
    );
  }
}

/**
 * A missing name and '' both give Left, with the refused input kept in the failure; other text is
 * returned as typed, without trimming.
 */
export function validateCardHolderName(text?: string): Either<CardHolderNameFailure, string> {
  return text ? Right(text) : Left(CardHolderNameFailure.shouldNotBeEmpty(text));
}

export class CardHolderName extends ValueObject<string, CardHolderNameFailure> {
  constructor(text?: string) {
    super(validateCardHolderName(text));
  }
}
