/*
 * Checks pairs of spellings through addressKeyOf and isSameAddress, each row giving the expected
 * verdict.
 */
import { addressKeyOf, isSameAddress } from './address-key';

describe('Two spellings', () => {
  // The Haddock Lobo row needs the separate street comparison: 7 of 8 words are shared, above 0.7,
  // but only "rua" of the street's two words, 0.5.
  it.each([
    ['Avenida Paulista, 1000 - Bela Vista', 'Av. Paulista 1000', true],
    ['Shopping Center, Rua Augusta, 100', 'Rua Augusta, 100 - Consolação', true],
    ['Rua Augusta 100', 'Rua Augusta 101', false],
    ['Rua Augusta', 'Rua Augusta 101', false],
    ['R. Augusta, 100', 'Rua Augusta, 100', false],
    ['Rua Augusta, 100 - SP', 'Rua Augusta, 100 - RJ', false],
    ['Rua Augusta, 100 - SP', 'Rua Augusta, 100', true],
    ['Rua das Flores, 10', 'Rua dos Pinheiros, 10', false],
    [
      'Rua Augusta, 100 - Consolação, São Paulo - SP, Brasil',
      'Rua Haddock Lobo, 100 - Consolação, São Paulo - SP, Brasil',
      false,
    ],
  ])('"%s" and "%s" are of one address: %s', (one, other, isSame) => {
    expect(isSameAddress(addressKeyOf(one), addressKeyOf(other))).toBe(isSame);
  });
});
