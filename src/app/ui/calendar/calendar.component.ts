/*
 * Shows one month at a time and lets the user pick a day or a range within optional limits. The
 * inputs are boiled down to a first and a last day, which decide how far the arrows go and which
 * days are open. Paging changes just the current month, so a choice outlives it. A tap on a day
 * updates the two selection signals and emits the result.
 */
import { Component, computed, input, output, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addMonths } from 'date-fns/addMonths';
import { endOfDay } from 'date-fns/endOfDay';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { max } from 'date-fns/max';
import { min } from 'date-fns/min';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { ptBR } from 'date-fns/locale/pt-BR';
import { chevronBackOutline, chevronForwardOutline } from 'ionicons/icons';
import { monthGrid } from './month-grid';

type DateInput = string | Date;

/** A month in the page itself, to choose a day or a range of days from. It always opens on the current month. */
@Component({
  selector: 'app-calendar-native',
  imports: [IonIcon],
  templateUrl: './calendar.component.html',
  styleUrl: './calendar.component.scss',
})
export class CalendarComponent {
  readonly minDate = input<DateInput>();
  readonly maxDate = input<DateInput>();
  /** The only days on offer, as "2025-04-01"; their first and last take the place of `minDate` and `maxDate`. */
  readonly specificDates = input<string[]>();
  readonly range = input(false);
  /** The start day alone, or the start day and the end day. */
  readonly dateSelect = output<Date[]>();

  protected readonly weekdays = ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sáb'];
  protected readonly backIcon = chevronBackOutline;
  protected readonly forwardIcon = chevronForwardOutline;

  /**
   * Kept at the first of the month: steps with `addMonths` then can't be cut short by a shorter
   * month, and the arrows can compare it directly with `startOfMonth`.
   */
  protected readonly currentMonth = signal(startOfMonth(new Date()));
  protected readonly selectedStartDate = signal<Date | undefined>(undefined);
  /**
   * Set just together with a start day. Undefined beside a start day means a single choice or a
   * range still waiting for its second tap.
   */
  protected readonly selectedEndDate = signal<Date | undefined>(undefined);

  protected readonly title = computed(() => format(this.currentMonth(), 'MMMM yyyy', { locale: ptBR }));
  protected readonly calendarDays = computed(() => monthGrid(this.currentMonth()));

  /**
   * `parseISO` reads a bare date as local midnight; `new Date('2025-04-01')` would read it as UTC
   * and land on 31 March west of Greenwich.
   */
  private readonly offeredDays = computed(() => (this.specificDates() ?? []).map((day) => parseISO(day)));
  private readonly firstDay = computed(() => this.limit(min, this.minDate()));
  private readonly lastDay = computed(() => this.limit(max, this.maxDate()));

  /**
   * Looks at the month that a step would lead to. With 12 March as the first day and March on
   * view, 1 February is before 1 March, so the way back is closed. Without a first day it stays
   * open.
   */
  protected readonly isPreviousMonthDisabled = computed(() => {
    const first = this.firstDay();
    return first !== undefined && addMonths(this.currentMonth(), -1) < startOfMonth(first);
  });
  protected readonly isNextMonthDisabled = computed(() => {
    const last = this.lastDay();
    return last !== undefined && addMonths(this.currentMonth(), 1) > startOfMonth(last);
  });

  protected previousMonth(): void {
    if (!this.isPreviousMonthDisabled()) this.currentMonth.update((month) => addMonths(month, -1));
  }

  protected nextMonth(): void {
    if (!this.isNextMonthDisabled()) this.currentMonth.update((month) => addMonths(month, 1));
  }

  /**
   * In range mode a tap closes the range if it has a start but no end; any other tap starts
   * afresh. A start on the 10th followed by the 5th gives [5, 10], whatever the order of the taps.
   * For a single day `chosen[1]` is undefined, which clears the former end.
   */
  protected selectDay(day: Date): void {
    const start = this.selectedStartDate();
    const isRangeOpen = this.range() && start !== undefined && !this.selectedEndDate();
    const chosen = isRangeOpen ? [min([start, day]), max([start, day])] : [day];
    this.selectedStartDate.set(chosen[0]);
    this.selectedEndDate.set(chosen[1]);
    this.dateSelect.emit(chosen);
  }

  protected isDisabled(day: Date): boolean {
    const offered = this.offeredDays();
    // Specific days settle the matter alone, compared by day. An empty list counts as none and
    // leaves it to the limits.
    if (offered.length > 0) return !offered.some((one) => isSameDay(one, day));
    const [first, last] = [this.firstDay(), this.lastDay()];
    // The limits are widened to whole days: with a minimum of 12 March 15:30, the cell for the
    // 12th at 00:00 would otherwise be closed.
    return (first !== undefined && day < startOfDay(first)) || (last !== undefined && day > endOfDay(last));
  }

  protected isSelected(day: Date): boolean {
    return this.isStart(day) || this.isEnd(day);
  }

  protected isStart(day: Date): boolean {
    // Compares times, not objects, because the grid makes new dates whenever its month is computed
    // again. With nothing chosen the right side is undefined and matches no day.
    return day.getTime() === this.selectedStartDate()?.getTime();
  }

  protected isEnd(day: Date): boolean {
    return day.getTime() === this.selectedEndDate()?.getTime();
  }

  protected isInRange(day: Date): boolean {
    const [start, end] = [this.selectedStartDate(), this.selectedEndDate()];
    // Both ends belong to the range, so a range of one day marks that day.
    return start !== undefined && end !== undefined && start <= day && day <= end;
  }

  protected spoken(day: Date): string {
    return format(day, "d 'de' MMMM 'de' yyyy", { locale: ptBR });
  }

  /**
   * `pick` is `min` for the first day and `max` for the last, and is used just when there are
   * specific days. Undefined means no limit on that side.
   */
  private limit(pick: typeof min, given: DateInput | undefined): Date | undefined {
    const offered = this.offeredDays();
    if (offered.length > 0) return pick(offered);
    return typeof given === 'string' ? parseISO(given) : given;
  }
}
