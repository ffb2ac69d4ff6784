import { ChargeApiRecord } from '../../checkout/wire/to-extract-entries';
import { SingleActiveStay } from '../../stays/records/single-active-stay';

/** What a payment says of itself; the rest is the same for all of this run. */
export type NewCharge = Omit<ChargeApiRecord, '_id' | 'status' | 'payDate'>;

const MINUTE_MS = 60_000;

/** What the end of a pay-per-stay stay costs. */
export function chargeOfStay({
  park,
  checkinTimestamp,
  currentValueToPay,
  ticketNumber,
}: SingleActiveStay): NewCharge {
  const minutes = Math.floor((Date.now() - checkinTimestamp) / MINUTE_MS);
  const interval = [Math.floor(minutes / 60), minutes % 60, 0];
  return {
    type: 'single-stay',
    value: currentValueToPay,
    park: { name: park.name, street: park.street },
    ticket: {
      number: ticketNumber,
      hoursInterval: interval.map((part) => String(part).padStart(2, '0')).join(':'),
    },
  };
}
