import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { LoadingItemsService } from './loading-items.service';

const SLOW_MS = 10_000;

/** Reports a splash page that shows for long, with how far the start has come. */
@Injectable({ providedIn: 'root' })
export class SlowStartWatchService {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly items = inject(LoadingItemsService);

  /** `isSlow` ends with the report; without one, never. */
  begin(): { readonly isSlow: Promise<void>; readonly end: () => void } {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const isSlow = new Promise<void>((resolve) => {
      timer = setTimeout(() => {
        void this.analytics.trackEvent('[debug]_failed_splash_loading', { ...this.items.items });
        resolve();
      }, SLOW_MS);
    });
    return { isSlow, end: () => clearTimeout(timer) };
  }
}
