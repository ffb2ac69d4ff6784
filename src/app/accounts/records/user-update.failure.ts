import { Failure } from '../../core/errors/failure';

export enum UserUpdateFailureType {
  cancelledByUser = 0,
  serverError = 1,
  failedToChangeTheUser = 2,
  failedToChangeTheEmail = 3,
}

export class UserUpdateFailure extends Failure<UserUpdateFailureType, undefined> {
  private constructor(type: UserUpdateFailureType, message: string) {
    super(message, type, undefined, 'UserUpdateFailure');
  }

  static failedToChangeTheUser(reason: string): UserUpdateFailure {
    return new UserUpdateFailure(
      UserUpdateFailureType.failedToChangeTheUser,
      `Falha ao alterar o cadastro. ${reason}`,
    );
  }

  static failedToChangeTheEmail(reason: string): UserUpdateFailure {
    return new UserUpdateFailure(
      UserUpdateFailureType.failedToChangeTheEmail,
      `Falha ao alterar o e-mail. ${reason}`,
    );
  }
}
