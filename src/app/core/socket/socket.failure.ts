/*
 * Gives each way in which the socket can fail a numbered type and a ready Portuguese message. The
 * constructor is private, so code elsewhere gets its instances from the static methods, which keep
 * type and message paired.
 */
import { Failure } from '../errors/failure';

export enum SocketFailureType {
  failToConnect = 0,
  failToDisconnect = 1,
  failToListenToAnEvent = 2,
  notConnected = 3,
}

export class SocketFailure extends Failure<SocketFailureType, undefined> {
  /**
   * The undefined handed to the base agrees with its second type argument; what tells these
   * failures apart is their type.
   */
  private constructor(type: SocketFailureType, message: string) {
    super(message, type, undefined, 'SocketFailure');
  }

  static failToConnect(): SocketFailure {
    return new SocketFailure(SocketFailureType.failToConnect, 'Falha para abrir conexão com socket.');
  }

  static failToDisconnect(): SocketFailure {
    return new SocketFailure(SocketFailureType.failToDisconnect, 'Falha para fechar conexão com socket');
  }

  static failToListenToAnEvent(): SocketFailure {
    return new SocketFailure(
      SocketFailureType.failToListenToAnEvent,
      'Falha para escutar um evento com o socket.',
    );
  }

  static notConnected(): SocketFailure {
    return new SocketFailure(SocketFailureType.notConnected, 'O socket não está conectado.');
  }
}
