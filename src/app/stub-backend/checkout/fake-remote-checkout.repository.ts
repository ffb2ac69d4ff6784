import { Injectable } from '@angular/core';
import { Left, Right } from '../../core/either/either';
import { RemoteCheckoutStatus } from '../../checkout/records/remote-checkout-status';
import { RemoteCheckoutFailure } from '../../checkout/records/remote-checkout.failure';
import { RemoteCheckoutRepository } from '../../checkout/repositories/remote-checkout.repository';
import { startsCanned } from '../stub-state';

@Injectable({ providedIn: 'root' })
export class FakeRemoteCheckoutRepository extends RemoteCheckoutRepository {
  override async getRemoteCheckoutNotification(): ReturnType<
    RemoteCheckoutRepository['getRemoteCheckoutNotification']
  > {
    return startsCanned
      ? Right({ status: RemoteCheckoutStatus.helpRequested })
      : Left(RemoteCheckoutFailure.failToCommunicateWithTheServer());
  }
}
