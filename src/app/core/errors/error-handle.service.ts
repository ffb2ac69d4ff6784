/*
 * Turns whatever was caught into a ServerError and writes it to the error log, and reports it to
 * analytics too if it came without an HTTP answer. The caller gets the error back at once, since
 * neither write is awaited.
 */
import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../analytics/analytics.repository';
import { ErrorHandle } from './error-handle';
import { ErrorLog, ErrorLogType } from './error-log';
import { ErrorLogRepository } from './error-log.repository';
import { NO_HTTP_STATUS, ServerError, UNMAPPED_SERVER_ERROR } from './server-error';

@Injectable({ providedIn: 'root' })
export class ErrorHandleService extends ErrorHandle {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly errorLog = inject(ErrorLogRepository);

  override internalErrorFromServerError(caught: unknown): ServerError {
    const error = ServerError.fromServerError(caught);
    const { code, errorType, exception, message, originalError } = error;
    // No status and no code means that nothing came from the backend, as when fetch itself fails.
    if (error.http.status === NO_HTTP_STATUS && code === UNMAPPED_SERVER_ERROR) {
      this.notifyUndefinedError({ code, errorType, exception, message, originalError });
    }
    void this.errorLog.storageError(
      new ErrorLog({
        errorMessage: message,
        errorType: ErrorLogType.apiError,
        stringfiedJsonError: JSON.stringify(error.toDTO()),
      }),
    );
    return error;
  }

  override notifyUndefinedError(error: object): void {
    // The details travel as JSON in the message, the text an Error carries.
    void this.analytics.recordException(new Error(JSON.stringify(error)));
    console.debug('Erro', error);
  }
}
