/*
 * Builds the failure of coupon requests, with a fixed Portuguese message and undefined as the base
 * class's third argument.
 */
import { Failure } from '../../core/errors/failure';

export enum DiscountsFailureType {
  failToCommunicateWithTheServer = 0,
}

export class DiscountsFailure extends Failure<DiscountsFailureType, undefined> {
  static failToCommunicateWithTheServer(): DiscountsFailure {
    return new DiscountsFailure(
      'Falha ao buscar cupons.',
      DiscountsFailureType.failToCommunicateWithTheServer,
      undefined,
      'DiscountsFailure',
    );
  }
}
