import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import type { BackgroundFetchConfig } from '@transistorsoft/capacitor-background-fetch';

const RUNS: BackgroundFetchConfig = {
  minimumFetchInterval: 15, // minutes; phones allow no less
  stopOnTerminate: false,
  startOnBoot: true,
  enableHeadless: true,
};

/** The moments that the phone gives the app while it is closed or in the background. A browser gives none. */
@Injectable({ providedIn: 'root' })
export class BackgroundRuns {
  /** Does the work in every run, as long as the phone lets it. */
  async start(work: () => Promise<void>): Promise<void> {
    if (!Capacitor.isNativePlatform()) return;
    const { BackgroundFetch } = await import('@transistorsoft/capacitor-background-fetch');
    const finish = (taskId: string): void => void BackgroundFetch.finish(taskId);
    // A run that isn't finished costs the app its next ones.
    await BackgroundFetch.configure(
      RUNS,
      async (taskId) => {
        await work().catch(() => undefined);
        finish(taskId);
      },
      async (taskId) => finish(taskId),
    );
    await BackgroundFetch.start();
  }

  /** False where the user or the phone forbids them. */
  async areAllowed(): Promise<boolean> {
    if (!Capacitor.isNativePlatform()) return false;
    const { BackgroundFetch } = await import('@transistorsoft/capacitor-background-fetch');
    return (await BackgroundFetch.status()) === BackgroundFetch.STATUS_AVAILABLE;
  }
}
