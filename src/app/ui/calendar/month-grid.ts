import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { isSameMonth } from 'date-fns/isSameMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';

/** The cells of a month in full weeks from Sunday on, each a day at 00:00 or empty where it isn't of the month. */
export function monthGrid(month: Date): (Date | undefined)[] {
  const weeks = { start: startOfWeek(startOfMonth(month)), end: endOfWeek(endOfMonth(month)) };
  return eachDayOfInterval(weeks).map((day) => (isSameMonth(day, month) ? day : undefined));
}
