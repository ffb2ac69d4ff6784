/*
 * Ties each reason why the version check can fail to its message; the Record type won't compile
 * when a new enum member has no message.
 */
import { Failure } from '../../core/errors/failure';

export enum VersionFailureType {
  cannotCheckBreakVersion = 0,
  versionNotAllowedToRun = 1,
}

const MESSAGES: Readonly<Record<VersionFailureType, string>> = {
  [VersionFailureType.cannotCheckBreakVersion]: 'Falha ao obter versão de quebra do app',
  [VersionFailureType.versionNotAllowedToRun]: 'Esta versão não pode mais ser executada',
};

export class VersionFailure extends Failure<VersionFailureType, undefined> {
  constructor(type: VersionFailureType) {
    super(MESSAGES[type], type, undefined, 'VersionFailure');
  }
}
