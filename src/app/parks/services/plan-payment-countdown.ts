/*
 * Counts down from 35 seconds, one per tick, while the phone is connected and the monthly payment
 * is pending, then reloads the subscription and starts over if it still is. An effect starts and
 * stops the count as that condition changes. `timer` holds the one running interval, and
 * destruction ends it for good.
 */
import { DestroyRef, Injectable, computed, effect, inject, signal, untracked } from '@angular/core';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';

const PENDING_CHECK_TIME_S = 35;

/** While a payment of the plan is being confirmed, looks at the subscription again each time the seconds are over. */
@Injectable()
export class PlanPaymentCountdown {
  private readonly connectivity = inject(ConnectivityState);
  private readonly zibPass = inject(ZibPassStateService);

  private readonly currentTime = signal(PENDING_CHECK_TIME_S);
  private timer?: ReturnType<typeof setInterval>;
  /**
   * A reload may still be under way at destruction; without this flag it would start a new
   * interval afterwards.
   */
  private isOver = false;

  /** Seconds to the next look. */
  readonly zibPassPendingCurrentTime = this.currentTime.asReadonly();
  readonly isPaymentPending = computed(
    () => this.connectivity.isConnected() && this.zibPass.monthlyPaymentStatus() === 'pending',
  );

  constructor() {
    effect(() => {
      // Untracked, so that the effect depends on `isPaymentPending` alone.
      if (this.isPaymentPending()) untracked(() => this.startPendingPaymentCountdownIfNeeded());
      else this.stop();
    });
    inject(DestroyRef).onDestroy(() => {
      this.isOver = true;
      this.stop();
    });
  }

  async recheckSubscriptionStatus(): Promise<void> {
    // Stopping first keeps ticks out of the reload and clears `timer`, without which the start
    // below would return at once.
    this.stop();
    await this.zibPass.loadSubscriptionStatus();
    // The effect doesn't run again when the value was true and stays true, so the next round is
    // started here.
    if (this.isPaymentPending()) this.startPendingPaymentCountdownIfNeeded();
  }

  private startPendingPaymentCountdownIfNeeded(): void {
    if (this.timer !== undefined || this.isOver) return;
    this.currentTime.set(PENDING_CHECK_TIME_S);
    this.timer = setInterval(() => this.tick(), 1000);
  }

  private stop(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  private tick(): void {
    this.currentTime.update((seconds) => Math.max(seconds - 1, 0));
    if (this.currentTime() === 0) void this.recheckSubscriptionStatus();
  }
}
