import { AbstractControl, ValidationErrors, ValidatorFn, Validators } from '@angular/forms';
import { validateCpf } from '../../accounts/records/cpf';
import { validateEmail } from '../../accounts/records/email-address';
import { validateFullName } from '../../accounts/records/full-name';
import { validateLicensePlate } from '../../accounts/records/license-plate';
import { validatePassword } from '../../accounts/records/password';
import { validatePhoneNumber } from '../../accounts/records/phone-number';
import { Either } from '../../core/either/either';
import { Failure } from '../../core/errors/failure';
import { validateCardCvv } from '../../payments/records/card-cvv';
import { validateCardExpirationDate } from '../../payments/records/card-expiration-date';
import { validateCardHolderName } from '../../payments/records/card-holder-name';
import { validateCardNumber } from '../../payments/records/card-number';
import { validateRequired, validateStateUF, validateZipCode } from './form-field-checks';

/**
 * Reports a failed check with its message, always under the key "error": of several that fail on one control,
 * the last one listed speaks.
 */
function reporting(check: (value?: string) => Either<Failure, unknown>) {
  return ({ value }: Pick<AbstractControl, 'value'>): ValidationErrors | null =>
    check(value ?? undefined).caseOf({
      Left: (failure) => ({ error: { value, message: failure.errorMessage } }),
      Right: () => null,
    });
}

/** The app's form rules, and with them the framework's own (`minLength`, `pattern` …). */
export class CustomValidators extends Validators {
  static override readonly required = reporting(validateRequired);
  static readonly zipCode = reporting(validateZipCode);
  static readonly stateUF = reporting(validateStateUF);

  static override readonly email = reporting(validateEmail);
  static readonly password = reporting(validatePassword);
  static readonly fullName = reporting(validateFullName);
  static readonly phoneNumber = reporting(validatePhoneNumber);
  static readonly cpf = reporting(validateCpf);
  static readonly licensePlate = reporting(validateLicensePlate);

  static readonly cardNumber = reporting(validateCardNumber);
  static readonly cardHolderName = reporting(validateCardHolderName);
  static readonly cardCvv = reporting(validateCardCvv);
  static readonly cardExpiration = reporting(validateCardExpirationDate);
}

/** The message of the first rule that a value breaks, for fields without a form control; '' when it breaks none. */
export function getFormErrorMessage(value: unknown, validators: readonly ValidatorFn[]): string {
  for (const validate of validators) {
    const errors = validate({ value } as AbstractControl);
    if (errors) return (errors['error'] as { message?: string } | undefined)?.message ?? 'Campo inválido';
  }
  return '';
}
