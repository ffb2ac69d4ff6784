import { EnvironmentInjector, Injectable, inject, runInInjectionContext } from '@angular/core';
import { sleep } from '../../../core/time/sleep';
import { LoadingItemsService } from './loading-items.service';
import type { Destination, StartUpTask } from './start-up-tasks';

/** A task that takes longer goes on without anybody waiting for it. */
const LONGEST_TASK_MS = 15_000;

/** Runs the tasks of a start side by side. */
@Injectable({ providedIn: 'root' })
export class StartUpWorkService {
  private readonly injector = inject(EnvironmentInjector);
  private readonly items = inject(LoadingItemsService);

  /** Where the tasks want the user to go first. Of several, the one that ended last. */
  destination?: Destination;

  async run(): Promise<void> {
    this.destination = undefined;
    const { startUpTasks } = await import('./start-up-tasks');
    await Promise.allSettled(startUpTasks.map((task) => this.runTask(task)));
  }

  private async runTask({ run, action, asksTheUser }: StartUpTask): Promise<void> {
    const work = async (): Promise<Destination | void> => runInInjectionContext(this.injector, run);
    const result = action ? this.items.follow(action, work) : work();
    const destination = await (asksTheUser ? result : Promise.race([result, sleep(LONGEST_TASK_MS)]));
    if (destination) this.destination = destination;
  }
}
