/*
 * Checks the form rules through the messages they give, mostly in one table run through
 * `getFormErrorMessage`, where '' means that the value passes. Separate tests cover how several
 * failing rules combine and what becomes of a rule without a message.
 */
import { FormControl, ValidatorFn } from '@angular/forms';
import { CustomValidators, getFormErrorMessage } from './custom-validators';

const REQUIRED = 'Esse campo é obrigatório';
const ZIP_CODE = 'CEP inválido. Use o formato 99999-999';

describe('CustomValidators', () => {
  // Blank text is treated differently by rule: `required` lets spaces pass, while `zipCode`
  // reports them as missing. Spaces around a value fail a `zipCode` but not a `stateUF`, which
  // also takes lower case.
  it.each<[string, ValidatorFn, unknown, string]>([
    ['required', CustomValidators.required, '', REQUIRED],
    ['required', CustomValidators.required, null, REQUIRED],
    ['required', CustomValidators.required, false, REQUIRED],
    ['required', CustomValidators.required, [], REQUIRED],
    ['required', CustomValidators.required, '   ', ''],
    ['zipCode', CustomValidators.zipCode, '  ', REQUIRED],
    ['zipCode', CustomValidators.zipCode, '01310100', ZIP_CODE],
    ['zipCode', CustomValidators.zipCode, ' 01310-100', ZIP_CODE],
    ['zipCode', CustomValidators.zipCode, '01310-100', ''],
    ['stateUF', CustomValidators.stateUF, null, REQUIRED],
    ['stateUF', CustomValidators.stateUF, 'XX', 'UF inválida. Exemplo: SP, RJ, SC...'],
    ['stateUF', CustomValidators.stateUF, ' sp ', ''],
    ['email', CustomValidators.email, '', 'E-mail inválido'],
    ['phoneNumber', CustomValidators.phoneNumber, null, 'Precisa conter no mínimo 11 números'],
    ['cpf', CustomValidators.cpf, '529.982.247-25', ''],
    ['cardExpiration', CustomValidators.cardExpiration, '01/20', 'Cartão expirado'],
  ])('%s on %j', (_name, validator, value, message) => {
    expect(getFormErrorMessage(value, [validator])).toBe(message);
  });

  it('lets the last failing rule speak on a form control, the first one outside a form', () => {
    // Both rules fail on '' and report under the key "error". Angular merges the results, so the
    // later one overwrites the earlier, while `getFormErrorMessage` stops at the first.
    const rules = [CustomValidators.required, CustomValidators.cardNumber];

    expect(new FormControl('', rules).errors).toEqual({
      error: { value: '', message: 'Número de cartão inválido' },
    });
    expect(getFormErrorMessage('', rules)).toBe(REQUIRED);
  });

  it('offers the framework’s own rules, which carry no message', () => {
    // The framework reports this under "pattern", not "error", so the general message steps in.
    expect(getFormErrorMessage('12a', [CustomValidators.pattern(/^\d*$/)])).toBe('Campo inválido');
  });
});
