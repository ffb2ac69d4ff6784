import { Either } from '../../core/either/either';
import { Maybe } from '../../core/either/maybe';
import { AnonymizedEmail, AnonymizedPhone } from '../records/account-lookups';
import { AuthFailure } from '../records/auth.failure';
import { EmailAddress, EmailFailure } from '../records/email-address';
import { EmailAnonymizedFailure } from '../records/email-anonymized.failure';
import { Password } from '../records/password';
import { SavePersonalUserDto } from '../records/personal-data';
import { RegistrationData } from '../records/registration';
import { User } from '../records/user';
import { UserUpdateFailure } from '../records/user-update.failure';
import {
  ConfirmationOption,
  PasswordChange,
  VerificationCodePurpose,
  VerificationCodeTicket,
} from '../records/verification-code';

export interface EmailSignInCredentials {
  readonly emailAddress: EmailAddress;
  readonly password: Password;
}

/** The user's account: who is signed in, and what they may change about it. */
export abstract class AuthRepository {
  abstract signInWithEmailAndPassword(
    credentials: EmailSignInCredentials,
  ): Promise<Either<AuthFailure, void>>;
  /** Whether it is the signed-in user's password. */
  abstract checkValidPassword(password: string): Promise<boolean>;
  abstract registerWithUserData(registration: RegistrationData): Promise<Either<AuthFailure, void>>;

  /** The signed-in user as the backend knows them, or else as the identity provider does. */
  abstract getSignedInUser(): Promise<Maybe<User>>;
  abstract savePersonalUserData(changes: SavePersonalUserDto): Promise<Either<UserUpdateFailure, void>>;

  abstract confirmAccount(code: string, token: string): Promise<Either<AuthFailure, void>>;
  abstract resendVerificationCodePassword(
    purpose: VerificationCodePurpose,
    email: string,
    option: ConfirmationOption,
  ): Promise<Either<AuthFailure, VerificationCodeTicket>>;
  /** For somebody who isn't signed in. */
  abstract resendVerificationCodeForgetPassword(
    email: string,
    captchaToken: string,
    option: ConfirmationOption,
  ): Promise<Either<AuthFailure, VerificationCodeTicket>>;
  /** The phone of the account with this address, half hidden; a failure when there is no such account. */
  abstract checkEmailExists(email: string): Promise<Either<AuthFailure, AnonymizedPhone>>;
  abstract changePassword(change: PasswordChange): Promise<Either<AuthFailure, void>>;
  abstract changeEmail(newEmail: string): Promise<Either<UserUpdateFailure, void>>;

  /** Signs out of the identity provider; `SessionService.signOut` does all that goes with it. */
  abstract signOut(): Promise<void>;
  /** Ends the account at the backend; the caller signs out. */
  abstract removeAccount(): Promise<Either<AuthFailure, void>>;

  /** How likely mail is to reach an address, by the service that rates them. */
  abstract checkEmailDeliverability(email: string): Promise<Either<EmailFailure, void>>;
  abstract getAnonymizedEmailByCpf(cpf: string): Promise<Either<EmailAnonymizedFailure, AnonymizedEmail>>;
}
