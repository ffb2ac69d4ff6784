import { Injectable, inject } from '@angular/core';
import { BackgroundRuns } from '../../core/device/background-runs';
import { appInjector } from '../../core/injector/app-injector';

/** Sends what was done without a network while the app is closed, too. */
@Injectable({ providedIn: 'root' })
export class BackgroundFetchService {
  private readonly runs = inject(BackgroundRuns);

  private initialized = false;

  async init(): Promise<void> {
    if (this.initialized) return;
    this.initialized = true;
    await this.runs.start(async () => {
      const { CheckinOfflineSync } = await import('./checkin-offline-sync');
      await appInjector.get(CheckinOfflineSync).trySyncOfflineData();
    });
  }

  /** Without it a check-in made offline could wait for ever. */
  isBackgroundFetchEnabled(): Promise<boolean> {
    return this.runs.areAllowed();
  }
}
