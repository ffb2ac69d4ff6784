/*
 * Measures how long each address takes to answer and sends at most two events for a timing: one
 * when the limit passes with the answer still out, one when a late answer arrives. An answer after
 * 5000 ms causes both, one after 2000 ms neither.
 */
import { Injectable, inject } from '@angular/core';
import { Mixpanel } from '../analytics/mixpanel';

const SLOW_MS = 3000;

/** Reports slow answers. One timing per address runs at a time; requests made meanwhile share it. */
@Injectable({ providedIn: 'root' })
export class ResponseTiming {
  private readonly mixpanel = inject(Mixpanel);
  private readonly startTimes = new Map<string, number>();
  private readonly timeouts = new Map<string, ReturnType<typeof setTimeout>>();

  start(url: string): void {
    if (this.startTimes.has(url)) return;
    this.startTimes.set(url, Date.now());
    const onSlow = (): void => {
      // Only the spent timer is forgotten; the start time stays, because `finish` still needs it
      // to report the whole duration.
      this.timeouts.delete(url);
      this.report('[network]_slow_ongoing_response_detected', url);
    };
    this.timeouts.set(url, setTimeout(onSlow, SLOW_MS));
  }

  finish(url: string): void {
    const startedAt = this.startTimes.get(url);
    if (startedAt !== undefined && Date.now() - startedAt >= SLOW_MS) {
      this.report('[network]_slow_response_finished', url);
    }
    // Comes after the report, which reads the start time that this removes.
    this.cancel(url);
  }

  /** Ends a timing whose request got no answer. */
  cancel(url: string): void {
    clearTimeout(this.timeouts.get(url));
    this.timeouts.delete(url);
    this.startTimes.delete(url);
  }

  private report(event: string, url: string): void {
    const elapsedTime = Date.now() - (this.startTimes.get(url) ?? Date.now());
    void this.mixpanel.track(event, { elapsedTime, route: url });
  }
}
