/*
 * Describes why the statement couldn't be had. The constructor is private, so a failure comes from
 * the static method, which pairs the type with its message.
 */
import { Failure } from '../../core/errors/failure';

export enum ExtractFailureType {
  failToCommunicateWithTheServer = 0,
}

export class ExtractFailure extends Failure<ExtractFailureType> {
  private constructor(message: string, type: ExtractFailureType) {
    super(message, type, undefined, 'ExtractFailure');
  }

  static failToCommunicateWithTheServer(): ExtractFailure {
    return new ExtractFailure('Falha ao acessar dados', ExtractFailureType.failToCommunicateWithTheServer);
  }
}
