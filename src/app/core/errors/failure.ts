import { appInjector } from '../injector/app-injector';
import { ErrorLog, ErrorLogType } from './error-log';
import { ErrorLogRepository } from './error-log.repository';

/** Refused input is the user's business, and some of it (passwords) must never be stored. */
const UNLOGGED_FAILURE_CLASSES: readonly string[] = [
  'StorageFailure',
  'VersionFailure',
  'EmailFailure',
  'EmailAnonymizedFailure',
  'PasswordFailure',
  'CpfFailure',
  'FullNameFailure',
  'LicensePlateFailure',
  'PhoneNumberFailure',
  '',
];

/** Logged without the value that was typed: it is card data. */
const CLASSES_LOGGED_WITHOUT_VALUE: readonly string[] = [
  'CardNumberFailure',
  'CardHolderNameFailure',
  'CardCvvFailure',
  'CardMonthFailure',
  'CardYearFailure',
  'CardExpirationDateFailure',
];

/**
 * What went wrong, with a message for the user. Each area derives its own class, with an enum of types and one
 * static factory per type, and hands over its class name as a fixed text: a minified build renames classes.
 */
export class Failure<Type = unknown, Value = unknown> {
  constructor(
    readonly errorMessage: string,
    readonly type: Type,
    readonly failedValue: Value,
    readonly className: string,
    readonly providerMessages?: readonly string[],
    readonly providerPhoneNumber?: string,
  ) {
    this.writeToErrorLog();
  }

  /** Reads a stored failure back; the error log doesn't grow by it. */
  static fromJson(json: string): Failure {
    const stored = JSON.parse(json) as Record<string, unknown>;
    return Object.assign(Object.create(Failure.prototype) as Failure, {
      errorMessage: stored['_errorMessage'],
      type: stored['_type'],
      failedValue: stored['_failedValue'],
      className: stored['_className'],
    });
  }

  toString(): string {
    return `Error: (${this.errorMessage})`;
  }

  /** The stored form; support reads it. */
  toJSON(): Record<string, unknown> {
    return {
      _errorMessage: this.errorMessage,
      _type: this.type,
      _failedValue: CLASSES_LOGGED_WITHOUT_VALUE.includes(this.className) ? undefined : this.failedValue,
      _className: this.className,
      _providerMessages: this.providerMessages,
      _providerPhoneNumber: this.providerPhoneNumber,
    };
  }

  private writeToErrorLog(): void {
    if (UNLOGGED_FAILURE_CLASSES.includes(this.className) || !appInjector.isReady) return;
    void appInjector.get(ErrorLogRepository).storageError(
      new ErrorLog({
        errorMessage: this.errorMessage,
        errorType: ErrorLogType.failureError,
        stringfiedJsonError: JSON.stringify(this),
      }),
    );
  }
}
