import { Failure } from '../../core/errors/failure';

export enum VehicleRepositoryFailureType {
  failToCommunicateWithTheServer = 0,
  invalidParametersToCreateALicensePlate = 1,
  failToGetVehicles = 2,
  failToDeleteVehicle = 3,
}

export class VehicleRepositoryFailure extends Failure<VehicleRepositoryFailureType, undefined> {
  private constructor(type: VehicleRepositoryFailureType, message: string) {
    super(message, type, undefined, 'VehicleRepositoryFailure');
  }

  static failToCommunicateWithTheServer(): VehicleRepositoryFailure {
    return new VehicleRepositoryFailure(
      VehicleRepositoryFailureType.failToCommunicateWithTheServer,
      'Falha ao acessar dados',
    );
  }

  static invalidParametersToCreateALicensePlate(): VehicleRepositoryFailure {
    return new VehicleRepositoryFailure(
      VehicleRepositoryFailureType.invalidParametersToCreateALicensePlate,
      'Dados inválidos, por favor verifique',
    );
  }

  static failToGetVehicles(): VehicleRepositoryFailure {
    return new VehicleRepositoryFailure(
      VehicleRepositoryFailureType.failToGetVehicles,
      'Falha ao buscar seus veículos.',
    );
  }

  static failToDeleteVehicle(): VehicleRepositoryFailure {
    return new VehicleRepositoryFailure(
      VehicleRepositoryFailureType.failToDeleteVehicle,
      'Falha ao deletar veículo',
    );
  }
}
