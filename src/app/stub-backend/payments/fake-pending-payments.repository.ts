import { Injectable } from '@angular/core';
import { Right } from '../../core/either/either';
import { PendingPaymentsRepository } from '../../payments/repositories/pending-payments.repository';

const NOTHING = { status: 'NO_RESULTS' };

@Injectable({ providedIn: 'root' })
export class FakePendingPaymentsRepository extends PendingPaymentsRepository {
  override async getPendingPayments(): ReturnType<PendingPaymentsRepository['getPendingPayments']> {
    return Right({ unpaidStays: NOTHING, overdueStays: NOTHING, corvaneTickets: NOTHING });
  }
}
