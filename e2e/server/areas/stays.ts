/*
 * Runs a stay from check-in to check-out and reports on the finished ones. A check-in fills the
 * single `running` slot, a check-out of the same type moves it to `finished`, and the history and
 * the totals read from there. Both variables belong to one call of `stays` and are shared by all
 * callers, so a second check-in is refused whoever sends it. The prices and discounts are
 * constants that don't depend on how long a stay lasts.
 */
import type { Answers, Call } from '../answers.ts';
import { Refusal, callerOf } from '../answers.ts';
import { parkWithId } from './parks.ts';

interface Stay {
  readonly type: 'subscription' | 'single-stay';
  readonly stayId: string;
  readonly parkId: string;
  readonly checkinTimestamp: number;
  readonly checkinQrCode: string;
  readonly plateId: string;
  readonly ticket?: string;
}

interface Checkin {
  readonly parkId: string;
  readonly checkinQrCode: string;
  readonly plateId: string;
  readonly checkinOfflineTimestamp?: number;
  readonly externalReferences?: { readonly ticket: string };
}

const PLAN_TIME_MS = 3 * 60 * 60 * 1000;

/** The driver's stays, of both plans: one at most is running. */
export const stays = (): Answers => {
  let running: Stay | undefined;
  // Newest check-out first, because `checkOut` puts stays in at the front; the totals rely on this
  // order.
  const finished: (Stay & { readonly checkoutTimestamp: number })[] = [];

  const checkIn = (call: Call, type: Stay['type']): void => {
    callerOf(call);
    if (running) throw new Refusal(400, 33, 'Já existe uma estadia aberta');
    // The two fields taken out are stored in another form: the ticket loses its wrapper, and the
    // offline time becomes the check-in time.
    const { externalReferences, checkinOfflineTimestamp, ...checkin } = call.body as Checkin;
    // A check-in made offline keeps the time it was made, not the time it reached the server.
    const checkinTimestamp = checkinOfflineTimestamp ?? Date.now();
    const ticket = externalReferences?.ticket;
    running = { ...checkin, type, stayId: `stay-${checkinTimestamp}`, checkinTimestamp, ticket };
  };

  const checkOut = (call: Call, type: Stay['type']): void => {
    callerOf(call);
    // With nothing running the type is undefined, so this one test refuses both a missing stay and
    // one of the other plan.
    if (running?.type !== type) throw new Refusal(404, 34, 'Nenhuma estadia ativa');
    // The stay must be copied to the history before the slot is emptied, which is what allows the
    // next check-in.
    finished.unshift({ ...running, checkoutTimestamp: Date.now() });
    running = undefined;
  };

  return {
    'GET /stays/active': (call) => {
      callerOf(call);
      if (!running) return {};
      // Plate and ticket are taken out because the answer gives them in nested form, as `plate`
      // and `externalReferences`.
      const { plateId, ticket, ...stay } = running;
      // A check-in at 10:00 gives a limit of 13:00, and `isOverdue` turns true after that.
      const checkoutLimitTimestamp = stay.checkinTimestamp + PLAN_TIME_MS;
      return {
        ...stay,
        park: parkWithId(stay.parkId),
        plate: { _id: plateId, plate: 'ABC-1D23', brandModel: 'Fiat Palio' },
        externalReferences: { ticket },
        appliedDiscounts: [{ type: 'PARK', percentage: 30, calculatedAmount: 600, description: 'Vantro' }],
        isTolerancePeriod: false,
        priceList: { checkinToleranceInMinutes: 10, checkoutToleranceInMinutes: 10 },
        value: 2000,
        valueTotal: 1400,
        discount: 30,
        discountValue: 600,
        checkoutLimitTimestamp,
        isOverdue: Date.now() > checkoutLimitTimestamp,
        overdueValue: 0,
        overdueValueTotal: 0,
        subscriptionSavingsValue: 1400,
      };
    },
    'POST /stays/checkin': (call) => checkIn(call, 'subscription'),
    'POST /stays/single/checkin': (call) => checkIn(call, 'single-stay'),
    'PATCH /stays/checkout': (call) => checkOut(call, 'subscription'),
    'PATCH /stays/single/checkout': (call) => checkOut(call, 'single-stay'),
    'GET /stays': ({ query }) => ({
      nextPage: false,
      stays: finished
        .filter(({ type }) => type === query['type'])
        .map(({ stayId, ...stay }) => ({
          ...stay,
          _id: stayId,
          park: { description: parkWithId(stay.parkId).name },
        })),
    }),
    'GET /stays/savings/summary/totals': ({ query }) => {
      // Without a type both plans count, whereas the history above finds nothing without one.
      const counted = finished.filter(({ type }) => !query['type'] || type === query['type']);
      const spent = counted.map(
        ({ checkinTimestamp, checkoutTimestamp }) => checkoutTimestamp - checkinTimestamp,
      );
      // With no finished stay the sums are 0 and the first use is now. Otherwise `at(-1)` is the
      // stay that was checked out first.
      return {
        totalValue: 600 * counted.length,
        totalHoursSpent: spent.reduce((sum, milliseconds) => sum + milliseconds, 0),
        totalStaysQty: counted.length,
        firstUseDate: new Date(counted.at(-1)?.checkinTimestamp ?? Date.now()).toISOString(),
      };
    },
    'GET /overdue/is-free': () => ({ isFreeOverdue: false }),
  };
};
