import { Either } from '../../core/either/either';
import { PendingPaymentFailure } from '../records/pending-payment.failure';
import { PendingPayments } from '../records/pending-payments';

export abstract class PendingPaymentsRepository {
  /** What the user still owes. */
  abstract getPendingPayments(): Promise<Either<PendingPaymentFailure, PendingPayments>>;
}
