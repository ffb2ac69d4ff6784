/*
 * Checks the month grid by itself, then the calendar through its rendered page. The calendar tests
 * freeze the date first, because the component reads the current month when it is created.
 * `create()` then builds it and records what it emits, and `tap()` presses buttons by their spoken
 * names. The other helpers read back which days are open and which arrows are faded.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { format } from 'date-fns/format';
import { CalendarComponent } from './calendar.component';
import { monthGrid } from './month-grid';

describe('monthGrid', () => {
  // Each row holds a month, its leading empty cells, its days and its trailing empty cells.
  // February 2026 starts on a Sunday and fills four weeks exactly; March 2025 starts on a
  // Saturday, so 6 + 31 + 5 makes six weeks of 42 cells.
  it.each([
    ['2026-02', 0, 28, 0],
    ['2025-03', 6, 31, 5],
    ['2024-06', 6, 30, 6],
  ])('fills the weeks of %s up with %i empty cells, then %i days and %i empty cells', (month, ...cells) => {
    // Noon in the middle of the month, in local time, keeps the date inside the month in whatever
    // time zone the test runs.
    const days = monthGrid(new Date(`${month}-15T12:00`)).map((day) => day?.getDate());
    const [first, last] = [days.indexOf(1), days.findLastIndex((day) => day !== undefined)];
    expect([first, days.filter(Boolean).length, days.length - 1 - last]).toEqual(cells);
  });
});

describe('CalendarComponent', () => {
  let fixture: ComponentFixture<CalendarComponent>;
  let page: HTMLElement;
  let choices: string[];

  // Just `Date` is faked, so real timers go on working. The afternoon hour matters: it shows
  // whether a limit with a time of day still admits its own day.
  beforeEach(() => vi.useFakeTimers({ now: new Date('2025-03-12T15:30'), toFake: ['Date'] }));
  afterEach(() => vi.useRealTimers());

  function create(inputs: Record<string, unknown>): void {
    fixture = TestBed.createComponent(CalendarComponent);
    page = fixture.nativeElement;
    choices = [];
    // The hour is part of the record so that a day which isn't at midnight would fail the
    // comparison.
    fixture.componentInstance.dateSelect.subscribe((days) =>
      choices.push(days.map((day) => format(day, 'dd/MM HH:mm')).join(' – ')),
    );
    for (const [name, value] of Object.entries(inputs)) fixture.componentRef.setInput(name, value);
    fixture.detectChanges();
  }

  // Matching the start of the label keeps '5 de março' from finding the 15th or the 25th.
  const button = (name: string): HTMLButtonElement => page.querySelector(`button[aria-label^="${name}"]`)!;
  function tap(...names: string[]): void {
    for (const name of names) {
      button(name).click();
      // Rendering after each tap lets the next one find buttons of a month that has just come into
      // view.
      fixture.detectChanges();
    }
  }
  const openDays = (): string[] =>
    [...page.querySelectorAll('.cell button:enabled')].map((day) => day.textContent!.trim());
  const fadedArrows = (): string[] =>
    [...page.querySelectorAll('.disabled-month-change')].map((arrow) => arrow.getAttribute('aria-label')!);

  it('offers today and the later days when now is the minimum', () => {
    create({ minDate: new Date() });
    expect(openDays()[0]).toBe('12');
    expect(fadedArrows()).toEqual(['Mês anterior']);
    // The faded arrow is tapped on purpose: the month has to stay the same.
    tap('Mês anterior');
    expect(page.querySelector('h2')!.textContent).toBe('março 2025');
  });

  it('offers the days up to the maximum, that day included', () => {
    create({ maxDate: '2025-03-20T08:00:00' });
    expect(openDays().at(-1)).toBe('20');
    expect(fadedArrows()).toEqual(['Próximo mês']);
  });

  it('offers only the specific days, whatever their order, and no month beyond them', () => {
    // The later day comes first and `minDate` lies years back, so the test fails if the order
    // counts or if `minDate` isn't overruled.
    create({ specificDates: ['2025-04-15', '2025-04-01'], minDate: '2020-01-01' });
    expect(openDays()).toEqual([]);
    expect(fadedArrows()).toEqual(['Mês anterior']);
    tap('Próximo mês');
    expect(openDays()).toEqual(['1', '15']);
    expect(fadedArrows()).toEqual(['Mês anterior', 'Próximo mês']);
  });

  it('chooses one day at a time and shows it again when its month returns', () => {
    create({});
    tap('10 de março', '5 de março', 'Próximo mês');
    expect(page.querySelector('.selected')).toBeNull();
    tap('Mês anterior');
    expect(page.querySelector('.selected')!.textContent!.trim()).toBe('5');
    expect(choices).toEqual(['10/03 00:00', '05/03 00:00']);
  });

  it('chooses a range in either direction, of one day too, and starts anew at the third tap', () => {
    create({ range: true });
    // The second tap lies before the first, so the range is turned round to 5–10 March, six days
    // with both ends.
    tap('10 de março', '5 de março');
    expect(page.querySelectorAll('.range')).toHaveLength(6);
    // The first tap here opens a new range, the second closes it on the same day, and the third
    // drops it for a new start without an end.
    tap('20 de março', '20 de março', '1 de março');
    expect(page.querySelectorAll('.range')).toHaveLength(0);
    expect(choices).toEqual([
      '10/03 00:00',
      '05/03 00:00 – 10/03 00:00',
      '20/03 00:00',
      '20/03 00:00 – 20/03 00:00',
      '01/03 00:00',
    ]);
  });
});
