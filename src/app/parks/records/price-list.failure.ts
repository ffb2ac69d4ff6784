/*
 * Builds the failures of reading a park's prices; the private constructor means that a type can't
 * be paired with another message from outside.
 */
import { Failure } from '../../core/errors/failure';

/**
 * The numbers mean something only within this enum: 1 is `invalidParkId` here but `noParksFound`
 * in `ParkingRepositoryFailureType`.
 */
export enum PriceListFailureType {
  failToCommunicateWithTheServer = 0,
  invalidParkId = 1,
  listOfPricesIsEmpty = 2,
}

export class PriceListFailure extends Failure<PriceListFailureType, undefined> {
  private constructor(type: PriceListFailureType, message: string) {
    super(message, type, undefined, 'PriceListFailure');
  }

  static failToCommunicateWithTheServer(): PriceListFailure {
    return new PriceListFailure(
      PriceListFailureType.failToCommunicateWithTheServer,
      'Falha ao acessar dados',
    );
  }

  static invalidParkId(): PriceListFailure {
    return new PriceListFailure(PriceListFailureType.invalidParkId, 'Estacionamento não encontrado');
  }

  static listOfPricesIsEmpty(): PriceListFailure {
    return new PriceListFailure(PriceListFailureType.listOfPricesIsEmpty, 'Lista de preços vazia');
  }
}
