/*
 * Validates single form values and answers with an Either: Right holds the accepted value, Left a
 * FormFieldFailure with its message. The zip code and state checks first turn blank text into the
 * 'required' failure, then test the format.
 */
import { Either, Left, Right } from '../../core/either/either';
import { FormFieldFailure } from './form-field.failure';

// prettier-ignore
const STATES = [
  'AC', 'AL', 'AP', 'AM', 'BA', 'CE', 'DF', 'ES', 'GO', 'MA', 'MT', 'MS', 'MG', 'PA',
  'PB', 'PR', 'PE', 'PI', 'RJ', 'RN', 'RS', 'RO', 'RR', 'SC', 'SP', 'SE', 'TO',
];

export function validateRequired<Value>(value?: Value): Either<FormFieldFailure, Value> {
  const isEmptyList = Array.isArray(value) && value.length === 0;
  return value && !isEmptyList ? Right(value) : Left(FormFieldFailure.isRequired());
}

export function validateZipCode(text?: string): Either<FormFieldFailure, string> {
  if (!text?.trim()) return Left(FormFieldFailure.isRequired());
  return /^\d{5}-\d{3}$/.test(text) ? Right(text) : Left(FormFieldFailure.invalidZipCode());
}

export function validateStateUF(text?: string): Either<FormFieldFailure, string> {
  const state = text?.trim();
  if (!state) return Left(FormFieldFailure.isRequired());
  // Case is ignored in the lookup, but the trimmed text is returned as typed: ' sp ' gives
  // Right('sp'), not 'SP'.
  return STATES.includes(state.toUpperCase()) ? Right(state) : Left(FormFieldFailure.invalidStateUF());
}
