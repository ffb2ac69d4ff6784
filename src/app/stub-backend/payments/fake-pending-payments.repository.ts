import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { PendingPaymentFailure } from '../../payments/records/pending-payment.failure';
import { PendingPaymentGroup, PendingPayments } from '../../payments/records/pending-payments';
import {
  OverdueStayPayment,
  PendingPaymentsRepository,
  UnpaidStayPayment,
} from '../../payments/repositories/pending-payments.repository';
import { StubState } from '../stub-state';

@Injectable({ providedIn: 'root' })
export class FakePendingPaymentsRepository extends PendingPaymentsRepository {
  private readonly state = inject(StubState);

  override async getPendingPayments(): Promise<Either<never, PendingPayments>> {
    return Right(this.state.pendingPayments);
  }

  override async payUnpaidStay({ stayId }: UnpaidStayPayment): Promise<Either<never, void>> {
    const { pendingPayments } = this.state;
    const unpaidStays = without(pendingPayments.unpaidStays, ({ stay }) => stay._id === stayId);
    this.state.pendingPayments = { ...pendingPayments, unpaidStays };
    return Right();
  }

  override async payOverdueStay({ stayOverdueId }: OverdueStayPayment): Promise<Either<never, void>> {
    const { pendingPayments } = this.state;
    const overdueStays = without(pendingPayments.overdueStays, ({ _id }) => _id === stayOverdueId);
    this.state.pendingPayments = { ...pendingPayments, overdueStays };
    return Right();
  }

  /** Always refused: a payment that fails wants to be seen too. */
  override async payCorvaneOverdueStay(): Promise<Either<PendingPaymentFailure, never>> {
    return Left(PendingPaymentFailure.failToCommunicateWithTheServer());
  }
}

function without<Item>(
  { data }: PendingPaymentGroup<readonly Item[]>,
  isPaid: (item: Item) => boolean,
): PendingPaymentGroup<readonly Item[]> {
  const left = data.filter((item) => !isPaid(item));
  return { status: left.length > 0 ? 'RESULTS' : 'NO_RESULTS', data: left };
}
