import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { Maybe } from '../../core/either/maybe';
import { ZibPassActiveStay } from './zib-pass-active-stay';

/** The times of a stay under the plan, as its pages show them. */
export interface StayTimes {
  readonly stayTime: string;
  /** Until the plan's time is over. */
  readonly timeLeft: string;
  /** Since the plan's time is over; empty before. */
  readonly exceededTime: string;
  readonly timeLeftInMinutes: number;
  /** What is left and what is used: the whole of the stay's time bar. */
  readonly contractedTimeInMinutes: number;
}

const NO_TIMES: StayTimes = {
  stayTime: '',
  timeLeft: '',
  exceededTime: '',
  timeLeftInMinutes: 0,
  contractedTimeInMinutes: 0,
};

/** "02h05". A phone whose clock runs behind the backend's counts from zero. */
export function hourAndMinuteText(minutes: number): string {
  const count = Math.max(minutes, 0);
  return [Math.trunc(count / 60), count % 60].map((part) => String(part).padStart(2, '0')).join('h');
}

export function computeStayTimes(activeStay: Maybe<ZibPassActiveStay>, nowMs: number): StayTimes {
  const stay = activeStay.extract();
  if (!stay) return NO_TIMES;

  const limit = stay.checkoutLimitTimestamp;
  const stayed = Math.max(differenceInMinutes(nowMs, stay.checkinTimestamp), 0);
  const left = Math.max(differenceInMinutes(limit, nowMs), 0);
  return {
    stayTime: hourAndMinuteText(stayed),
    timeLeft: hourAndMinuteText(left),
    exceededTime: limit < nowMs ? hourAndMinuteText(differenceInMinutes(nowMs, limit)) : '',
    timeLeftInMinutes: left,
    contractedTimeInMinutes: left + stayed,
  };
}
