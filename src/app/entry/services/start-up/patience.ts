/** How long somebody can be kept waiting in all; each piece of work gets what is left of it. */
export class Patience {
  private readonly end: Promise<unknown>;

  constructor(end: Promise<unknown>) {
    this.end = end.catch(() => undefined);
  }

  /** Gives the other answer when the work takes too long. The work itself goes on. */
  async spendOn<Answer>(work: Promise<Answer>, otherwise: Answer): Promise<Answer> {
    return Promise.race([work, this.end.then(() => otherwise)]);
  }
}
