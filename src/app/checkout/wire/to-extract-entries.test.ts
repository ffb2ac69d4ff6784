/*
 * Checks how `toExtractEntry` words dates, durations and means of payment, each case changing a
 * few fields of one valid charge.
 */
import { ChargeApiRecord, toExtractEntry } from './to-extract-entries';

/**
 * `own` is spread last, so a case can replace any field, even with undefined.
 */
const aCharge = (own: Partial<ChargeApiRecord>): ChargeApiRecord => ({
  _id: '1',
  status: 'PAID',
  type: 'single-stay',
  value: 1400,
  payDate: '2022-04-01T02:30:00.000Z',
  ...own,
});

describe('A charge of the statement', () => {
  // 02:30 UTC on 1 April is 23:30 on 31 March in São Paulo, so formatting in UTC would get day and
  // month wrong.
  it('keeps the day of São Paulo at the end of a month', () => {
    expect(toExtractEntry(aCharge({}))).toMatchObject({
      paymentDateTime: '31/03/2022 - 23:30',
      paymentDateFormatted: '31 de Março de 2022',
      park: { name: 'Estadia Avulsa', address: '' },
    });
  });

  // Null matters by itself: `new Date(null)` would be a valid date in 1970.
  it.each([undefined, null, 'ontem'])('is refused when its date is %s', (payDate) => {
    expect(() => toExtractEntry(aCharge({ payDate: payDate as string }))).toThrow();
  });

  // Seconds are dropped, zero units are left out, and 120 hours are not turned into days.
  it.each([
    ['00:00:40', ''],
    ['00:45:00', '45 minutos'],
    ['01:01:00', '1 hora e 1 minuto'],
    ['120:30:00', '120 horas e 30 minutos'],
  ])('tells a stay of %s as "%s"', (hoursInterval, stayedTime) => {
    expect(toExtractEntry(aCharge({ ticket: { number: '7', hoursInterval } })).stayedTime).toBe(stayedTime);
  });

  // Pix wins even when a card is present.
  it.each([
    [{ paymentMethod: 'pix', card: { flag: 'visa' } }, { visibleInfo: 'Pix' }],
    [{ card: { flag: 'visa', lastFourDigits: '0010' } }, { visibleInfo: 'Final 0010', flag: 'visa' }],
    [{}, { visibleInfo: 'Cartão de Crédito', flag: 'chip' }],
  ] as const)('paid by %o names its means', (own, paymentType) => {
    expect(toExtractEntry(aCharge(own)).paymentType).toEqual(paymentType);
  });
});
