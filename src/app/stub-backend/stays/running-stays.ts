/*
 * Opens a stay at check-in and works out what it looks like at a later moment. openStay fixes what
 * does not change, such as the park, the vehicle and the start; singleStayNow and planStayNow read
 * the clock at each call and derive price or time limit from that start. The same OpenedStay
 * therefore gives other values as time passes.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { Vehicle } from '../../accounts/records/vehicle';
import { Park } from '../../parks/records/park';
import { CheckinRequest } from '../../stays/records/checkin-request';
import { planMinutesAt } from '../../stays/records/plan-minutes';
import { SingleActiveStay } from '../../stays/records/single-active-stay';
import { ZibPassActiveStay } from '../../stays/records/zib-pass-active-stay';
import { findFakePark } from '../canned/fake-parks';

const HOUR_MS = 60 * 60 * 1000;
const PLAN_TIME_MS = 3 * HOUR_MS;

/** The one price that the parks' first table tells, for twelve hours or a part of them; in cents. */
const PRICE = 2000;
/**
 * PRICE less the 30 per cent of parkDiscount. It is not calculated from them, so the three have to
 * be changed together.
 */
const PRICE_WITH_DISCOUNT = 1400;
const HOURS_PER_PRICE = 12;
const parkDiscount = { type: 'PARK', percentage: 30, description: 'Standard discount' };

export interface OpenedStay {
  readonly id: string;
  readonly checkinTimestamp: number;
  readonly checkinQrCode: string;
  readonly autoTicketNumber: string;
  readonly park: Park;
  readonly vehicle: Vehicle;
}

/** What a check-in opens, in the park of the board and with the chosen vehicle. */
export function openStay(request: CheckinRequest, vehicles: readonly Vehicle[]): OpenedStay {
  // A missing offline timestamp and a zero both fall back to the current time.
  const checkinTimestamp = request.checkinOfflineTimestamp || Date.now();
  // The start also serves as id, so two stays opened in the same millisecond would share it.
  const id = String(checkinTimestamp);
  // An empty ticket code is replaced by the id, and an unknown vehicle still opens a stay, with
  // blank brand and plate.
  return {
    id,
    checkinTimestamp,
    checkinQrCode: request.qrCodeId,
    autoTicketNumber: request.ticketCode || id,
    park: findFakePark(request.parkId),
    vehicle: vehicles.find((vehicle) => vehicle.id === request.vehicleId) ?? {
      id: request.vehicleId,
      brandModel: '',
      plate: '',
    },
  };
}

export function singleStayNow({ id, ...stay }: OpenedStay): SingleActiveStay {
  const now = Date.now();
  const hours = differenceInMinutes(now, stay.checkinTimestamp) / 60;
  // Each period begun is charged in full: up to 11 h 59 min is one price (1400 with discount),
  // exactly 12 h is already two (2800), and 25 h is three (4200).
  const prices = Math.floor(hours / HOURS_PER_PRICE) + 1;
  const [withoutDiscount, withDiscount] = [PRICE * prices, PRICE_WITH_DISCOUNT * prices];
  const discountInReal = withoutDiscount - withDiscount;
  return {
    ...stay,
    id,
    ticketNo: id,
    ticketNumber: id,
    licensePlate: stay.vehicle.plate,
    updatedAtTimestamp: now,
    currentValueToPay: withDiscount,
    value: { withDiscount, withoutDiscount, discountInReal, discountInPercent: parkDiscount.percentage },
    appliedDiscounts: [{ ...parkDiscount, calculatedAmount: discountInReal }],
    isTolerancePeriod: false,
    checkInToleranceInMinutes: 10,
    checkOutToleranceInMinutes: 10,
  };
}

export function planStayNow({ id, ...stay }: OpenedStay): ZibPassActiveStay {
  const now = Date.now();
  const checkoutLimitTimestamp = stay.checkinTimestamp + PLAN_TIME_MS;
  // At exactly three hours the stay is still within its time; a millisecond later it is overdue
  // and owes a flat amount that does not grow.
  const isOverdue = now > checkoutLimitTimestamp;
  return {
    ...stay,
    ...planMinutesAt(now, { ...stay, checkoutLimitTimestamp }),
    stayId: id,
    ticketNumber: id,
    parkId: stay.park.id,
    checkoutLimitTimestamp,
    isOverdue,
    overdueValue: isOverdue ? PRICE : 0,
    overdueValueTotal: isOverdue ? PRICE_WITH_DISCOUNT : 0,
    isTolerance: false,
    toleranceInMinutes: 10,
    subscriptionSavingsValue: PRICE_WITH_DISCOUNT,
    appliedDiscounts: [],
  };
}
