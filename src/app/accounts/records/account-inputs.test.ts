import { TestBed } from '@angular/core/testing';
import { ErrorLogRepository } from '../../core/errors/error-log.repository';
import { validateCnpj } from './cnpj';
import { Cpf } from './cpf';
import { EmailAddress } from './email-address';
import { FullName } from './full-name';
import { LicensePlate } from './license-plate';
import { Password, PasswordFailureType } from './password';
import { PhoneNumber } from './phone-number';

describe('Inputs of the account forms', () => {
  it.each([
    [EmailAddress, ['Ana.Souza+vaga@correio.com.br', '"ana souza"@a.bc']],
    [Password, ['letters1', 'letters@']],
    [Cpf, ['52998224725', '529.982.247-25']],
    [FullName, ['Ana Souza', 'Ana ']],
    [LicensePlate, ['ABC1234', 'abc1d23', 'ABC-1D23', ' ABC1234 ']],
    [PhoneNumber, ['11987654321', '(11) 98765-4321']],
  ])('%o keeps what is valid as it was typed', (Input, texts) => {
    expect(texts.map((text) => new Input(text).getOrCrash())).toEqual(texts);
  });

  it.each([
    [EmailAddress, ['ana@correio', ' ana@correio.com', 'ana..b@correio.com', 'ana@correio.c', 'a@b@c.com']],
    [Password, ['curta1!', 'letters?-']],
    [Cpf, ['52998224724', '52998224715', '11111111111', '5299822472', '529982247250']],
    [FullName, ['Ana']],
    [LicensePlate, ['ABC123', 'ABC12345', 'AB01234', 'ABC 1234', 'ABC12D3']],
    [PhoneNumber, ['1187654321', '119876543210']],
  ])('%o refuses what is not', (Input, texts) => {
    const inputs = [undefined, '', ...texts].map((text) => new Input(text));
    expect(inputs.filter((input) => input.isValid)).toEqual([]);
    expect(inputs.at(-1)?.getValueOrFailedValue()).toBe(texts.at(-1));
  });

  it('tells which rule a password breaks', () => {
    const rules = ['curta', 'longaSemNumero'].map((text) => new Password(text).getErrorType().extract());
    expect(rules).toEqual([
      PasswordFailureType.passwordToShort,
      PasswordFailureType.notContainSpecialCharacter,
    ]);
  });

  it('accepts a company number as its digits', () => {
    expect(validateCnpj('11.222.333/0001-81').extract()).toBe('11222333000181');
    expect(
      ['11222333000180', '11222333000171', '1122233300018'].map((text) => validateCnpj(text).isLeft()),
    ).toEqual([true, true, true]);
  });

  it('keeps typed passwords out of the error log', async () => {
    const errorLog = TestBed.inject(ErrorLogRepository);
    new Password('segredo');
    validateCnpj('1');

    const entries = await vi.waitFor(async () => {
      const logged = await errorLog.getLastErrors({ amount: 10 });
      expect(logged.length).toBeGreaterThan(0);
      return logged;
    });
    expect(entries.map(({ error }) => error)).toEqual(['O CNPJ não é válido']);
  });
});
