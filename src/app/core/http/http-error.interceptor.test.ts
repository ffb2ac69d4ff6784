/*
 * Sends one GET through Angular's `HttpClient` with the interceptor registered, lets the testing
 * backend fail it, and then looks at what is left behind. Both statuses must reach the caller and
 * be recorded as an exception once, but only the 500 may leave an entry in the error log.
 */
import {
  HTTP_INTERCEPTORS,
  HttpClient,
  provideHttpClient,
  withInterceptorsFromDi,
} from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { AnalyticsRepository } from '../analytics/analytics.repository';
import { ErrorLogRepository } from '../errors/error-log.repository';
import { HttpErrorInterceptor } from './http-error.interceptor';

describe('HttpErrorInterceptor', () => {
  it.each([
    [500, 1],
    [404, 0],
  ])(
    'reports a %i, writes %i entries without keys to the error log, and hands it on',
    async (status, entries) => {
      TestBed.configureTestingModule({
        providers: [
          provideHttpClient(withInterceptorsFromDi()),
          provideHttpClientTesting(),
          { provide: HTTP_INTERCEPTORS, useExisting: HttpErrorInterceptor, multi: true },
        ],
      });
      const recordException = vi.spyOn(TestBed.inject(AnalyticsRepository), 'recordException');
      // `HttpClient` sends nothing until it is subscribed to; `firstValueFrom` subscribes at once,
      // so the request is already waiting when `expectOne` looks for it.
      const answer = firstValueFrom(
        TestBed.inject(HttpClient).get('https://mail.example/verify?api_key=secret'),
      );
      TestBed.inject(HttpTestingController)
        .expectOne(() => true)
        .flush('failed', { status, statusText: 'failed' });

      await expect(answer).rejects.toMatchObject({ status });
      expect(recordException).toHaveBeenCalledOnce();
      const log = await TestBed.inject(ErrorLogRepository).getLastErrors({ amount: 5 });
      expect(log).toHaveLength(entries);
      // The address asked above carries the key in its query, so a 500 logged with its full `url`
      // would fail here.
      expect(JSON.stringify(log)).not.toContain('secret');
    },
  );
});
