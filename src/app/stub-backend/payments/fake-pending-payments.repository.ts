/*
 * Lists what is owed from the shared StubState and removes debts by settling them there, so the
 * next getPendingPayments shows the result. Two kinds of payment always succeed, and the third is
 * always refused.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { PendingPaymentFailure } from '../../payments/records/pending-payment.failure';
import { PendingPayments } from '../../payments/records/pending-payments';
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
    // The caller gives the id of the stay, while settle takes the id of the debt around it. For a
    // debt 'd1' on stay 's1', paying 's1' settles 'd1'. A stay without a debt settles nothing and
    // still succeeds.
    const paid = this.state.pendingPayments.unpaidStays.data.find(({ stay }) => stay._id === stayId);
    if (paid) this.state.settle(paid._id);
    return Right();
  }

  override async payOverdueStay({ stayOverdueId }: OverdueStayPayment): Promise<Either<never, void>> {
    // Here the id already names the debt, so no search is needed.
    this.state.settle(stayOverdueId);
    return Right();
  }

  /** Always refused: a payment that fails wants to be seen too. */
  override async payCorvaneOverdueStay(): Promise<Either<PendingPaymentFailure, never>> {
    return Left(PendingPaymentFailure.failToCommunicateWithTheServer());
  }
}
