/*
 * Keeps the suite from the start of a run, counts the errors that belong to no test, and prints
 * one line of totals at the end.
 */
import type { FullConfig, Reporter, Suite } from '@playwright/test/reporter';

/** Closes a run of the journeys with the plain line that CI counts. */
export default class CountReporter implements Reporter {
  private suite?: Suite;
  private errors = 0;

  onBegin(_config: FullConfig, suite: Suite): void {
    this.suite = suite;
  }

  onError(): void {
    this.errors += 1;
  }

  onEnd(): void {
    const outcomes = this.suite?.allTests().map((test) => test.outcome()) ?? [];
    const count = (...wanted: string[]): number =>
      outcomes.filter((outcome) => wanted.includes(outcome)).length;
    const skipped = count('skipped');
    // A flaky test passed on a retry and counts as passed: 3 expected, 1 flaky, 1 unexpected and 1
    // error outside the tests give "4 passed, 2 failed".
    console.log(
      `\n${count('expected', 'flaky')} passed, ${count('unexpected') + this.errors} failed${skipped ? `, ${skipped} skipped` : ''}`,
    );
  }

  printsToStdio(): boolean {
    return false;
  }
}
