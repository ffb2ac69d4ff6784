/*
 * Turns the backend's charges into entries of the statement, with dates and durations worded in
 * Brazilian Portuguese. `toExtractEntry` copies the fields that need no change and leaves the rest
 * to `paymentDates`, `durationText` and `paymentType`.
 */
import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import { formatDuration } from 'date-fns/formatDuration';
import { ptBR } from 'date-fns/locale/pt-BR';
import { ExtractDetails, ExtractDiscountType, ExtractEntry } from '../records/extract-entry';

/** A charge as the backend sends it. */
export interface ChargeApiRecord extends ExtractDetails {
  readonly _id: string;
  readonly payDate: string | number;
  readonly paymentMethod?: string;
  readonly park?: { readonly name: string; readonly street: string };
  /** The time between check-in and check-out is "HH:mm:ss". */
  readonly ticket?: { readonly number: string; readonly hoursInterval?: string };
  readonly discount?: {
    readonly details: string;
    readonly discountType: `${ExtractDiscountType}`;
    readonly percentage?: number;
    readonly amount?: number;
  };
}

/** Throws for a charge without a date: a page with a hole in it would pass for the whole. */
export function toExtractEntry(charge: ChargeApiRecord): ExtractEntry {
  // The fields taken out here are those that get another name or shape, or, like `paymentMethod`,
  // must not reach the entry. `card` stays in `details`, and `paymentType` reads it from the whole
  // charge.
  const { _id, payDate, paymentMethod: _paymentMethod, park, ticket, discount, ...details } = charge;
  return {
    ...details,
    ...paymentDates(payDate),
    id: _id,
    park: park ? { name: park.name, address: park.street } : { name: 'Estadia Avulsa', address: '' },
    ticket: ticket?.number,
    stayedTime: ticket?.hoursInterval === undefined ? undefined : durationText(ticket.hoursInterval),
    paymentType: paymentType(charge),
    discount: discount && {
      description: discount.details,
      discountType: discount.discountType,
      percentValue: discount.percentage,
      currencyValue: discount.amount,
    },
  };
}

export function toExtractEntries(charges: readonly ChargeApiRecord[]): ExtractEntry[] {
  // One charge that throws makes the whole list fail.
  return charges.map(toExtractEntry);
}

function paymentDates(
  payDate: string | number | null | undefined,
): Pick<ExtractEntry, 'paymentDateTime' | 'paymentDateFormatted'> {
  // A missing date becomes NaN, because `new Date(null)` would give 1970. An invalid date then
  // makes `format` throw, which is how a charge without a date is refused. The zone is fixed, so
  // the device's own doesn't shift the day.
  const date = new TZDate(new Date(payDate ?? NaN).getTime(), 'America/Sao_Paulo');
  // The locale writes months in lower case: "março" becomes "Março" below.
  const month = format(date, 'MMMM', { locale: ptBR });
  return {
    paymentDateTime: format(date, 'dd/MM/yyyy - HH:mm'),
    paymentDateFormatted: [
      format(date, 'dd'),
      month.charAt(0).toUpperCase() + month.slice(1),
      format(date, 'yyyy'),
    ].join(' de '),
  };
}

function durationText(hoursInterval: string): string {
  // "01:01:00" gives 1 and 1; the seconds are ignored.
  const [hours, minutes] = hoursInterval.split(':').map(Number);
  // Units of zero are left out, so "00:45:00" reads "45 minutos" and a stay below one minute gives
  // an empty text.
  return formatDuration({ hours, minutes }, { locale: ptBR, delimiter: ' e ' });
}

function paymentType({ paymentMethod, card }: ChargeApiRecord): ExtractEntry['paymentType'] {
  // Asked first, so that card data on a Pix charge is not shown.
  if (paymentMethod === 'pix') return { visibleInfo: 'Pix' };
  return {
    visibleInfo: card?.lastFourDigits ? `Final ${card.lastFourDigits}` : 'Cartão de Crédito',
    flag: card?.flag || 'chip',
  };
}
