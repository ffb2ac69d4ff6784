import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum FullNameFailureType {
  shouldHaveAtLeastFirstAndLastName = 0,
}

export class FullNameFailure extends Failure<FullNameFailureType, string | undefined> {
  static invalidFullName(refused: string | undefined): FullNameFailure {
    return new FullNameFailure(
      'O nome deve conter nome e sobrenome',
      FullNameFailureType.shouldHaveAtLeastFirstAndLastName,
      refused,
      'FullNameFailure',
    );
  }
}

export function validateFullName(text?: string): Either<FullNameFailure, string> {
  return text?.includes(' ') ? Right(text) : Left(FullNameFailure.invalidFullName(text));
}

export class FullName extends ValueObject<string, FullNameFailure> {
  constructor(text?: string) {
    super(validateFullName(text));
  }
}
