/*
 * Asks the backend which payment methods are allowed for a query and keeps a copy of the answer in
 * storage. Request, unwrapping and storing run in that order inside one attempt, so the caller
 * receives an Either: the methods, or a failure built from the error's code.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { StorageRepository } from '../../core/storage/storage.repository';
import { PaymentMethod } from '../records/payment-method';
import { PaymentMethodsFailure } from '../records/payment-methods.failure';
import { PaymentMethodsQuery, WalletRepository } from '../repositories/wallet.repository';

@Injectable({ providedIn: 'root' })
export class ApiWalletRepository extends WalletRepository {
  private readonly http = inject(CustomHttpClient);
  private readonly storage = inject(StorageRepository);

  override getAllowedPaymentMethods(
    query: PaymentMethodsQuery,
  ): Promise<Either<PaymentMethodsFailure, readonly PaymentMethod[]>> {
    return attempt(
      async () => {
        const url = `${environment.apiBaseURL}/charges/allowed-payment-methods?${toQueryString({ ...query })}`;
        const methods = answeredData(await this.http.get<{ data: readonly PaymentMethod[] }>({ url }));
        // The write is awaited, so the caller gets the methods only once the copy is stored; if it
        // rejects, the return below is not reached.
        await this.storage.setStorage('offlineAllowedPaymentMethods', methods);
        return methods;
      },
      ({ code }) => PaymentMethodsFailure.failToCommunicateWithTheServer(code),
    );
  }
}
