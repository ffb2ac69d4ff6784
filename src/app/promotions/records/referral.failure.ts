/*
 * Tells apart three ways in which a referral can fail, each with its own Portuguese message. The
 * private constructor leaves the static methods as the way in, so a type cannot be paired with
 * another's message.
 */
import { Failure } from '../../core/errors/failure';

/**
 * The first value is 0, which is falsy, so compare types with === and not by truthiness.
 */
export enum ReferralFailureType {
  failToCommunicateWithTheServer = 0,
  userIsAlreadyActivated = 1,
  invalidStay = 2,
}

/** A driver who was invited by a partner park. */
export class ReferralFailure extends Failure<ReferralFailureType, undefined> {
  private constructor(type: ReferralFailureType, message: string) {
    super(message, type, undefined, 'ReferralFailure');
  }

  static failToCommunicateWithTheServer(): ReferralFailure {
    return new ReferralFailure(
      ReferralFailureType.failToCommunicateWithTheServer,
      'Falha ao se comunicar com o servidor',
    );
  }

  static userIsAlreadyActivated(): ReferralFailure {
    return new ReferralFailure(
      ReferralFailureType.userIsAlreadyActivated,
      'Este usuário já consta como ativo na base',
    );
  }

  static invalidStay(): ReferralFailure {
    return new ReferralFailure(
      ReferralFailureType.invalidStay,
      'Essa estadia não pode ser usada para indicação',
    );
  }
}
