/*
 * Defines the failure for payment methods that couldn't be read.
 */
import { Failure } from '../../core/errors/failure';

export enum PaymentMethodsFailureType {
  failToCommunicateWithTheServer = 0,
}

export class PaymentMethodsFailure extends Failure<PaymentMethodsFailureType, undefined> {
  /**
   * The code is appended in brackets, so '500' gives 'Falha ao acessar dados [500]', while the
   * type stays the same for every code.
   */
  static failToCommunicateWithTheServer(code: string): PaymentMethodsFailure {
    return new PaymentMethodsFailure(
      `Falha ao acessar dados [${code}]`,
      PaymentMethodsFailureType.failToCommunicateWithTheServer,
      undefined,
      'PaymentMethodsFailure',
    );
  }
}
