/*
 * Reads what the user owes and sends the payments for it. The three ways to pay differ in path and
 * in where the card id travels; they share one private method that checks for a card, posts and
 * names the failure. Errors of a request come back as a Left, through `attempt`.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { PendingPaymentFailure } from '../records/pending-payment.failure';
import { PendingPayments } from '../records/pending-payments';
import {
  CorvaneOverduePayment,
  OverdueStayPayment,
  PendingPaymentsRepository,
  UnpaidStayPayment,
} from '../repositories/pending-payments.repository';
import { PendingPaymentsApiRecord, pendingPaymentsFromApi } from './pending-payments-api-record';

/**
 * Shortens the signatures below; the failure type is the same for reading and paying.
 */
type Answer<Value> = Promise<Either<PendingPaymentFailure, Value>>;

@Injectable({ providedIn: 'root' })
export class ApiPendingPaymentsRepository extends PendingPaymentsRepository {
  private readonly http = inject(CustomHttpClient);

  /**
   * Turning the answer into records happens inside `attempt` as well, so an answer that can't be
   * read ends as a failure and not as an empty debt.
   */
  override getPendingPayments(): Answer<PendingPayments> {
    return attempt(async () => {
      const url = `${environment.apiBaseURL}/pending/payments`;
      return pendingPaymentsFromApi(
        answeredData(await this.http.get<{ data: PendingPaymentsApiRecord }>({ url })),
      );
    }, PendingPaymentFailure.failToCommunicateWithTheServer);
  }

  override payUnpaidStay({ cardId, stayId, referralCode, trigger }: UnpaidStayPayment): Answer<void> {
    return this.pay(cardId, '/stays/charge/manually', { cardId, stayId, referralCode, trigger });
  }

  /**
   * The card id goes into the query string and is left out of the body, unlike in the other two
   * payments.
   */
  override payOverdueStay({ cardId, stayOverdueId }: OverdueStayPayment): Answer<void> {
    return this.pay(cardId, `/overdue/stays?${toQueryString({ cardId })}`, { stayOverdueId });
  }

  override payCorvaneOverdueStay({ cardId, corvaneTicketOverdueId }: CorvaneOverduePayment): Answer<void> {
    return this.pay(cardId, '/overdue/corvane/stays', { corvaneTicketOverdueId, cardId });
  }

  /**
   * Without a card id, undefined or empty, it answers at once and sends nothing. `path` is put
   * straight after the base address, so it must begin with a slash and may bring its own query.
   */
  private async pay(cardId: string | undefined, path: string, data: object): Answer<void> {
    if (!cardId) return Left(PendingPaymentFailure.noCardSelected());
    // The code is made a number before it is compared, so 825 and '825' both mean a prepaid card
    // without credit. Any other code, such as 79, gives the general payment failure, and so does a
    // missing one, since NaN equals nothing.
    return attempt(
      async () => {
        await this.http.post({ url: `${environment.apiBaseURL}${path}`, data });
      },
      ({ code }) =>
        Number(code) === ServerErrorCode.prepaidCardWithoutCredit
          ? PendingPaymentFailure.prepaidCardWithoutCredit()
          : PendingPaymentFailure.paymentFailure(),
    );
  }
}
