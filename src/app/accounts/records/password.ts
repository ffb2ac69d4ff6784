import { Either, Left, Right } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { ValueObject } from '../../core/errors/value-object';

export enum PasswordFailureType {
  passwordToShort = 0,
  notContainSpecialCharacter = 1,
}

/** The messages are worded as rules: pages list them and mark the one that is broken. */
export class PasswordFailure extends Failure<PasswordFailureType, string | undefined> {
  private constructor(type: PasswordFailureType, message: string, password: string | undefined) {
    super(message, type, password, 'PasswordFailure');
  }

  static passwordToShort(password: string | undefined): PasswordFailure {
    return new PasswordFailure(PasswordFailureType.passwordToShort, 'Ter no mínimo 8 caracteres', password);
  }

  static notContainSpecialCharacter(password: string): PasswordFailure {
    return new PasswordFailure(
      PasswordFailureType.notContainSpecialCharacter,
      'Ter um caractere especial ou número',
      password,
    );
  }
}

export function validatePassword(text?: string): Either<PasswordFailure, string> {
  if (!text || text.length < 8) return Left(PasswordFailure.passwordToShort(text));
  return /[!#$%&*@0-9]/.test(text) ? Right(text) : Left(PasswordFailure.notContainSpecialCharacter(text));
}

export class Password extends ValueObject<string, PasswordFailure> {
  constructor(text?: string) {
    super(validatePassword(text));
  }
}
