import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

const DAYS_BEFORE_RENEWAL = 3;

/**
 * Whether the savings banner has not been shown yet in the present monthly cycle. A cycle begins after the third
 * day before the plan's renewal, or after the first of the month for a user without a plan.
 */
export function isEconomyBannerDue({
  lastShownAt,
  planValidUntil,
}: {
  readonly lastShownAt?: Date;
  readonly planValidUntil?: Date;
}): boolean {
  const today = new Date();
  const cycleDay = planValidUntil ? subDays(planValidUntil, DAYS_BEFORE_RENEWAL).getDate() : 1;
  const month = today.getMonth() - (today.getDate() > cycleDay ? 0 : 1);
  const dueDate = new Date(today.getFullYear(), month, cycleDay);
  const wasShownInThisCycle = lastShownAt !== undefined && startOfDay(lastShownAt) >= dueDate;
  return !wasShownInThisCycle;
}
