/*
 * Plays the account backend from memory: the signed-in user lives in the shared `StubState`, where
 * signing in and registering put it and signing out and removing the account take it away. Edits
 * go through `change`, which replaces the user by an altered copy. Fixed values from the stub
 * account decide which input is refused, so failures can be brought about at will. Some calls wait
 * a moment first, as a network would.
 */
import { Injectable, inject } from '@angular/core';
import { AnonymizedEmail, AnonymizedPhone } from '../../accounts/records/account-lookups';
import { AuthFailure } from '../../accounts/records/auth.failure';
import { EmailFailure } from '../../accounts/records/email-address';
import { EmailAnonymizedFailure } from '../../accounts/records/email-anonymized.failure';
import { SavePersonalUserDto } from '../../accounts/records/personal-data';
import { RegistrationData } from '../../accounts/records/registration';
import { User } from '../../accounts/records/user';
import { UserUpdateFailure } from '../../accounts/records/user-update.failure';
import { PasswordChange, VerificationCodeTicket } from '../../accounts/records/verification-code';
import { AuthRepository, EmailSignInCredentials } from '../../accounts/repositories/auth.repository';
import { VehicleRepository } from '../../accounts/repositories/vehicle.repository';
import { Either, Left, Right } from '../../core/either/either';
import { Just, Maybe, Nothing } from '../../core/either/maybe';
import { sleep } from '../../core/time/sleep';
import { StubState } from '../stub-state';
import {
  CURRENT_PASSWORD,
  EMAIL_IN_USE,
  REFUSED_CODE,
  REFUSED_CPF,
  SIGN_IN_PASSWORD,
  VERIFICATION_TOKEN,
  stubUser,
} from './stub-account';

const LATENCY_MS = 100;

@Injectable({ providedIn: 'root' })
export class FakeAuthRepository extends AuthRepository {
  private readonly state = inject(StubState);
  private readonly vehicles = inject(VehicleRepository);

  override async signInWithEmailAndPassword({
    emailAddress,
    password,
  }: EmailSignInCredentials): Promise<Either<AuthFailure, void>> {
    await sleep(LATENCY_MS);
    // A wrong password returns before the state is touched, so whoever was signed in stays so. The
    // e-mail address plays no part in the decision.
    if (password.getValueOrFailedValue() !== SIGN_IN_PASSWORD) {
      return Left(AuthFailure.invalidEmailAndPasswordCombination());
    }
    this.state.user = stubUser(emailAddress.getOrCrash());
    return Right();
  }

  override async checkValidPassword(password: string): Promise<boolean> {
    // Compares with a constant of its own, apart from the one for signing in, and needs no
    // signed-in user.
    return password === CURRENT_PASSWORD;
  }

  override async registerWithUserData(registration: RegistrationData): Promise<Either<AuthFailure, void>> {
    const { cpf, emailAddress, fullName, phoneNumber, licensePlate } = registration;
    await sleep(LATENCY_MS);
    // Formatting is stripped before comparing, so 123.456.789-09 and 12345678909 count as the same
    // number. The refusal comes before any change of state.
    if (cpf.getOrCrash().replace(/\D/g, '') === REFUSED_CPF) return Left(AuthFailure.serverError());

    const name = fullName.getOrCrash();
    // Starts from the stub user and lets the entered data override it, so fields that the form
    // doesn't ask for still have values. The nickname is the first word of the name: Ana Maria
    // Souza becomes Ana. The account starts unverified until `confirmAccount` or
    // `savePersonalUserData` changes that.
    this.state.user = new User({
      ...stubUser(emailAddress.getOrCrash()),
      name,
      nickname: name.split(' ')[0],
      document: cpf.getOrCrash().replace(/\D/g, ''),
      phoneNumber: phoneNumber.getOrCrash().replace(/\D/g, ''),
      accountVerified: false,
    });
    await this.vehicles.createPlate(licensePlate);
    return Right();
  }

  override async getSignedInUser(): Promise<Maybe<User>> {
    await sleep(LATENCY_MS);
    return this.state.user ? Just(this.state.user) : Nothing;
  }

  override async savePersonalUserData({
    name,
    nickname,
    phone,
  }: SavePersonalUserDto): Promise<Either<UserUpdateFailure, void>> {
    await sleep(LATENCY_MS);
    // Checked here because `change` does nothing without a user, and the caller would otherwise be
    // told of a success.
    if (!this.state.user) return Left(UserUpdateFailure.failedToChangeTheUser('Falha ao salvar dados'));
    // Saving personal data also marks the account as verified.
    this.change({ name, nickname, phoneNumber: phone, accountVerified: true });
    return Right();
  }

  override async confirmAccount(): Promise<Either<AuthFailure, void>> {
    // Without a signed-in user nothing changes, yet the answer is still a success.
    this.change({ accountVerified: true });
    return Right();
  }

  override async resendVerificationCodePassword(): Promise<Either<AuthFailure, VerificationCodeTicket>> {
    return Right({ token: VERIFICATION_TOKEN });
  }

  override async resendVerificationCodeForgetPassword(): Promise<
    Either<AuthFailure, VerificationCodeTicket>
  > {
    return Right({ token: VERIFICATION_TOKEN });
  }

  override async checkEmailExists(email: string): Promise<Either<AuthFailure, AnonymizedPhone>> {
    // Any address that isn't empty counts as known and gets the same masked phone number.
    return email ? Right({ phoneAnonymous: '(**) *****-**34' }) : Left(AuthFailure.failToValidateEmail(''));
  }

  override async changePassword({ secretCode }: PasswordChange): Promise<Either<AuthFailure, void>> {
    // One particular code is refused and all others pass. The new password isn't stored, so
    // signing in still expects the same constant as before.
    return secretCode === REFUSED_CODE
      ? Left(AuthFailure.failToChangeThePassword('Código secreto inválido'))
      : Right();
  }

  override async changeEmail(email: string): Promise<Either<UserUpdateFailure, void>> {
    // The taken address is refused before the change, so the user keeps the old one.
    if (email === EMAIL_IN_USE) {
      return Left(UserUpdateFailure.failedToChangeTheUser('E-mail já está sendo utilizado'));
    }
    this.change({ email });
    return Right();
  }

  override async signOut(): Promise<void> {
    this.state.user = undefined;
  }

  override async removeAccount(): Promise<Either<AuthFailure, void>> {
    this.state.user = undefined;
    return Right();
  }

  override async checkEmailDeliverability(email: string): Promise<Either<EmailFailure, void>> {
    return email ? Right() : Left(EmailFailure.invalidEmail(email));
  }

  override async getAnonymizedEmailByCpf(
    cpf: string,
  ): Promise<Either<EmailAnonymizedFailure, AnonymizedEmail>> {
    // No lookup takes place: every number is answered with the failure for an unknown user.
    return Left(EmailAnonymizedFailure.userNotFound(cpf));
  }

  private change(changes: Partial<User>): void {
    // Builds a new `User` and assigns it to the state rather than editing the old one, so a
    // reference taken earlier keeps its values. A key that is present with the value undefined
    // still overwrites the old value.
    if (this.state.user) this.state.user = new User({ ...this.state.user, ...changes });
  }
}
