/*
 * Carries out account operations and gives their results as Either or Maybe values whose failures
 * belong to the domain. Sign-in and registration are handed to other services as they are, while
 * requests about the user's account go to ApiVantroAuthService and return through refusedAs, which
 * keeps a value and translates a UserApiError. Tables at the top choose a failure or text by the
 * backend's code, with a fallback for a code that has no row. The identity provider is the second
 * source for the signed-in user when the backend gives no profile. The lookup of an e-mail by CPF
 * makes its own request.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { Just, Maybe, Nothing } from '../../core/either/maybe';
import { environment } from '../../core/environment/environment';
import { attemptQuietly } from '../../core/errors/attempt-quietly';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { pathSegment } from '../../core/http/path-segment';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { hasPassword } from '../../core/identity/identity-user';
import { AnonymizedEmail, AnonymizedPhone } from '../records/account-lookups';
import { AuthFailure } from '../records/auth.failure';
import { EmailFailure } from '../records/email-address';
import { EmailAnonymizedFailure } from '../records/email-anonymized.failure';
import { SavePersonalUserDto } from '../records/personal-data';
import { RegistrationData } from '../records/registration';
import { User } from '../records/user';
import { UserApiError } from '../records/user-api-error';
import { UserUpdateFailure } from '../records/user-update.failure';
import {
  ConfirmationOption,
  PasswordChange,
  VerificationCodePurpose,
  VerificationCodeTicket,
} from '../records/verification-code';
import { AuthRepository, EmailSignInCredentials } from '../repositories/auth.repository';
import { ApiVantroAuthService, NO_EMAIL } from './api-vantro-auth.service';
import { EmailDeliverability } from './email-deliverability';
import { IdentityAccounts } from './identity-accounts';
import { RegistrationSteps } from './registration-steps';

/**
 * Compared with strict equality in confirmAccount, so the text '59' matches and the number 59
 * would not.
 */
const WRONG_CODE = '59';

/**
 * Object keys are text, so a code finds its row whether it arrives as 210 or as '210'. A code
 * without a row leaves the backend's own message in place.
 */
const REFUSALS_OF_NEW_EMAIL: Readonly<Record<string, string>> = {
  201: 'Por favor valide seu e-mail atual antes de alterar.',
  202: 'Usuário não encontrado.',
  210: 'E-mail já sendo utilizado.',
  319: 'E-mail já sendo utilizado.',
  888888: 'Campo de novo e-mail vazio.',
};

/**
 * Holds factories, not failures, so a failure is built only once a removal is refused. They are
 * called detached from AuthFailure and so must not rely on `this` being that class.
 */
const REFUSALS_OF_REMOVAL: Readonly<Record<string, () => AuthFailure>> = {
  104: AuthFailure.userHasActiveSubscription,
  450: AuthFailure.userHasPendingStays,
  451: AuthFailure.userHasPendingStays,
};

@Injectable({ providedIn: 'root' })
export class ApiAuthRepository extends AuthRepository {
  private readonly accounts = inject(IdentityAccounts);
  private readonly deliverability = inject(EmailDeliverability);
  private readonly http = inject(CustomHttpClient);
  private readonly identity = inject(IdentityProvider);
  private readonly registration = inject(RegistrationSteps);
  private readonly vantroAuth = inject(ApiVantroAuthService);

  override signInWithEmailAndPassword(
    credentials: EmailSignInCredentials,
  ): Promise<Either<AuthFailure, void>> {
    return this.accounts.signIn(credentials);
  }

  /**
   * Signs in again with the current user's e-mail, which leaves the verdict on the password to the
   * provider. False also covers nobody signed in, a user without an e-mail and a sign-in that
   * failed for another reason, such as a lost network, so it doesn't prove that the password is
   * wrong.
   */
  override async checkValidPassword(password: string): Promise<boolean> {
    try {
      const email = this.identity.currentUser()?.email;
      if (!email) return false;
      // Awaited inside the try so that a rejected sign-in lands in the catch and becomes false.
      return (await this.identity.signInWithEmailAndPassword(email, password)).email === email;
    } catch {
      return false;
    }
  }

  override registerWithUserData(registration: RegistrationData): Promise<Either<AuthFailure, void>> {
    return this.registration.run(registration);
  }

  /**
   * The backend's profile comes first. Whatever error it ends in, the identity provider is asked
   * next, so Nothing means that the provider has no user with a uid either.
   */
  override async getSignedInUser(): Promise<Maybe<User>> {
    const user = await this.vantroAuth.getCurrentUser();
    return user.isRight() ? Just(user.extract()) : this.userOfIdentityProvider();
  }

  override async savePersonalUserData(
    changes: SavePersonalUserDto,
  ): Promise<Either<UserUpdateFailure, void>> {
    return refusedAs(
      await this.vantroAuth.updatePersonalUserData(changes),
      because(UserUpdateFailure.failedToChangeTheUser),
    );
  }

