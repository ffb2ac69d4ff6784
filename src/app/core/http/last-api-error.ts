/** The mark that the next error toast carries: "A404" is an answer of the backend, "F400" one of the identity provider. */
export interface ApiErrorMark {
  readonly status: number;
  readonly prefix: string;
}

let lastError: ApiErrorMark | undefined;

/** Remembers the failure of a call until a toast shows it; a later failure replaces it. */
export function setLastApiErrorStatus(status: number, prefix = 'A'): void {
  lastError = { status, prefix };
}

export function consumeLastApiErrorStatus(): ApiErrorMark | undefined {
  const mark = lastError;
  lastError = undefined;
  return mark?.status && mark.prefix ? mark : undefined;
}
