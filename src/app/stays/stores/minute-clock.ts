import { inject } from '@angular/core';
import { AppLifecycle } from '../../core/device/app-lifecycle';

const MINUTE_MS = 60_000;

interface MinuteClockEvents {
  /** The phone's time has moved on: count again, ask nobody. */
  readonly recount: () => void;
  /** Another minute of the running stay has passed. */
  readonly tick: () => void;
}

/**
 * The clock of a running stay, made in a store's field. It waits for the next full minute, where the times only move
 * on, and ticks at every full minute after that. Timers stand still while the phone sleeps: the clock counts again as
 * soon as the app is back.
 */
export class MinuteClock {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly events: MinuteClockEvents) {
    inject(AppLifecycle).onActive(() => this.wakeUp());
  }

  start(): void {
    this.stop();
    this.atNextFullMinute(this.events.recount);
  }

  stop(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  private atNextFullMinute(event: () => void): void {
    const wait = MINUTE_MS - new Date().getSeconds() * 1000;
    this.timer = setTimeout(() => {
      this.atNextFullMinute(this.events.tick);
      event();
    }, wait);
  }

  private wakeUp(): void {
    if (this.timer === undefined) return;
    this.events.recount();
    this.start();
  }
}
