import { eachDayOfInterval, endOfMonth, endOfWeek, isSameMonth, startOfMonth, startOfWeek } from 'date-fns';

/** The cells of a month in full weeks from Sunday on, each a day at 00:00 or empty where it isn't of the month. */
export function monthGrid(month: Date): (Date | undefined)[] {
  const weeks = { start: startOfWeek(startOfMonth(month)), end: endOfWeek(endOfMonth(month)) };
  return eachDayOfInterval(weeks).map((day) => (isSameMonth(day, month) ? day : undefined));
}
