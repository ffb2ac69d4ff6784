/*
 * Turns a park's weekly hours into Portuguese display lines and tells whether the park is open at
 * this minute. Both park functions take their days from `readable`, so one empty day discards the
 * whole week: no lines, and closed. Both skip days that aren't enabled and leave it to
 * `isOpenAllDay` to tell which days run round the clock.
 */
import { BusinessHoursEntry } from './park';

interface WithBusinessHours {
  readonly businessHours?: readonly BusinessHoursEntry[] | null;
}

const SUNDAY = 0;
const MONDAY = 1;
const FRIDAY = 5;
const SATURDAY = 6;
const LAST_MINUTE_OF_THE_DAY = 1439;

/** The backend's list, or none when a day in it is empty. */
const readable = ({ businessHours }: WithBusinessHours): readonly BusinessHoursEntry[] =>
  businessHours?.every(Boolean) ? businessHours : [];

/**
 * 480 to 480 and 0 to 1439 are whole days. Hours past midnight, such as 1320 to 120, give a
 * negative difference and don't count.
 */
function isOpenAllDay({ start, end }: BusinessHoursEntry): boolean {
  return end === start || end - start >= LAST_MINUTE_OF_THE_DAY;
}

export function formatMinutesAsTime(minutes: number): string {
  return [Math.trunc(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

function formatHours(entry: BusinessHoursEntry): string {
  if (isOpenAllDay(entry)) return '24h';
  return `${formatMinutesAsTime(entry.start)} às ${formatMinutesAsTime(entry.end)}`;
}

/** At most three lines; the hours of the first open weekday stand for all five. */
export function formatOpeningHours(park: WithBusinessHours): string[] {
  // `filter` makes a new array, so the sort leaves the caller's list in its own order.
  const openDays = readable(park)
    .filter(({ enabled }) => enabled)
    .sort((one, other) => one.dayOfWeek - other.dayOfWeek);
  const weekdays = openDays.filter(({ dayOfWeek }) => dayOfWeek >= MONDAY && dayOfWeek <= FRIDAY);
  // With only Wednesday open both are the same entry, and the line reads "4ª a 4ª".
  const [first, last] = [weekdays.at(0), weekdays.at(-1)];
  const saturday = openDays.find(({ dayOfWeek }) => dayOfWeek === SATURDAY);
  const sunday = openDays.find(({ dayOfWeek }) => dayOfWeek === SUNDAY);

  const lines: string[] = [];
  // In Portuguese Monday is the second day.
  if (first && last) lines.push(`${first.dayOfWeek + 1}ª a ${last.dayOfWeek + 1}ª - ${formatHours(first)}`);
  if (saturday) lines.push(`Sábado - ${formatHours(saturday)}`);
  if (sunday) lines.push(`Domingo - ${formatHours(sunday)}`);
  return lines;
}

/** By the phone's clock. Hours whose end lies before their start run past midnight. */
export function isParkOpenNow(park: WithBusinessHours): boolean {
  const now = new Date();
  const today = now.getDay();
  const minute = now.getHours() * 60 + now.getMinutes();
  const hoursOf = (day: number): BusinessHoursEntry | undefined =>
    readable(park).find(({ dayOfWeek, enabled }) => dayOfWeek === day && enabled);

  const todays = hoursOf(today);
  // Adding 6 instead of subtracting 1 keeps Sunday from turning negative: (0 + 6) % 7 is 6,
  // Saturday.
  const yesterdays = hoursOf((today + 6) % 7);
  const isOpenSinceToday =
    todays !== undefined &&
    (isOpenAllDay(todays) || (minute >= todays.start && (minute <= todays.end || todays.end < todays.start)));
  // With Friday's hours 1320 to 120, Saturday at 01:00 is minute 60 and still belongs to Friday.
  const isOpenSinceYesterday =
    yesterdays !== undefined && yesterdays.end < yesterdays.start && minute <= yesterdays.end;
  return isOpenSinceToday || isOpenSinceYesterday;
}
