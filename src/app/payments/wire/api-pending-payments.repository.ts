import { Injectable, inject } from '@angular/core';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { PendingPaymentFailure } from '../records/pending-payment.failure';
import { PendingPayments } from '../records/pending-payments';
import { PendingPaymentsRepository } from '../repositories/pending-payments.repository';

@Injectable({ providedIn: 'root' })
export class ApiPendingPaymentsRepository extends PendingPaymentsRepository {
  private readonly http = inject(CustomHttpClient);

  override getPendingPayments(): ReturnType<PendingPaymentsRepository['getPendingPayments']> {
    return attempt(async () => {
      const answer = await this.http.get<{ data: PendingPayments }>({
        url: `${environment.apiBaseURL}/pending/payments`,
      });
      const { unpaidStays, overdueStays, corvaneTickets } = answeredData(answer);
      return {
        unpaidStays: { status: unpaidStays.status },
        overdueStays: { status: overdueStays.status },
        corvaneTickets: { status: corvaneTickets.status },
      };
    }, PendingPaymentFailure.failToCommunicateWithTheServer);
  }
}
