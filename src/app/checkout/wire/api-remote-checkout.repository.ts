import { Injectable, inject } from '@angular/core';
import { Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attemptAnswer } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { StorageRepository } from '../../core/storage/storage.repository';
import { RemoteCheckoutNotification } from '../records/remote-checkout-notification';
import { RemoteCheckoutStatus } from '../records/remote-checkout-status';
import { RemoteCheckoutFailure } from '../records/remote-checkout.failure';
import { RemoteCheckoutRepository } from '../repositories/remote-checkout.repository';
import { RemoteCheckoutApiRecord } from './remote-checkout-api-record';

const OPEN = ['STARTED', 'CS', 'STILL_PARKED'].join(',');

const about = (
  status: RemoteCheckoutStatus,
  { _id, stay }: RemoteCheckoutApiRecord,
): RemoteCheckoutNotification => ({ status, stayId: stay._id, remoteCheckoutId: _id });

@Injectable({ providedIn: 'root' })
export class ApiRemoteCheckoutRepository extends RemoteCheckoutRepository {
  private readonly http = inject(CustomHttpClient);
  private readonly storage = inject(StorageRepository);

  override getRemoteCheckoutNotification(): ReturnType<
    RemoteCheckoutRepository['getRemoteCheckoutNotification']
  > {
    return attemptAnswer<RemoteCheckoutNotification, RemoteCheckoutFailure>(async () => {
      if ((await this.storage.read('remoteCheckoutStatus')) === RemoteCheckoutStatus.prolongedStay) {
        return Right({ status: RemoteCheckoutStatus.prolongedStay });
      }
      const requests = await this.getOpenRequests();
      if (requests.length > 0) return Right(await this.notificationOf(requests));
      await this.storage.deleteFromStorage('remoteCheckoutStatus');
      return Left(RemoteCheckoutFailure.failToCommunicateWithTheServer());
    }, RemoteCheckoutFailure.failToCommunicateWithTheServer);
  }

  private async getOpenRequests(): Promise<readonly RemoteCheckoutApiRecord[]> {
    const answer = await this.http.get<{ data: { pageData: readonly RemoteCheckoutApiRecord[] } }>({
      url: `${environment.apiBaseURL}/remote-checkouts/user?${toQueryString({ status: OPEN })}`,
    });
    return answeredData(answer).pageData;
  }

  /** What waits for the driver comes before what waits for others. */
  private async notificationOf(
    requests: readonly RemoteCheckoutApiRecord[],
  ): Promise<RemoteCheckoutNotification> {
    const started = requests.find(({ status }) => status === 'STARTED');
    if (started) {
      const { confirmCsCheckout, finishedWithPayment } = RemoteCheckoutStatus;
      const status = started.startedBy === 'CS' ? confirmCsCheckout : finishedWithPayment;
      await this.storage.setStorage('remoteCheckoutStatus', status);
      return about(status, started);
    }
    const inHelp = requests.find((request) => request.status === 'CS' && request.customerServiceTicket);
    if (inHelp) return about(RemoteCheckoutStatus.helpRequested, inHelp);
    return { status: RemoteCheckoutStatus.pending, stayId: '', remoteCheckoutId: '' };
  }
}
