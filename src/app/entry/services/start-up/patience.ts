import { sleep } from '../../../core/time/sleep';

/** What only asks the phone is done in less. */
const LEAST_MS = 1000;

/** How long somebody can be kept waiting in all; each piece of work gets what is left of it, or a moment. */
export class Patience {
  private readonly end: Promise<unknown>;

  constructor(end: Promise<unknown>) {
    this.end = end.catch(() => undefined);
  }

  /** Gives the other answer when the work takes too long. The work itself goes on. */
  async spendOn<Answer>(work: Promise<Answer>, otherwise: Answer): Promise<Answer> {
    const isOver = Promise.all([this.end, sleep(LEAST_MS)]);
    return Promise.race([work, isOver.then(() => otherwise)]);
  }
}
