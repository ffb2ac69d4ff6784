/*
 * Builds the failure of requests about notification preferences, with the code placed in brackets
 * at the end of the Portuguese message, so 'E42' is shown as "[E42]".
 */
import { Failure } from '../../core/errors/failure';

export enum NotificationsFailureType {
  failToCommunicateWithTheServer = 0,
}

export class NotificationsFailure extends Failure<NotificationsFailureType, undefined> {
  /** `code` is the backend's, for support. */
  static failToCommunicateWithTheServer(code: string): NotificationsFailure {
    return new NotificationsFailure(
      `Algo deu errado. Tente novamente mais tarde. [${code}]`,
      NotificationsFailureType.failToCommunicateWithTheServer,
      undefined,
      'NotificationsFailure',
    );
  }
}
