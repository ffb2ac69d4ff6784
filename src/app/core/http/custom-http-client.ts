import { Injectable, Injector, inject } from '@angular/core';
import { versionText } from '../environment/environment';
import { ErrorHandle } from '../errors/error-handle';
import { ErrorLog, ErrorLogType } from '../errors/error-log';
import { ErrorLogRepository } from '../errors/error-log.repository';
import { ServerError } from '../errors/server-error';
import { IdentityProvider } from '../identity/identity-provider';
import { HttpRequestOptions, HttpResponse } from './http-request';
import { consumeLastApiErrorStatus, setLastApiErrorStatus } from './last-api-error';
import { ResponseTiming } from './response-timing';
import { sendRequest } from './send-request';

const UNAUTHORIZED = 401;

/**
 * The way to the backend. Answers from 200 to 299 come back; any other is thrown as it stands
 * (an `HttpResponse`), and a request without an answer throws an error. `ErrorHandle` reads both.
 */
@Injectable({ providedIn: 'root' })
export class CustomHttpClient {
  static readonly setLastApiErrorStatus = setLastApiErrorStatus;
  static readonly consumeLastApiErrorStatus = consumeLastApiErrorStatus;

  private readonly errorHandle = inject(ErrorHandle);
  private readonly errorLog = inject(ErrorLogRepository);
  private readonly injector = inject(Injector);
  private readonly timing = inject(ResponseTiming);

  get<Body>(options: HttpRequestOptions): Promise<HttpResponse<Body>> {
    return this.request({ ...options, method: 'GET' });
  }

  post<Body>(options: HttpRequestOptions): Promise<HttpResponse<Body>> {
    return this.request({ ...options, method: 'POST' });
  }

  put<Body>(options: HttpRequestOptions): Promise<HttpResponse<Body>> {
    return this.request({ ...options, method: 'PUT' });
  }

  patch<Body>(options: HttpRequestOptions): Promise<HttpResponse<Body>> {
    return this.request({ ...options, method: 'PATCH' });
  }

  delete<Body>(options: HttpRequestOptions): Promise<HttpResponse<Body>> {
    return this.request({ ...options, method: 'DELETE' });
  }

  /** `Body` is what the backend promises; a body of another shape shows when it is translated. */
  async request<Body>(options: HttpRequestOptions): Promise<HttpResponse<Body>> {
    const { url } = options;
    this.timing.start(url);
    const headers = { ...options.headers, ...(await this.ownHeaders(options.data)) };
    const askedBy = this.userId();

    let answer: HttpResponse;
    try {
      answer = await sendRequest({ ...options, headers });
    } catch (error) {
      this.timing.cancel(url);
      throw error;
    }
    this.timing.finish(url);
    // What is read now would be kept for the next user: nobody empties the stores and the device a second time.
    if (askedBy && askedBy !== this.userId()) throw new Error('Who asked has signed out');
    if (answer.status >= 200 && answer.status <= 299) return answer as HttpResponse<Body>;

    this.report(answer);
    throw answer;
  }

  getAppVersion(): string {
    return versionText();
  }

  private async ownHeaders(data: unknown): Promise<Record<string, string>> {
    const token = await this.idToken();
    return {
      accept: 'application/json, text/plain, */*',
      'x-vantro-version': this.getAppVersion(),
      'content-type': data instanceof FormData ? 'multipart/form-data' : 'application/json',
      ...(token && { Authorization: `Bearer ${token}` }),
    };
  }

  private userId(): string | undefined {
    return this.injector.get(IdentityProvider).currentUser()?.uid;
  }

  /** A missing token never stops a request: the backend decides what it answers without one. */
  private async idToken(): Promise<string | undefined> {
    try {
      return await this.injector.get(IdentityProvider).idToken();
    } catch {
      return undefined;
    }
  }

  private report(answer: HttpResponse): void {
    setLastApiErrorStatus(answer.status);
    if (answer.status === UNAUTHORIZED) return;

    const error = ServerError.fromServerError(answer).toDTO();
    void this.errorLog.storageError(
      new ErrorLog({
        errorMessage: `Mensagem de falha da Api: ${error.message}`,
        errorType: ErrorLogType.apiError,
        stringfiedJsonError: JSON.stringify(error),
      }),
    );
    this.errorHandle.notifyUndefinedError(error);
  }
}
