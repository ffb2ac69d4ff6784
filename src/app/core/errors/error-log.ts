export enum ErrorLogType {
  apiError = 0,
  failureError = 1,
}

/** One entry of the error log that a support request can carry. The field names are the stored form. */
export class ErrorLog {
  readonly errorType: ErrorLogType;
  readonly error: string;
  readonly date: string;
  readonly stringfiedJsonError: string;

  constructor(entry: { errorMessage: string; errorType: ErrorLogType; stringfiedJsonError?: string }) {
    this.errorType = entry.errorType;
    this.error = entry.errorMessage;
    this.date = new Date().toISOString();
    this.stringfiedJsonError = entry.stringfiedJsonError ?? '';
  }
}
