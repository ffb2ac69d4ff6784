/*
 * Holds the pipes and their helper functions to tables of input and expected text. The pipes are
 * made with `new`, which is enough because they inject nothing.
 */
import { CleanupStringPipe } from './cleanup-string.pipe';
import { DistancePipe } from './distance.pipe';
import { FormatDateTimePipe } from './format-date-time.pipe';
import { formatPhone } from './format-phone';
import { MinutesToHoursPipe } from './minutes-to-hours.pipe';
import { ParseCentsToBrazilianRealPipe } from './parse-cents-to-brazilian-real.pipe';
import { PhonePipe } from './phone.pipe';
import { PriceDifferentSizeStandalonePipe } from './price-different-size-standalone.pipe';
import { PriceDifferentSizePipe } from './price-different-size.pipe';
import { toTitleCase } from './to-title-case';

// "e" is lowered only after a space, so the one that opens "e tu" stays a capital, while "DA" is
// lowered even at the start. "deão" is matched as a whole word, so its "de" is no connective.
it.each([
  ['JOÃO DA SILVA', 'João da Silva'],
  ['maria dos santos e souza', 'Maria dos Santos e Souza'],
  ['DA costa', 'da Costa'],
  ['e tu', 'E Tu'],
  ['av.  paulista', 'Av.  Paulista'],
  ['deão DOMINGOS', 'Deão Domingos'],
  [undefined, ''],
])('writes the name %j as %j', (value, expected) => {
  expect(toTitleCase(value)).toBe(expected);
});

it.each([
  ['Av. Brasil, 100 - ', 'Av. Brasil, 100'],
  ['Jacareí, ', 'Jacareí'],
  [null, ''],
])('cleans the end of %j', (value, expected) => {
  expect(new CleanupStringPipe().transform(value)).toBe(expected);
});

// 1250 m is exactly 1.25 km and rounds up to 1.3; 1.95 has no exact binary form and lies just
// below, so 1950 m gives 1.9.
it.each([
  [null, '0 m'],
  [250.4, '250 m'],
  [999.5, '1000 m'],
  [1000, '1 km'],
  [1049, '1.0 km'],
  [1250, '1.3 km'],
  [1950, '1.9 km'],
  [9999, '10.0 km'],
])('shows %j metres as %j', (meters, expected) => {
  expect(new DistancePipe().transform(meters)).toBe(expected);
});

// The minus sign comes from the number format and so stands after the symbol.
it.each([
  [123456, 'R$ 1.234,56'],
  [5, 'R$ 0,05'],
  [-150, 'R$ -1,50'],
  [100000000, 'R$ 1.000.000,00'],
  ['1990', 'R$ 19,90'],
  [null, 'R$ 0,00'],
  [undefined, ''],
  ['', ''],
  ['grátis', ''],
])('shows %j cents as %j', (cents, expected) => {
  expect(new ParseCentsToBrazilianRealPipe().transform(cents)).toBe(expected);
});

// An amount without a minus begins with a space, as its sign is empty. "12.34" is cut to 12 cents
// by `parseInt`, and null gives no markup at all.
it.each([
  [123456, ' R$ <span>1.234</span>,56', ' R$ <span>1.234,56</span>'],
  [-5050, '- R$ <span>50</span>,50', '- R$ <span>50,50</span>'],
  ['12.34', ' R$ <span>0</span>,12', ' R$ <span>0,12</span>'],
  [null, '', ''],
])('sets the digits of %j cents apart', (cents, reaisApart, amountApart) => {
  expect(new PriceDifferentSizePipe().transform(cents)).toBe(reaisApart);
  expect(new PriceDifferentSizeStandalonePipe().transform(cents)).toBe(amountApart);
});

// Part minutes are dropped, not rounded: 59.9 gives 59. Padding never shortens, so 6001 minutes
// keep three digits for their 100 hours.
it.each([
  [0, '00h'],
  [59.9, '00h59'],
  [135, '02h15'],
  [6001, '100h01'],
  ['90 min', '01h30'],
  ['já', '00h00'],
  [-5, '00h00'],
  [null, '00h00'],
])('shows %j minutes as %j', (minutes, expected) => {
  expect(new MinutesToHoursPipe().transform(minutes)).toBe(expected);
});

// The December instant lies in summer time, two hours behind UTC, so 12:00 becomes 10:00; the
// September one is three hours behind.
it('tells the time of São Paulo, summer time of its year included', () => {
  const pipe = new FormatDateTimePipe();
  expect(pipe.transform(1663167100468)).toBe('14/09/2022 - 11:51');
  expect(pipe.transform(new Date('2018-12-25T12:00:00Z'), 'hour')).toBe('10:00');
  expect(pipe.transform('ontem')).toBe('');
  expect(pipe.transform(null)).toBe('');
});

// The country code is split off from 13 digits on. Twelve are taken as a number without one, whose
// extra digit stays at the end, and ten or fewer give empty text.
it.each([
  ['11 98765-4321', '(11) 98765-4321'],
  [5511987654321, '+55 (11) 98765-4321'],
  ['119876543210', '(11) 98765-43210'],
  ['1133334444', ''],
  [0, ''],
])('shows the phone %j as %j', (value, expected) => {
  expect(new PhonePipe().transform(value)).toBe(expected);
});

// `formatPhone` doesn't check the length; `PhonePipe` does that before it calls it.
it('formats the digits it is given as they are', () => {
  expect(formatPhone('1133334444')).toBe('(11) 33334-444');
});
