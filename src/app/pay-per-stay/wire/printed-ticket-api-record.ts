import { TicketValue } from '../records/printed-ticket';

/** What a printed ticket costs, as the backend sends it; money is cents. */
export interface TicketValueApiRecord {
  readonly park: { readonly name: string };
  readonly stay: {
    readonly total: number;
    readonly discountValue: number;
    readonly value: number;
    readonly startDate?: string;
    /** Begins with hours and minutes: "08:50". */
    readonly totalStayTimeFormatted: string;
  };
}

/** The answer to a charge, of which nothing is sure to be there. */
export interface TicketChargeApiRecord {
  readonly data?: {
    readonly value?: number;
    readonly discount?: { readonly percentage?: number };
  };
  readonly value?: number;
}

const inWords = (unit: 'hour' | 'minute'): Intl.NumberFormat =>
  new Intl.NumberFormat('pt-BR', { style: 'unit', unit, unitDisplay: 'long' });
const units = [inWords('hour'), inWords('minute')];

function stayTimeInWords(hoursAndMinutes: string): string {
  const counts = hoursAndMinutes.slice(0, 5).split(':').map(Number);
  return units.flatMap((unit, index) => (counts[index] ? unit.format(counts[index]) : [])).join(' e ');
}

export function ticketValueFromApi({ park, stay }: TicketValueApiRecord): TicketValue {
  return {
    parkName: park.name,
    valueTotal: stay.total,
    discountValue: stay.discountValue,
    valueWithoutDiscount: stay.value,
    checkinDateTime: stay.startDate?.slice(0, 16),
    totalStayTime: stayTimeInWords(stay.totalStayTimeFormatted),
  };
}
