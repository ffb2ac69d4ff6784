/*
 * Shows the calendar three ways: from today on with a single choice, for a range, and with just a
 * few days open. The first writes its choice to a signal and lists it below.
 */
import { DatePipe } from '@angular/common';
import { Component, signal } from '@angular/core';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { KitStateComponent } from '../kit/kit-state.component';
import { CalendarComponent } from './calendar.component';

export const title = 'Calendário';

@Component({
  selector: 'app-calendar-demo',
  imports: [CalendarComponent, DatePipe, KitStateComponent],
  template: `
    <app-kit-state label="a partir de hoje">
      <app-calendar-native [minDate]="today" (dateSelect)="chosen.set($event)" />
      @for (day of chosen(); track day) {
        <p>{{ day | date: 'shortDate' }}</p>
      }
    </app-kit-state>
    <app-kit-state label="período">
      <app-calendar-native [range]="true" />
    </app-kit-state>
    <app-kit-state label="alguns dias">
      <app-calendar-native [specificDates]="offered" />
    </app-kit-state>
  `,
})
export default class CalendarDemo {
  readonly today = new Date();
  /**
   * Counted from `today`, which therefore has to be declared first. The day 40 days ahead is past
   * the end of the current month, so the forward arrow has somewhere to go.
   */
  readonly offered = [1, 3, 8, 40].map((days) => format(addDays(this.today, days), 'yyyy-MM-dd'));
  readonly chosen = signal<Date[]>([]);
}
