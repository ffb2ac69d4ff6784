/*
 * Two running stays of the same vehicle, one paid per stay and one under the plan. The first is a
 * constant with a fixed check-in; the second is a function, so its times move with the clock at
 * each call.
 */
import { SingleActiveStay } from '../../stays/records/single-active-stay';
import { planMinutesAt } from '../../stays/records/plan-minutes';
import { ZibPassActiveStay } from '../../stays/records/zib-pass-active-stay';
import { fakeParks } from './fake-parks';

const HOUR_MS = 60 * 60 * 1000;

const vehicle = { id: 'vehicle._id', brandModel: 'Fiat Palio', plate: 'ABC-1234' };
const appliedDiscounts = [
  { type: 'PARK', percentage: 30, calculatedAmount: 600, description: 'Standard discount' },
];

/** The pay-per-stay stay of a canned start. */
export const cannedSingleStay: SingleActiveStay = {
  id: '1234',
  park: fakeParks.singleStay,
  vehicle,
  licensePlate: vehicle.plate,
  checkinTimestamp: 1647906931196,
  checkinQrCode: '',
  updatedAtTimestamp: Date.now(),
  ticketNo: '1234567890',
  ticketNumber: '123879123',
  currentValueToPay: 2550,
  value: { discountInPercent: 50, discountInReal: 2550, withDiscount: 2550, withoutDiscount: 5100 },
  appliedDiscounts,
  isTolerancePeriod: false,
  checkInToleranceInMinutes: 10,
  checkOutToleranceInMinutes: 10,
};

/** The stay under the plan of a canned start: an hour past the plan's time. */
export function cannedPlanStay(): ZibPassActiveStay {
  // Read once, so that check-in, limit and plan minutes refer to the same instant.
  const now = Date.now();
  // Four hours in, with a limit of three: at 16:00 the check-in is 12:00 and the limit 15:00.
  const checkinTimestamp = now - 4 * HOUR_MS;
  const checkoutLimitTimestamp = checkinTimestamp + 3 * HOUR_MS;
  // The plan minutes are spread first, so the fields written after them win where names coincide.
  return {
    ...planMinutesAt(now, { checkinTimestamp, checkoutLimitTimestamp }),
    parkId: 'parkIr123',
    park: fakeParks.planStay,
    vehicle,
    checkinTimestamp,
    checkoutLimitTimestamp,
    checkinQrCode: '',
    ticketNumber: '123879123',
    appliedDiscounts,
    isOverdue: true,
    overdueValue: 0,
    overdueValueTotal: 0,
    subscriptionSavingsValue: 10,
    isTolerance: false,
  };
}
