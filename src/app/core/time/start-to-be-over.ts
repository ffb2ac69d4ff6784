import { sleep } from './sleep';

const START_MS = 3000;

/** Completes when the app has been open for a moment: what can wait leaves the network to the first page. */
export function startToBeOver(): Promise<void> {
  return sleep(Math.max(0, START_MS - performance.now()));
}
