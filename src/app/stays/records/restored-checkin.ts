import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { isSameDay } from 'date-fns/isSameDay';
import { Vehicle } from '../../accounts/records/vehicle';
import { Park } from '../../parks/records/park';
import { OfflineCheckinData } from './offline-stay';
import { SingleActiveStay } from './single-active-stay';
import { ZibPassActiveStay } from './zib-pass-active-stay';

/** A check-in kept on the device, with what the device knows of its park and vehicle. */
export interface RestoredCheckin {
  readonly checkin: OfflineCheckinData;
  readonly park: Park;
  readonly vehicle: Vehicle;
}

const PLAN_TIME_MS = 3 * 60 * 60 * 1000;

type CommonFields = Pick<
  SingleActiveStay & ZibPassActiveStay,
  | 'appliedDiscounts'
  | 'autoTicketNumber'
  | 'checkinQrCode'
  | 'checkinTimestamp'
  | 'isToday'
  | 'park'
  | 'ticketNumber'
  | 'vehicle'
>;

/** What the stays of both plans take from the device alike. */
function commonFields({ checkin, park, vehicle }: RestoredCheckin): CommonFields {
  const { checkinQrCode, checkinTimestamp } = checkin;
  return {
    park,
    vehicle,
    checkinTimestamp,
    checkinQrCode,
    ticketNumber: '',
    autoTicketNumber: checkin.cachedQrCodeForDisplay ?? checkin.ticketCode ?? '',
    appliedDiscounts: [],
    isToday: isSameDay(checkinTimestamp, Date.now()),
  };
}

/** The stay as far as it can be told without the backend. */
export function zibPassStayOf(restored: RestoredCheckin): ZibPassActiveStay {
  const { checkinTimestamp } = restored.checkin;
  return {
    ...commonFields(restored),
    checkoutLimitTimestamp: checkinTimestamp + PLAN_TIME_MS,
    stayTimeInMinutes: differenceInMinutes(Date.now(), checkinTimestamp),
    isOverdue: false,
    isTolerance: false,
    subscriptionSavingsValue: 0,
    toleranceInMinutes: 0,
    overdueInMinutes: 0,
    overdueValue: 0,
    overdueValueTotal: 0,
    timeLeftInPercentage: 0,
    timeLeftInMinutes: 0,
  };
}

/** The stay as far as it can be told without the backend: nobody knows its price yet. */
export function singleStayOf(restored: RestoredCheckin): SingleActiveStay {
  const { checkinTimestamp } = restored.checkin;
  return {
    ...commonFields(restored),
    id: `offline-${checkinTimestamp}`,
    updatedAtTimestamp: checkinTimestamp,
    licensePlate: restored.vehicle.plate,
    ticketNo: '',
    currentValueToPay: 0,
    value: { withDiscount: 0, withoutDiscount: 0, discountInReal: 0, discountInPercent: 0 },
    isTolerancePeriod: false,
    checkInToleranceInMinutes: 0,
    checkOutToleranceInMinutes: 0,
  };
}
