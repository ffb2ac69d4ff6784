/*
 * Checks on which days the savings banner is due, with the clock set to the date of each row. The
 * rows sit around the edges of the monthly cycle, with and without a plan.
 */
import { isEconomyBannerDue } from './economy-banner';

/**
 * Without a zone the text is read as local time, which matches the local dates used by the tested
 * function.
 */
const on = (text: string): Date => new Date(`${text}T15:00:00`);

describe('The savings banner', () => {
  afterEach(() => vi.useRealTimers());

  // A plan valid until 20 May puts the cycle day on the 17th. On 17 May the cycle of 17 April
  // still runs; on 18 May the new one counts from 17 May, so a showing on the 16th is too old.
  it.each([
    ['was never shown', '2027-05-17', undefined, '2027-05-20', true],
    ['was shown in the cycle that still runs on its day', '2027-05-17', '2027-04-17', '2027-05-20', false],
    ['was shown before the cycle that began yesterday', '2027-05-18', '2027-05-16', '2027-05-20', true],
    ['was shown on the first day of the cycle', '2027-06-17', '2027-05-18', '2027-06-20', false],
    ['was shown a month ago', '2027-06-18', '2027-05-18', '2027-06-20', true],
    ['was shown last month, without a plan, on the first', '2027-01-01', '2026-12-01', undefined, false],
    ['was shown last month, without a plan, on the second', '2027-01-02', '2026-12-31', undefined, true],
    [
      'was shown yesterday, with a renewal early in the month',
      '2027-03-01',
      '2027-02-28',
      '2027-03-02',
      false,
    ],
  ])('that %s', (_, today, lastShown, validUntil, isDue) => {
    // Must come before the call below, which reads the current date itself.
    vi.useFakeTimers({ now: on(today) });
    const lastShownAt = lastShown ? on(lastShown) : undefined;
    const planValidUntil = validUntil ? on(validUntil) : undefined;
    expect(isEconomyBannerDue({ lastShownAt, planValidUntil })).toBe(isDue);
  });
});
