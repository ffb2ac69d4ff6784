/*
 * Names the ways a vehicle debts request can fail, each with a numeric type for code to branch on
 * and a Portuguese message. Callers get an instance from a static factory and usually hand it on
 * in the Left of an Either instead of throwing it.
 */
import { Failure } from '../../core/errors/failure';

/**
 * The numbers are written out, so reordering the members does not change the value of any of them.
 */
export enum VehicleDebtsFailureType {
  failToCommunicateWithTheServer = 0,
  failToGetNextLicensing = 1,
  failToGetVehicleDebtDetails = 2,
  failToCheckPlateIsValid = 3,
  debtNotFound = 4,
  debtExpired = 5,
  debtIdNotInformed = 6,
  failToGetCharge = 7,
  failPlateDoesNotBelongToThisUser = 8,
  crlvAlreadyInProgress = 9,
  failTooManyRequestAPI = 10,
}

export class VehicleDebtsFailure extends Failure<VehicleDebtsFailureType> {
  /**
   * Private, so that a message and its type are paired in one place, the factories below. The
   * message comes first here, unlike in FormFieldFailure.
   */
  private constructor(message: string, type: VehicleDebtsFailureType) {
    super(message, type, undefined, 'VehicleDebtsFailure');
  }

  static crlvAlreadyInProgress(): VehicleDebtsFailure {
    return new VehicleDebtsFailure(
      'Seu pedido de gerar a CRLV já em processamento. Aguarde a finalização do processo.',
      VehicleDebtsFailureType.crlvAlreadyInProgress,
    );
  }

  /**
   * The server's code goes into the text itself, in brackets, so a user can quote it: 'X1' ends
   * the message with '[X1]'. The code is not kept as a field here.
   */
  static failToCommunicateWithTheServer(code: string): VehicleDebtsFailure {
    return new VehicleDebtsFailure(
      `Algo deu errado. Tente novamente mais tarde. [${code}]`,
      VehicleDebtsFailureType.failToCommunicateWithTheServer,
    );
  }

  static failToGetVehicleDebtDetails(): VehicleDebtsFailure {
    return new VehicleDebtsFailure(
      'Falha ao buscar os detalhes de débitos veiculares.',
      VehicleDebtsFailureType.failToGetVehicleDebtDetails,
    );
  }

  static failToCheckPlateIsValid(): VehicleDebtsFailure {
    return new VehicleDebtsFailure(
      'Falha ao consultar placa',
      VehicleDebtsFailureType.failToCheckPlateIsValid,
    );
  }

  static debtNotFound(): VehicleDebtsFailure {
    return new VehicleDebtsFailure('Débito não encontrado', VehicleDebtsFailureType.debtNotFound);
  }

  static debtExpired(): VehicleDebtsFailure {
    return new VehicleDebtsFailure('Débito expirado', VehicleDebtsFailureType.debtExpired);
  }

  static debtIdNotInformed(): VehicleDebtsFailure {
    return new VehicleDebtsFailure('Débito não informado', VehicleDebtsFailureType.debtIdNotInformed);
  }

  /**
   * The API repository picks this one when the backend says that the charge does not exist; its
   * other server errors become failToCommunicateWithTheServer.
   */
  static failToGetCharge(): VehicleDebtsFailure {
    return new VehicleDebtsFailure(
      'Falha ao buscar o extrato de débitos veiculares.',
      VehicleDebtsFailureType.failToGetCharge,
    );
  }

  static failPlateDoesNotBelongToThisUser(): VehicleDebtsFailure {
    return new VehicleDebtsFailure(
      'Esta placa não pertence a este usuário',
      VehicleDebtsFailureType.failPlateDoesNotBelongToThisUser,
    );
  }

  static failTooManyRequestAPI(): VehicleDebtsFailure {
    return new VehicleDebtsFailure(
      'Muitas requisições ao mesmo tempo',
      VehicleDebtsFailureType.failTooManyRequestAPI,
    );
  }
}
