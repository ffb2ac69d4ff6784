/*
 * Describes why a form field was refused, as a type for code to branch on and a Portuguese message
 * for people. The constructor is private, so the static factories pair each type with its text; a
 * new reason needs an enum member and a factory.
 */
import { Failure } from '../../core/errors/failure';

export enum FormFieldFailureType {
  isRequired = 0,
  invalidZipCode = 1,
  invalidStateUF = 2,
}

export class FormFieldFailure extends Failure<FormFieldFailureType, string> {
  private constructor(type: FormFieldFailureType, message: string) {
    super(message, type, '', 'FormFieldFailure');
  }

  static isRequired(): FormFieldFailure {
    return new FormFieldFailure(FormFieldFailureType.isRequired, 'Esse campo é obrigatório');
  }

  static invalidZipCode(): FormFieldFailure {
    return new FormFieldFailure(FormFieldFailureType.invalidZipCode, 'CEP inválido. Use o formato 99999-999');
  }

  static invalidStateUF(): FormFieldFailure {
    return new FormFieldFailure(FormFieldFailureType.invalidStateUF, 'UF inválida. Exemplo: SP, RJ, SC...');
  }
}
