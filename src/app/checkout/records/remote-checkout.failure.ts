/*
 * Describes what can go wrong with check-outs from afar: the server can't be reached, or requests
 * can't be read or created. Callers tell the cases apart by type, while the message is Portuguese
 * text.
 */
import { Failure } from '../../core/errors/failure';

export enum RemoteCheckoutFailureType {
  failToCommunicateWithTheServer = 0,
  failToGetRemoteCheckoutRequests = 1,
  failToCreateRemoteCheckoutRequests = 2,
}

export class RemoteCheckoutFailure extends Failure<RemoteCheckoutFailureType> {
  /**
   * Private, so that a message and its type are paired only in the static methods below. A new
   * case needs an enum member and a method of its own.
   */
  private constructor(message: string, type: RemoteCheckoutFailureType) {
    super(message, type, undefined, 'RemoteCheckoutFailure');
  }

  static failToCommunicateWithTheServer(): RemoteCheckoutFailure {
    return new RemoteCheckoutFailure(
      'Falha ao acessar dados',
      RemoteCheckoutFailureType.failToCommunicateWithTheServer,
    );
  }

  static failToGetRemoteCheckoutRequests(): RemoteCheckoutFailure {
    return new RemoteCheckoutFailure(
      'Falha ao buscar solicitações de check-out remoto',
      RemoteCheckoutFailureType.failToGetRemoteCheckoutRequests,
    );
  }

  static failToCreateRemoteCheckoutRequests(): RemoteCheckoutFailure {
    return new RemoteCheckoutFailure(
      'Falha ao criar a solicitação de check-out remoto',
      RemoteCheckoutFailureType.failToCreateRemoteCheckoutRequests,
    );
  }
}
