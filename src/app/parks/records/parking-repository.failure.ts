/*
 * Describes what can go wrong with parks as ready-made failures, each a type for code to branch on
 * and a Portuguese message. The private constructor leaves the static methods as the way to create
 * one, which keeps type and message paired.
 */
import { Failure } from '../../core/errors/failure';

/**
 * The first member is 0 and thus falsy, so compare with `===` and don't test for truthiness.
 */
export enum ParkingRepositoryFailureType {
  failToCommunicateWithTheServer = 0,
  noParksFound = 1,
  indicationFailed = 2,
}

export class ParkingRepositoryFailure extends Failure<ParkingRepositoryFailureType, undefined> {
  private constructor(type: ParkingRepositoryFailureType, message: string) {
    super(message, type, undefined, 'ParkingRepositoryFailure');
  }

  static failToCommunicateWithTheServer(): ParkingRepositoryFailure {
    return new ParkingRepositoryFailure(
      ParkingRepositoryFailureType.failToCommunicateWithTheServer,
      'Falha ao acessar dados',
    );
  }

  static noParksFound(): ParkingRepositoryFailure {
    return new ParkingRepositoryFailure(
      ParkingRepositoryFailureType.noParksFound,
      'Nenhuma garagem encontrada',
    );
  }

  static indicationFailed(): ParkingRepositoryFailure {
    return new ParkingRepositoryFailure(
      ParkingRepositoryFailureType.indicationFailed,
      'Erro ao salvar indicação',
    );
  }
}
