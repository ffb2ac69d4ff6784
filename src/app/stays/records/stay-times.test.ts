/*
 * Checks the stay times just before, at and just after the plan's limit, against a fixed moment so
 * that the results don't depend on the real clock.
 */
import { Just, Nothing } from '../../core/either/maybe';
import { computeStayTimes, hourAndMinuteText } from './stay-times';
import { ZibPassActiveStay } from './zib-pass-active-stay';

const MINUTE = 60_000;
const NOW = Date.parse('2027-03-05T12:00:00Z');

/**
 * Object.values gives the five times in the order in which computeStayTimes writes them, so
 * reordering its fields breaks these tests.
 */
const timesAt = (minutesSinceCheckin: number, minutesToLimit: number): unknown[] => {
  // The cast will do because the two timestamps are all that the function reads.
  const stay = {
    checkinTimestamp: NOW - minutesSinceCheckin * MINUTE,
    checkoutLimitTimestamp: NOW + minutesToLimit * MINUTE,
  } as ZibPassActiveStay;
  return Object.values(computeStayTimes(Just(stay), NOW));
};

describe('computeStayTimes', () => {
  // Each part is cut to whole minutes by itself: 179.5 stayed and 0.5 left give 179 and 0, so the
  // bar's whole is 179, not 180. Past the limit by half a minute, the exceeded time is "00h00" and
  // no longer empty.
  it.each([
    ['within the plan', 50, 130, ['00h50', '02h10', '', 130, 180]],
    ['in the last seconds of the plan', 179.5, 0.5, ['02h59', '00h00', '', 0, 179]],
    ['at the limit itself', 180, 0, ['03h00', '00h00', '', 0, 180]],
    ['in the first minute past the limit', 180.5, -0.5, ['03h00', '00h00', '00h00', 0, 180]],
    ['ten minutes past the limit', 190, -10, ['03h10', '00h00', '00h10', 0, 190]],
    ['checked in by a clock that runs ahead', -2, 178, ['00h00', '02h58', '', 178, 178]],
  ])('counts a stay %s', (_case, sinceCheckin, toLimit, times) => {
    expect(timesAt(sinceCheckin, toLimit)).toEqual(times);
  });

  it('has nothing to tell without a stay', () => {
    expect(Object.values(computeStayTimes(Nothing, NOW))).toEqual(['', '', '', 0, 0]);
  });

  it('goes on past a hundred hours', () => {
    expect(hourAndMinuteText(6005)).toBe('100h05');
  });
});
