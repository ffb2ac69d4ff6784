import {
  HttpErrorResponse,
  HttpEvent,
  HttpHandler,
  HttpInterceptor,
  HttpRequest,
} from '@angular/common/http';
import { Injectable, Injector, inject } from '@angular/core';
import { Observable, tap } from 'rxjs';
import { AnalyticsRepository } from '../analytics/analytics.repository';
import { ErrorHandle } from '../errors/error-handle';
import { withoutQueries } from '../errors/without-queries';

const INTERNAL_SERVER_ERROR = 500;

/** Reports the failures of the few requests that go through the framework's own HTTP client; the caller still gets them. */
@Injectable({ providedIn: 'root' })
export class HttpErrorInterceptor implements HttpInterceptor {
  private readonly injector = inject(Injector);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    return next.handle(request).pipe(tap({ error: (error: unknown) => this.report(error) }));
  }

  private report(error: unknown): void {
    void this.injector.get(AnalyticsRepository).recordException(error);
    if (!(error instanceof HttpErrorResponse) || error.status !== INTERNAL_SERVER_ERROR) return;

    const { status, url, error: data } = error;
    // Outside services take keys and e-mail addresses in the query; the log of errors goes to support.
    this.injector.get(ErrorHandle).internalErrorFromServerError(withoutQueries({ status, url, data }));
  }
}
