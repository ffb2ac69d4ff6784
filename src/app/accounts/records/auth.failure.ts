import { Failure } from '../../core/errors/failure';

export enum AuthFailureType {
  cancelledByUser = 0,
  serverError = 1,
  emailAlreadyInUse = 2,
  invalidEmailAndPasswordCombination = 3,
  cpfAlreadyInUse = 4,
  failedToRegisterTheUser = 5,
  licensePlateAlreadyInUse = 6,
  failToRemoveAccount = 7,
  failToChangeThePassword = 8,
  failToSendValidationCode = 9,
  failToValidateEmail = 10,
  failToSendForgotPassword = 11,
  userNotFound = 12,
  emailableFailed = 13,
  userHasActiveSubscription = 14,
  userHasPendingStays = 15,
  userHasActiveStay = 16,
  tooManyLoginAttempts = 17,
  genericLoginFailure = 18,
  invalidForm = 19,
  unnaceptedTerms = 20,
  captchaUndefined = 21,
  socialLoginFailure = 22,
  getVantroUserFailure = 23,
}

/** Signing in or up, credentials and the account's removal. */
export class AuthFailure extends Failure<AuthFailureType, undefined> {
  private constructor(type: AuthFailureType, message: string) {
    super(message, type, undefined, 'AuthFailure');
  }

  static serverError(): AuthFailure {
    return new AuthFailure(AuthFailureType.serverError, 'Erro ao comunicar com o servidor');
  }

  static emailAlreadyInUse(): AuthFailure {
    return new AuthFailure(AuthFailureType.emailAlreadyInUse, 'Este e-mail já está sendo utilizado.');
  }

  static invalidEmailAndPasswordCombination(): AuthFailure {
    return new AuthFailure(AuthFailureType.invalidEmailAndPasswordCombination, 'E-mail ou senha inválidos.');
  }

  static cpfAlreadyInUse(): AuthFailure {
    return new AuthFailure(AuthFailureType.cpfAlreadyInUse, 'Este CPF já está sendo utilizado.');
  }

  static failedToRegisterTheUser(reason: string): AuthFailure {
    return new AuthFailure(
      AuthFailureType.failedToRegisterTheUser,
      `Falha ao realizar o cadastro. ${reason}`,
    );
  }

  static failToRemoveAccount(reason: string): AuthFailure {
    return new AuthFailure(AuthFailureType.failToRemoveAccount, `Falha ao remover conta. Motivo: ${reason}`);
  }

  static failToChangeThePassword(reason: string): AuthFailure {
    return new AuthFailure(
      AuthFailureType.failToChangeThePassword,
      `Falha ao alterar senha. Motivo: ${reason}`,
    );
  }

  static failToSendValidationCode(reason: string): AuthFailure {
    return new AuthFailure(
      AuthFailureType.failToSendValidationCode,
      `Falha ao enviar código. Motivo: ${reason}`,
    );
  }

  static failToValidateEmail(reason: string): AuthFailure {
    return new AuthFailure(AuthFailureType.failToValidateEmail, `Falha ao validar conta. Motivo: ${reason}`);
  }

  static failToSendForgotPassword(reason: string): AuthFailure {
    return new AuthFailure(
      AuthFailureType.failToSendForgotPassword,
      `Falha ao enviar o código de alteração de senha. Motivo: ${reason}`,
    );
  }

  static userNotFound(): AuthFailure {
    return new AuthFailure(AuthFailureType.userNotFound, 'Endereço de e-mail não encontrado.');
  }

  static userHasActiveSubscription(): AuthFailure {
    return new AuthFailure(
      AuthFailureType.userHasActiveSubscription,
      'Você possui uma assinatura zibPass ativa. Cancele o seu zibPass antes de excluir sua conta.',
    );
  }

  static userHasPendingStays(): AuthFailure {
    return new AuthFailure(
      AuthFailureType.userHasPendingStays,
      'Você possui estadias pendentes. Regularize suas pendências antes de excluir sua conta.',
    );
  }

  static userHasActiveStay(): AuthFailure {
    return new AuthFailure(
      AuthFailureType.userHasActiveStay,
      'Você possui uma estadias aberta. Feche sua estadia antes de excluir sua conta.',
    );
  }

  static tooManyLoginAttempts(): AuthFailure {
    return new AuthFailure(
      AuthFailureType.tooManyLoginAttempts,
      `Seu usuário foi temporariamente bloqueado por ter realizado muitas tentativas
      consecutivas de login mal sucedidas. Tente novamente mais tarde.`,
    );
  }

  static genericLoginFailure(): AuthFailure {
    return new AuthFailure(
      AuthFailureType.genericLoginFailure,
      `Não foi possível realizar seu login. Verifique seu e-mail e senha e tente novamente.
      Caso não se lembre de sua senha, você pode recuperá-la tocando em "Esqueci minha senha".`,
    );
  }

  static captchaUndefined(): AuthFailure {
    return new AuthFailure(AuthFailureType.captchaUndefined, 'O preenchimento do captcha é obrigatório!');
  }
}
