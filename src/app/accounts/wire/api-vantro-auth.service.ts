/*
 * Sends the account requests to the backend and gives back an Either, with a UserApiError on the
 * left. Requests run inside attempt or attemptQuietly, where a mapper turns the error into a
 * message and, for some operations, a code that the caller can choose by. Creating an account goes
 * on to NewAccountSteps once the backend has accepted it. Reading the current user joins the
 * backend profile with the identity provider's user, stores the result and reports to analytics
 * when either is missing. Both ways of asking for a verification code meet in requestCode.
 */
import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { Either, Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { attemptQuietly } from '../../core/errors/attempt-quietly';
import { ServerError } from '../../core/errors/server-error';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { toQueryString } from '../../core/http/to-query-string';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { hasPassword } from '../../core/identity/identity-user';
import { StorageRepository } from '../../core/storage/storage.repository';
import { AnonymizedPhone } from '../records/account-lookups';
import { SavePersonalUserDto } from '../records/personal-data';
import { CreateUserDto, RegisterAvailability } from '../records/registration';
import { User, UserRecord } from '../records/user';
import { UserApiError } from '../records/user-api-error';
import {
  ConfirmationOption,
  PasswordChange,
  VerificationCodePurpose,
  VerificationCodeTicket,
} from '../records/verification-code';
import { VantroAuthService } from '../repositories/vantro-auth.service';
import { createUserBody, digitsOf } from './create-user-body';
import { NewAccountSteps } from './new-account-steps';

const USER_URL = `${environment.apiBaseURL}/user`;

/**
 * Exported because ApiAuthRepository recognises this refusal by comparing the message with it.
 */
export const NO_EMAIL = 'E-mail não recebido. Por favor, digite o e-mail da sua conta.';

/**
 * Looked up by the error's errorType. A type without a row gets the general text in createUser.
 */
const REFUSALS_OF_CREATION: Readonly<Record<string, string>> = {
  [ServerErrorCode.emailIsAlreadyBeeingUsed]: 'Este e-mail já está sendo utilizado.',
  [ServerErrorCode.captchaValidationError]: 'Falha na validação do captcha. Por favor, tente novamente.',
  [ServerErrorCode.phoneAlreadyBeingUsed]:
    'Este celular já está cadastrado em outra conta. Use um celular diferente.',
  [ServerErrorCode.cpfIsInvalid]: 'O CPF inserido não é válido. Verifique o número e tente novamente.',
};

const REFUSALS_OF_UPDATE: Readonly<Record<string, string>> = {
  [ServerErrorCode.phoneAlreadyBeingUsed]:
    'Este celular já está sendo utilizado em outra conta. Escolha um número diferente.',
};

/**
 * For operations whose callers need just the text; the backend's code is dropped.
 */
const asTold = ({ message }: ServerError): UserApiError => ({ message });
/**
 * Keeps the code, which callers use to choose a failure or a text of their own, as for a refused
 * e-mail change or account removal.
 */
const withCode = ({ message, code }: ServerError): UserApiError => ({ message, internalCode: code });

/** Every request about the user's account. */
@Injectable({ providedIn: 'root' })
export class ApiVantroAuthService extends VantroAuthService {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly http = inject(CustomHttpClient);
  private readonly identity = inject(IdentityProvider);
  private readonly newAccount = inject(NewAccountSteps);
  private readonly storage = inject(StorageRepository);

  override getAvailableUserInfoToRegister({
    cpf = '',
    email = '',
  }: {
    cpf?: string;
    email?: string;
  }): Promise<Either<UserApiError, RegisterAvailability>> {
    // A blank input becomes undefined and is left out of the query. '529.982.247-25' is sent as
    // 52998224725, while the e-mail is sent untrimmed.
    const query = toQueryString({
      cpf: cpf.trim() ? digitsOf(cpf) : undefined,
      email: email.trim() ? email : undefined,
    });
    return attemptQuietly(
      async () => {
        // An empty query adds nothing, not even the question mark.
        const answer = await this.http.get<{
          data: Pick<RegisterAvailability, 'isCpfAvailable' | 'isEmailAvailable'>;
        }>({ url: `${USER_URL}/can-register${query && `?${query}`}` });
        const { isCpfAvailable, isEmailAvailable } = answeredData(answer);
        return { isCpfAvailable, isEmailAvailable, isCpfInformed: !!cpf, isEmailInformed: !!email };
      },
      () => ({ message: 'Falha ao consultar dados' }),
    );
  }

  /**
   * The result depends on the POST alone. The steps afterwards swallow their own failures, so they
   * can't turn a created account into a Left.
   */
  async createUser(user: CreateUserDto): Promise<Either<UserApiError, void>> {
    const created = await attempt(
      () => this.http.post({ url: USER_URL, data: createUserBody(user) }),
      ({ errorType }) => ({
        message:
          REFUSALS_OF_CREATION[errorType] ??
          'Falha ao criar seu usuário. Por favor, tente novamente mais tarde ou entre em contato com o suporte.',
      }),
    );
    // Has to come before the steps below, which assume that the account exists.
    if (created.isLeft()) return Left(created.extract());
    await this.newAccount.run(user);
    return Right();
  }

  updatePersonalUserData({
    name,
    nickname,
    phone,
  }: SavePersonalUserDto): Promise<Either<UserApiError, void>> {
    return attempt(
      async () => {
        // The phone goes out as bare digits, in the same form as at creation.
        await this.http.patch({ url: USER_URL, data: { phoneNumber: digitsOf(phone), nickname, name } });
      },
      ({ errorType }) => ({ message: REFUSALS_OF_UPDATE[errorType] ?? 'Falha ao salvar dados' }),
    );
  }

  changeEmail(email: string): Promise<Either<UserApiError, void>> {
    return attempt(async () => {
      await this.http.patch({ url: `${USER_URL}/email`, data: { email } });
    }, withCode);
  }

  confirmAccount(confirmationCode: string, token: string): Promise<Either<UserApiError, void>> {
    return attempt(async () => {
      await this.http.post({
        url: `${USER_URL}/account/confirmation-code`,
        data: { confirmationCode, token },
      });
    }, withCode);
  }

  /**
   * Only the 'password' purpose insists on an e-mail; for 'account' the request goes out even when
   * it is empty.
   */
  async resendVerificationCode(
    purpose: VerificationCodePurpose,
    email: string,
    confirmationOption: ConfirmationOption,
  ): Promise<Either<UserApiError, VerificationCodeTicket>> {
    if (purpose === 'password' && !email) return Left({ message: NO_EMAIL });
    return this.requestCode(purpose, { email, confirmationOption });
  }

  async resendVerificationCodeForgetPassword(
    email: string,
    captchaToken: string,
    confirmationOption: ConfirmationOption,
  ): Promise<Either<UserApiError, VerificationCodeTicket>> {
    if (!email && !captchaToken) return Left({ message: NO_EMAIL });
    return this.requestCode('password/captcha', { email, captchaToken, confirmationOption });
  }

  /**
   * Answers with a masked phone, not a yes or no. An empty e-mail is refused first, as it would
   * leave the address without its last segment.
   */
  async checkEmailExists(email: string): Promise<Either<UserApiError, AnonymizedPhone>> {
    if (!email) return Left({ message: NO_EMAIL });
    return attempt(
      async () => {
        const url = `${USER_URL}/phone/anonymized/${pathSegment(email)}`;
        const phone = answeredData(await this.http.get<{ data: AnonymizedPhone }>({ url }));
        // Keeps whatever the backend left unmasked: '*********21' becomes '21' and then '(**)
        // *****-**21'. The mask is fixed, so it fits two revealed digits.
        const lastDigits = phone.phoneAnonymous.replaceAll('*', '');
        return { ...phone, phoneAnonymous: `(**) *****-**${lastDigits}` };
      },
      (error) => (error.errorType === ServerErrorCode.userNotFound ? withCode(error) : asTold(error)),
    );
  }

  changePassword({ newPassword, secretCode, token }: PasswordChange): Promise<Either<UserApiError, void>> {
    return attempt(async () => {
      // The backend knows secretCode as confirmationCode.
      const data = { newPassword, confirmationCode: secretCode, token };
      await this.http.put({ url: `${USER_URL}/password`, data });
    }, asTold);
  }

  /**
   * Succeeds only with both a backend profile that has an id and a user at the identity provider.
   * A failure of either kind takes the same path: it is reported to analytics and returned as a
   * Left.
   */
  override getCurrentUser(): Promise<Either<UserApiError<number>, User>> {
    return attempt(
      async () => {
        const profile = answeredData(await this.http.get<{ data: UserRecord }>({ url: USER_URL }));
        const identityUser = this.identity.currentUser();
        // Thrown inside the attempt so that a missing user or id reaches the mapper below, just
        // like a failed request.
        if (!identityUser || !profile.id) throw new Error('Nobody is signed in');
        // The profile is spread first, so the two fields after it win over values of the same name
        // from the backend.
        const user = new User({
          ...profile,
          updated: true,
          registeredWithEmail: hasPassword(identityUser),
        });
        // Not awaited, and a failed write is ignored: the stored copy is a convenience and must
        // not delay or spoil the answer.
        this.storage.setStorage('currentUser', user).catch(() => undefined);
        return user;
      },
      ({ message, code }) => {
        this.reportMissingUser();
        // The code '202' becomes 202. A missing or non-numeric code gives NaN, which turns into
        // undefined, and so does 0.
        return { message, internalCode: Number(code) || undefined };
      },
    );
  }

  /**
   * The address is `/account` under the base address, not under USER_URL. The code is kept because
   * the repository picks the failure by it.
   */
  deleteUser(): Promise<Either<UserApiError, void>> {
    return attempt(async () => {
      await this.http.delete({ url: `${environment.apiBaseURL}/account` });
    }, withCode);
  }

  /**
   * The path completes the address: 'account' leads to `/user/confirmation/account`,
   * 'password/captcha' to the variant with a captcha. Callers check their inputs beforehand.
   */
  private requestCode(path: string, data: object): Promise<Either<UserApiError, VerificationCodeTicket>> {
    return attempt(async () => {
      const url = `${USER_URL}/confirmation/${path}`;
      return answeredData(await this.http.patch<{ data: VerificationCodeTicket }>({ url, data }));
    }, asTold);
  }

  private reportMissingUser(): void {
    // The empty object lets the destructuring work when nobody is signed in; each of the three is
    // then undefined.
    const { uid, emailVerified, providerData } = this.identity.currentUser() ?? {};
    // Without a uid the event still goes out, with `firebase` undefined, which tells a missing
    // sign-in from a missing profile.
    const firebase = uid && {
      uid,
      emailVerified,
      providerIds: providerData?.map(({ providerId }) => providerId),
    };
    void this.analytics.trackEvent('[debug]_user_not_found', { firebase });
  }
}
