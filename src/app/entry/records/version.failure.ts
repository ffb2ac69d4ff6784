import { Failure } from '../../core/errors/failure';

export enum VersionFailureType {
  cannotCheckBreakVersion = 0,
  versionNotAllowedToRun = 1,
}

export class VersionFailure extends Failure<VersionFailureType, undefined> {
  private constructor(message: string, type: VersionFailureType) {
    super(message, type, undefined, 'VersionFailure');
  }

  static cannotCheckBreakVersion(): VersionFailure {
    return new VersionFailure(
      'Falha ao obter versão de quebra do app',
      VersionFailureType.cannotCheckBreakVersion,
    );
  }

  static versionNotAllowedToRun(): VersionFailure {
    return new VersionFailure(
      'Esta versão não pode mais ser executada',
      VersionFailureType.versionNotAllowedToRun,
    );
  }
}
