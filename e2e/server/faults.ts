/** How the server misbehaves. */
export interface Fault {
  /** Only for calls whose path begins so. */
  readonly path?: string;
  /** Only for every so many of them: 3 lets two pass and hits the third. */
  readonly every?: number;
  readonly delayMs?: number;
  /** Answers with this status and nothing else. */
  readonly status?: number;
  /** Breaks the connection without an answer. */
  readonly hangUp?: boolean;
}

export class Faults {
  private readonly entries: { readonly fault: Fault; calls: number }[] = [];

  add(fault: Fault): void {
    this.entries.push({ fault, calls: 0 });
  }

  /** What strikes this call: all that is due, taken together. */
  strike(path: string): Fault {
    const due = this.entries.filter((entry) => {
      if (!path.startsWith(entry.fault.path ?? '/')) return false;
      entry.calls += 1;
      return entry.calls % (entry.fault.every ?? 1) === 0;
    });
    return Object.assign({}, ...due.map(({ fault }) => fault));
  }
}
