/*
 * Tests the written form of a park's hours and whether it is open at a given moment. Both work on
 * entries of a weekday and two minute counts.
 */
import { formatOpeningHours, isParkOpenNow } from './opening-hours';
import { BusinessHoursEntry } from './park';

const SUNDAY = 0;
const MONDAY = 1;
const TUESDAY = 2;
const FRIDAY = 5;
const SATURDAY = 6;

/**
 * Start and end are minutes since midnight: 480 is 08:00 and 1080 is 18:00. An end below the start
 * runs into the next day, so 1200 to 120 means 20:00 to 02:00.
 */
const open = (dayOfWeek: number, start: number, end: number): BusinessHoursEntry => ({
  dayOfWeek,
  start,
  end,
  enabled: true,
});
/**
 * Keeps whole-day hours, so that only the enabled flag can rule the day out.
 */
const closed = (dayOfWeek: number): BusinessHoursEntry => ({ ...open(dayOfWeek, 0, 1439), enabled: false });

describe('A park’s opening hours', () => {
  it.each([
    [
      'the first weekday’s hours for all, in any order',
      [closed(SUNDAY), open(SATURDAY, 480, 720), open(FRIDAY, 540, 780), open(MONDAY, 480, 1080)],
      ['2ª a 6ª - 08:00 às 18:00', 'Sábado - 08:00 às 12:00'],
    ],
    ['one weekday alone', [closed(MONDAY), open(TUESDAY, 0, 1438)], ['3ª a 3ª - 00:00 às 23:58']],
    ['whole days', [open(SATURDAY, 480, 480), open(SUNDAY, 0, 1439)], ['Sábado - 24h', 'Domingo - 24h']],
    ['nothing without hours', undefined, []],
  ])('are written with %s', (_, businessHours, lines) => {
    expect(formatOpeningHours({ businessHours })).toEqual(lines);
  });
});

describe('A park is open', () => {
  // Without this the frozen clock would leak into later tests.
  afterEach(() => vi.useRealTimers());

  // 4 January 2027 is a Monday.
  it.each([
    ['at its last minute', open(MONDAY, 480, 1080), '18:00', true],
    ['not a minute later', open(MONDAY, 480, 1080), '18:01', false],
    ['not on a disabled day', closed(MONDAY), '12:00', false],
    ['all day when start and end are the same', open(MONDAY, 480, 480), '03:00', true],
    ['before midnight, with hours past it', open(MONDAY, 1200, 120), '23:30', true],
    ['not yet on the morning of such a day', open(MONDAY, 1200, 120), '01:00', false],
    ['after midnight, by yesterday’s hours', open(SUNDAY, 1200, 120), '01:00', true],
    ['not once yesterday’s hours are over', open(SUNDAY, 1200, 120), '02:01', false],
  ])('%s', (_, hours, time, isOpen) => {
    // The text has no time zone, so it is read as local time and the day stays Monday wherever the
    // tests run.
    vi.useFakeTimers({ now: new Date(`2027-01-04T${time}:00`) });
    expect(isParkOpenNow({ businessHours: [hours] })).toBe(isOpen);
  });
});
