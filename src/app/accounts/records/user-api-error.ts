/** Why the user API refused, for callers that choose the failure themselves. */
export interface UserApiError<Code = string> {
  /** Fit to be shown to the user. */
  readonly message: string;
  /** The backend's own code, where callers tell refusals apart by it. */
  readonly internalCode?: Code;
}
