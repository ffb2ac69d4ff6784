import { Injectable } from '@angular/core';
import { Right } from '../../core/either/either';
import { PendingPaymentsRepository } from '../../payments/repositories/pending-payments.repository';
import { startsCanned } from '../stub-state';

const group = { status: startsCanned ? 'RESULTS' : 'NO_RESULTS' };

@Injectable({ providedIn: 'root' })
export class FakePendingPaymentsRepository extends PendingPaymentsRepository {
  override async getPendingPayments(): ReturnType<PendingPaymentsRepository['getPendingPayments']> {
    return Right({ unpaidStays: group, overdueStays: group, corvaneTickets: group });
  }
}
