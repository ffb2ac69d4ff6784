/*
 * Describes the running stay as it arrives over the wire and turns it into the records that the
 * app works with. The literal `type` tells the two kinds of record apart, and each kind has its
 * own converter. Both converters start from `fieldsOfBothPlans` and add what is particular to
 * their plan. They also read the device's clock, so the same record converted later can give a
 * different result.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { VehicleApiRecord } from '../../accounts/wire/vehicle-api-record';
import { ParkApiRecord, parkFromApi } from '../../parks/wire/park-api-record';
import { AppliedDiscount } from '../records/applied-discount';
import { planMinutesAt } from '../records/plan-minutes';
import { SingleActiveStay } from '../records/single-active-stay';
import { StayType } from '../records/stay-type';
import { ZibPassActiveStay } from '../records/zib-pass-active-stay';

/** The running stay as the backend sends it. Times are milliseconds since the epoch, money is cents. */
interface StayApiRecord {
  readonly stayId: string;
  /** Absent when nothing runs. */
  readonly parkId?: string;
  readonly park: ParkApiRecord;
  readonly plate: VehicleApiRecord;
  readonly checkinTimestamp: number;
  readonly checkinQrCode: string;
  readonly externalReferences?: { readonly ticket?: string } | null;
  readonly appliedDiscounts: readonly AppliedDiscount[];
  readonly isTolerancePeriod: boolean;
  readonly priceList?: {
    readonly checkinToleranceInMinutes?: number;
    readonly checkoutToleranceInMinutes?: number;
  } | null;
  readonly prolongedStay?: boolean;
}

export interface PlanStayApiRecord extends StayApiRecord {
  /**
   * A literal type, so checking `type` on an `ActiveStayApiRecord` narrows it to one kind and
   * opens the fields of that kind.
   */
  readonly type: StayType.subscription;
  readonly checkoutLimitTimestamp: number;
  readonly isOverdue: boolean;
  readonly overdueValue: number;
  readonly overdueValueTotal: number;
  readonly subscriptionSavingsValue: number;
}

export interface SingleStayApiRecord extends StayApiRecord {
  readonly type: StayType.singleStays;
  readonly value: number;
  readonly valueTotal: number;
  readonly discount: number;
  readonly discountValue: number;
}

export type ActiveStayApiRecord = PlanStayApiRecord | SingleStayApiRecord;

/**
 * Picking from the intersection makes the compiler demand values that suit both target records, so
 * a change to one of these fields in either record shows up here.
 */
type FieldsOfBothPlans = Pick<
  SingleActiveStay & ZibPassActiveStay,
  | 'appliedDiscounts'
  | 'autoTicketNumber'
  | 'checkinQrCode'
  | 'checkinTimestamp'
  | 'park'
  | 'prolongedStay'
  | 'ticketNumber'
  | 'vehicle'
>;

function fieldsOfBothPlans(record: StayApiRecord): FieldsOfBothPlans {
  const { appliedDiscounts, checkinQrCode, checkinTimestamp, plate, prolongedStay, stayId } = record;
  // An empty ticket falls back to the stay's id just like a missing one, because `||` is used and
  // not `??`. `ticketNumber` takes the id in either case.
  return {
    appliedDiscounts,
    autoTicketNumber: record.externalReferences?.ticket || stayId,
    checkinQrCode,
    checkinTimestamp,
    park: parkFromApi(record.park),
    prolongedStay,
    ticketNumber: stayId,
    vehicle: { id: plate._id, brandModel: plate.brandModel, plate: plate.plate },
  };
}

export function zibPassStayFromApi(record: PlanStayApiRecord): ZibPassActiveStay {
  const { checkoutLimitTimestamp, isOverdue, overdueValue, overdueValueTotal, parkId, stayId } = record;
  // Later entries win over the spreads above them if a name occurs twice, so the explicit fields
  // must stay below. The plan minutes hold for the moment of conversion. Without a price list the
  // tolerance stays undefined here, whereas a single stay gets 0.
  return {
    ...fieldsOfBothPlans(record),
    ...planMinutesAt(Date.now(), record),
    stayId,
    parkId,
    checkoutLimitTimestamp,
    isOverdue,
    overdueValue,
    overdueValueTotal,
    subscriptionSavingsValue: record.subscriptionSavingsValue,
    isTolerance: record.isTolerancePeriod,
    toleranceInMinutes: record.priceList?.checkinToleranceInMinutes,
  };
}

export function singleStayFromApi(record: SingleStayApiRecord): SingleActiveStay {
  const { discount, discountValue, isTolerancePeriod, plate, priceList, stayId, value, valueTotal } = record;
  // Read once, so that `updatedAtTimestamp` and `isToday` speak of the same moment even around
  // midnight.
  const now = Date.now();
  // The amounts are taken over in cents and not recalculated: a `value` of 1000 with a
  // `valueTotal` of 800 gives 1000 without discount and 800 both with discount and as the sum to
  // pay.
  return {
    ...fieldsOfBothPlans(record),
    id: stayId,
    ticketNo: stayId,
    licensePlate: plate.plate,
    updatedAtTimestamp: now,
    currentValueToPay: valueTotal,
    value: {
      withDiscount: valueTotal,
      withoutDiscount: value,
      discountInReal: discountValue,
      discountInPercent: discount,
    },
    isTolerancePeriod,
    checkInToleranceInMinutes: priceList?.checkinToleranceInMinutes ?? 0,
    checkOutToleranceInMinutes: priceList?.checkoutToleranceInMinutes ?? 0,
    isToday: isSameDay(record.checkinTimestamp, now),
  };
}
