/*
 * Builds the failures for places, with the type and the Portuguese message fixed together in
 * static methods because the constructor is private.
 */
import { Failure } from '../../core/errors/failure';

export enum PlaceRepositoryFailureType {
  failToCommunicateWithTheServer = 0,
  noParksFound = 1,
}

export class PlaceRepositoryFailure extends Failure<PlaceRepositoryFailureType, undefined> {
  private constructor(type: PlaceRepositoryFailureType, message: string) {
    super(message, type, undefined, 'PlaceRepositoryFailure');
  }

  static failToCommunicateWithTheServer(): PlaceRepositoryFailure {
    return new PlaceRepositoryFailure(
      PlaceRepositoryFailureType.failToCommunicateWithTheServer,
      'Falha ao acessar dados',
    );
  }

  /**
   * Carries the type `noParksFound`, so that is the member to compare with when handling this
   * failure.
   */
  static noPlacesFound(): PlaceRepositoryFailure {
    return new PlaceRepositoryFailure(PlaceRepositoryFailureType.noParksFound, 'Nenhuma garagem encontrada');
  }
}
