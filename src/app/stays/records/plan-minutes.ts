/*
 * Works out a running stay's minutes and its share of time left from the check-in, the limit and
 * one given moment, so that the figures agree with each other.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { isSameDay } from 'date-fns/isSameDay';
import { ZibPassActiveStay } from './zib-pass-active-stay';

type PlanMinutes = Pick<
  ZibPassActiveStay,
  'isToday' | 'overdueInMinutes' | 'stayTimeInMinutes' | 'timeLeftInMinutes' | 'timeLeftInPercentage'
>;

/** How a stay under the plan stands at one moment. */
export function planMinutesAt(
  nowMs: number,
  stay: Pick<ZibPassActiveStay, 'checkinTimestamp' | 'checkoutLimitTimestamp'>,
): PlanMinutes {
  const stayTimeInMinutes = differenceInMinutes(nowMs, stay.checkinTimestamp);
  const timeLeftInMinutes = differenceInMinutes(stay.checkoutLimitTimestamp, nowMs);
  // Minutes below zero don't count here: 50 stayed and 130 left make 180, so about 72 percent is
  // left. Ten minutes past the limit, 190 stayed and -10 left make 190, and the share turns
  // negative, about -5.
  const whole = Math.max(timeLeftInMinutes, 0) + Math.max(stayTimeInMinutes, 0);
  return {
    isToday: isSameDay(stay.checkinTimestamp, nowMs),
    overdueInMinutes: differenceInMinutes(nowMs, stay.checkoutLimitTimestamp),
    stayTimeInMinutes,
    timeLeftInMinutes,
    timeLeftInPercentage: whole === 0 ? 0 : (100 * timeLeftInMinutes) / whole,
  };
}
