/*
 * Gives checked inputs a common way to be read: a subclass passes its Either to the constructor,
 * and the getters here turn either side into a value, a message or a type without checking again.
 */
import { Either } from '../either/either';
import { Just, Maybe, Nothing } from '../either/maybe';
import { Failure } from './failure';

/** Raised by `getOrCrash` of an invalid value. */
export class ValueError extends Error {
  constructor(readonly errorMessage: string) {
    super(errorMessage);
  }
}

/** An input checked once, when it is made: `value` holds the valid input or the reason against it. */
export abstract class ValueObject<Value, Refusal extends Failure = Failure> {
  constructor(readonly value: Either<Refusal, Value>) {}

  get isValid(): boolean {
    return this.value.isRight();
  }

  /**
   * For callers that have already made sure of isValid; an invalid value throws its failure's
   * message.
   */
  getOrCrash(): Value {
    if (this.value.isRight()) return this.value.extract();
    const message = (this.value.extract() as Refusal).errorMessage;
    throw message ? new ValueError(message) : new Error('Unhandled Error');
  }

  /**
   * Lets a form show again what was typed, even if it was refused.
   */
  getValueOrFailedValue(): Value | Refusal['failedValue'] {
    return this.value.caseOf({ Left: (failure) => failure.failedValue, Right: (value) => value });
  }

  /**
   * A valid value gives an empty text.
   */
  getErrorMessage(): string {
    return this.value.caseOf({ Left: (failure) => failure.errorMessage, Right: () => '' });
  }

  /**
   * Just wraps the type because it can be falsy, such as an enum's 0.
   */
  getErrorType(): Maybe<Refusal['type']> {
    return this.value.caseOf({
      Left: (failure): Maybe<Refusal['type']> => Just(failure.type),
      Right: () => Nothing,
    });
  }

  toString(): string {
    return `Value(${String(this.value.extract())})`;
  }
}
