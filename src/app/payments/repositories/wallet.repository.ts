import { Either } from '../../core/either/either';
import { ChargeType } from '../records/charge-type';
import { PaymentMethodsFailure } from '../records/payment-methods.failure';
import { PaymentMethod } from '../records/payment-method';

export interface PaymentMethodsQuery {
  readonly type?: ChargeType;
  readonly parkId?: string;
  /** Asks whether the park takes this one. */
  readonly paymentMethod?: PaymentMethod;
}

/** What the backend lets the user pay with. */
export abstract class WalletRepository {
  /** The ways to pay a charge at a park; the last answer stays on the device for use without a network. */
  abstract getAllowedPaymentMethods(
    query: PaymentMethodsQuery,
  ): Promise<Either<PaymentMethodsFailure, readonly PaymentMethod[]>>;
}
