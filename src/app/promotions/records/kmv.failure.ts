/*
 * Builds the failure of the KMV requests; the code ends the message in brackets, so 'E42' shows as
 * "[E42]" after the Portuguese text.
 */
import { Failure } from '../../core/errors/failure';

export enum KmvFailureType {
  failToCommunicateWithTheServer = 0,
}

export class KmvFailure extends Failure<KmvFailureType, undefined> {
  /** `code` is the backend's, for support. */
  static failToCommunicateWithTheServer(code: string): KmvFailure {
    return new KmvFailure(
      `Algo deu errado. Tente novamente mais tarde. [${code}]`,
      KmvFailureType.failToCommunicateWithTheServer,
      undefined,
      'KmvFailure',
    );
  }
}
