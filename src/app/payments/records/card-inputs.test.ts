/*
 * Runs the card number, month, year and expiry checks against tables of typed text. The first
 * three go through their value objects and the expiry through its plain function. Accepted and
 * refused inputs share a table, so the rows also pin what a refused value shows.
 */
import { validateCardExpirationDate } from './card-expiration-date';
import { CardMonth } from './card-month';
import { CardNumber } from './card-number';
import { CardYear } from './card-year';

describe('Inputs of the card forms', () => {
  // Months count from 0 here, so this is 15 December 2026. The year and expiry rows depend on it:
  // '25' and '11/26' are past, '26' and '12/26' are not.
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 15) }));
  afterEach(() => vi.useRealTimers());

  // Spaces are dropped and put back in groups, 15 digits stay ungrouped, and hyphens or a count of
  // 14 or 17 digits are refused.
  it.each([
    ['4111 1111 1111 1111', true, '4111 1111 1111 1111'],
    ['378282246310005', true, '378282246310005'],
    ['4111-1111-1111-1111', false, '4111-1111-1111-1111'],
    ['41111111111111', false, '41111111111111'],
    ['41111111111111111', false, '41111111111111111'],
  ])('number %s: valid %s, shown as %s', (typed, isValid, shown) => {
    const number = new CardNumber(typed);
    expect([number.isValid, number.formattedValue()]).toEqual([isValid, shown]);
  });

  // A refused month is still written with two digits if it is a number, but it has no name.
  it.each([
    ['1', true, '01', 'janeiro'],
    ['12', true, '12', 'dezembro'],
    ['00', false, '00', ''],
    ['13', false, '13', ''],
    ['', false, '', ''],
  ])('month "%s": valid %s, written "%s", called "%s"', (typed, isValid, twoDigits, name) => {
    const month = new CardMonth(typed);
    expect([month.isValid, month.formattedWithTwoDigits(), month.name()]).toEqual([isValid, twoDigits, name]);
  });

  it.each([
    ['26', true, 2026],
    ['25', false, 2025],
    ['2031', true, 2031],
    ['ano', false, NaN],
  ])('year "%s": valid %s, read as %s', (typed, isValid, read) => {
    const year = new CardYear(typed);
    expect([year.isValid, year.getValueOrFailedValue()]).toEqual([isValid, read]);
  });

  // '4/28' shows that the month needs no leading zero.
  it.each([
    ['12/26', ''],
    ['4/28', ''],
    ['11/26', 'Cartão expirado'],
    ['13/27', 'O formato da data deve ser mm/aa, por exemplo 04/28'],
    ['1227', 'O formato da data deve ser mm/aa, por exemplo 04/28'],
    ['12/', 'O formato da data deve ser mm/aa, por exemplo 04/28'],
    ['', 'Data de expiração é obrigatório'],
  ])('expiry "%s": "%s"', (typed, message) => {
    const result = validateCardExpirationDate(typed);
    // Success becomes '', so one string comparison covers both outcomes.
    expect(result.caseOf({ Left: ({ errorMessage }) => errorMessage, Right: () => '' })).toBe(message);
  });
});
