/*
 * Offers a single ready-made failure, for a server that couldn't be reached.
 */
import { Failure } from '../../core/errors/failure';

export enum ReportRepositoryFailureType {
  failToCommunicateWithTheServer = 0,
}

/** A driver's report of wrong data about a park. */
export class ReportRepositoryFailure extends Failure<ReportRepositoryFailureType, undefined> {
  /**
   * The class declares no constructor, so this calls the inherited one, which takes the message
   * before the type.
   */
  static failToCommunicateWithTheServer(): ReportRepositoryFailure {
    return new ReportRepositoryFailure(
      'Falha ao acessar dados',
      ReportRepositoryFailureType.failToCommunicateWithTheServer,
      undefined,
      'ReportRepositoryFailure',
    );
  }
}
