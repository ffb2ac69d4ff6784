import { Either } from '../../core/either/either';
import { PendingPaymentFailure } from '../records/pending-payment.failure';
import { PendingPayments } from '../records/pending-payments';

type Answer<Value> = Promise<Either<PendingPaymentFailure, Value>>;

interface PaymentByCard {
  /** Without one the payment is refused. */
  readonly cardId?: string;
}

export interface UnpaidStayPayment extends PaymentByCard {
  readonly stayId: string;
  readonly referralCode?: string;
  readonly trigger?: string;
}

export interface OverdueStayPayment extends PaymentByCard {
  readonly stayOverdueId: string;
}

export interface CorvaneOverduePayment extends PaymentByCard {
  readonly corvaneTicketOverdueId: string;
}

export abstract class PendingPaymentsRepository {
  /** What the user still owes. */
  abstract getPendingPayments(): Answer<PendingPayments>;

  /** Charges the card for a stay whose payment failed. */
  abstract payUnpaidStay(payment: UnpaidStayPayment): Answer<void>;

  /** Charges the card for a stay's excess time. */
  abstract payOverdueStay(payment: OverdueStayPayment): Answer<void>;

  /** Charges the card for a printed ticket of the partner operator. */
  abstract payCorvaneOverdueStay(payment: CorvaneOverduePayment): Answer<void>;
}
