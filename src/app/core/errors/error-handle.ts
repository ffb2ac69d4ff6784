import { ServerError } from './server-error';

export abstract class ErrorHandle {
  /** Turns whatever a backend call threw into a `ServerError` and logs it; the logging isn't waited for. */
  abstract internalErrorFromServerError(caught: unknown): ServerError;
  /** Reports an error that no part of the app expected. */
  abstract notifyUndefinedError(error: object): void;
}