  override async confirmAccount(code: string, token: string): Promise<Either<AuthFailure, void>> {
    return refusedAs(await this.vantroAuth.confirmAccount(code, token), ({ internalCode, message }) =>
      AuthFailure.failToValidateEmail(
        internalCode === WRONG_CODE ? 'Código de validação incorreto. Tente novamente.' : message,
      ),
    );
  }

  override async resendVerificationCodePassword(
    purpose: VerificationCodePurpose,
    email: string,
    option: ConfirmationOption,
  ): Promise<Either<AuthFailure, VerificationCodeTicket>> {
    return refusedAs(
      await this.vantroAuth.resendVerificationCode(purpose, email, option),
      because(AuthFailure.failToSendValidationCode),
    );
  }

  override async resendVerificationCodeForgetPassword(
    email: string,
    captchaToken: string,
    option: ConfirmationOption,
  ): Promise<Either<AuthFailure, VerificationCodeTicket>> {
    return refusedAs(
      await this.vantroAuth.resendVerificationCodeForgetPassword(email, captchaToken, option),
      because(AuthFailure.failToSendValidationCode),
    );
  }

  /**
   * The failure is chosen by comparing message texts, not codes. NO_EMAIL is the service's own
   * constant, returned before any request when the e-mail is empty, so both sides must keep using
   * the same constant.
   */
  override async checkEmailExists(email: string): Promise<Either<AuthFailure, AnonymizedPhone>> {
    return refusedAs(await this.vantroAuth.checkEmailExists(email), ({ message }) => {
      if (message === 'User not found') return AuthFailure.userNotFound();
      return message === NO_EMAIL ? AuthFailure.failToSendForgotPassword(message) : AuthFailure.serverError();
    });
  }

  override async changePassword(change: PasswordChange): Promise<Either<AuthFailure, void>> {
    return refusedAs(
      await this.vantroAuth.changePassword(change),
      because(AuthFailure.failToChangeThePassword),
    );
  }

  override async changeEmail(newEmail: string): Promise<Either<UserUpdateFailure, void>> {
    // Code 210 gives 'E-mail já sendo utilizado.', while 999, which has no row, lets the backend's
    // message through. A missing code finds no row either.
    return refusedAs(await this.vantroAuth.changeEmail(newEmail), ({ internalCode = '', message }) =>
      UserUpdateFailure.failedToChangeTheEmail(REFUSALS_OF_NEW_EMAIL[internalCode] ?? message),
    );
  }

  override signOut(): Promise<void> {
    return this.identity.signOut();
  }

  override async removeAccount(): Promise<Either<AuthFailure, void>> {
    // Codes 450 and 451 both end as userHasPendingStays; a code without a row, or no code, ends in
    // removalFailed. The backend's message is not passed on.
    return refusedAs(await this.vantroAuth.deleteUser(), ({ internalCode = '' }) =>
      (REFUSALS_OF_REMOVAL[internalCode] ?? removalFailed)(),
    );
  }

  override checkEmailDeliverability(email: string): Promise<Either<EmailFailure, void>> {
    return this.deliverability.check(email);
  }

  override getAnonymizedEmailByCpf(cpf: string): Promise<Either<EmailAnonymizedFailure, AnonymizedEmail>> {
    return attemptQuietly(
      async () => {
        const url = `${environment.apiBaseURL}/user/email/anonymized/document/${pathSegment(cpf)}`;
        // The body is the record itself here, not an object that holds the record under `data` as
        // in the service's requests.
        return (await this.http.get<AnonymizedEmail>({ url })).data;
      },
      () => EmailAnonymizedFailure.userNotFound(cpf),
    );
  }

  /** Somebody who signed in, and whose profile is out of reach or was never made. */
  private userOfIdentityProvider(): Maybe<User> {
    const identityUser = this.identity.currentUser();
    if (!identityUser?.uid) return Nothing;
    // `updated: false` marks a user built from sign-in data alone; the service sets it to true for
    // one that has a backend profile.
    return Just(
      new User({
        id: identityUser.uid,
        email: identityUser.email ?? undefined,
        name: identityUser.displayName ?? '',
        updated: false,
        accountVerified: identityUser.emailVerified,
        registeredWithEmail: hasPassword(identityUser),
      }),
    );
  }
}

const removalFailed = (): AuthFailure =>
  AuthFailure.failToRemoveAccount(
    'Falha ao remover conta, por favor entre em contato com o suporte ou tente novamente mais tarde.',
  );

/**
 * Fits a factory that wants a reason to refusedAs, which hands over the whole UserApiError. Only
 * the message gets through, so a refusal that depends on the code needs its own function.
 */
const because =
  <Refusal>(toFailure: (reason: string) => Refusal) =>
  ({ message }: UserApiError): Refusal =>
    toFailure(message);

/**
 * Calls toFailure for a Left only. A Right is wrapped again around the same value, so that the
 * result carries the caller's failure type.
 */
function refusedAs<Value, Refusal>(
  answer: Either<UserApiError, Value>,
  toFailure: (error: UserApiError) => Refusal,
): Either<Refusal, Value> {
  return answer.isLeft() ? Left(toFailure(answer.extract())) : Right(answer.extract());
}
