/*
 * Registers a user in an order that refuses what it can before anything is created. The inputs are
 * checked first, then the backend tells whether CPF and e-mail are free, then the user record is
 * built, and only after that come the account and the profile. Someone already signed in skips the
 * first two checks and goes straight from the record to the profile. The first step that fails
 * ends the run with a Left.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { AuthFailure } from '../records/auth.failure';
import { Password } from '../records/password';
import { CreateUserDto, RegistrationData } from '../records/registration';
import { ApiVantroAuthService } from './api-vantro-auth.service';
import { IdentityAccounts } from './identity-accounts';

const DATA_MISSING = 'Dados obrigatórios não informados';

/**
 * A registration makes an account at the identity provider and then a profile at the backend. Whoever signed in with
 * another provider, or whose earlier attempt stopped half-way, has the account already.
 */
@Injectable({ providedIn: 'root' })
export class RegistrationSteps {
  private readonly accounts = inject(IdentityAccounts);
  private readonly identity = inject(IdentityProvider);
  private readonly vantroAuth = inject(ApiVantroAuthService);

  async run(registration: RegistrationData): Promise<Either<AuthFailure, void>> {
    // The current user is read once this has settled. A rejection is swallowed, and the run goes
    // on with whatever currentUser tells then.
    await this.identity.ready().catch(() => undefined);
    const hasAccount = this.identity.currentUser() !== undefined;
    // The ?? spares the backend a question when refusalOf already objects. takenData depends on
    // this order: its getOrCrash calls need a CPF and an e-mail address that were found valid.
    const refusal = hasAccount
      ? undefined
      : (refusalOf(registration) ?? (await this.takenData(registration)));
    if (refusal) return Left(refusal);

    const user = newUserOf(registration);
    // refusalOf doesn't look at the phone number, so an invalid one is stopped here, still before
    // an account is made.
    if (!user) return Left(AuthFailure.failedToRegisterTheUser(DATA_MISSING));
    if (hasAccount) return this.createProfile(user);

    const account = await this.createOrReuseAccount(registration);
    if (account.isLeft()) return account;
    const profile = await this.createProfile(user);
    // Without a profile the account is removed again. If the removal fails too, the caller still
    // gets the profile's failure.
    if (profile.isLeft()) await this.identity.deleteCurrentUser().catch(() => undefined);
    return profile;
  }

  private async takenData({ cpf, emailAddress }: RegistrationData): Promise<AuthFailure | undefined> {
    const available = await this.vantroAuth.getAvailableUserInfoToRegister({
      cpf: cpf.getOrCrash(),
      email: emailAddress.getOrCrash(),
    });
    if (available.isLeft()) return AuthFailure.serverError();
    const { isCpfAvailable, isEmailAvailable } = available.extract();
    // When both are taken, the CPF is the one reported.
    if (!isCpfAvailable) return AuthFailure.cpfAlreadyInUse();
    return isEmailAvailable ? undefined : AuthFailure.emailAlreadyInUse();
  }

  private async createOrReuseAccount({
    emailAddress,
    password = new Password(),
  }: RegistrationData): Promise<Either<AuthFailure, void>> {
    const created = await this.accounts.create({ emailAddress, password });
    if (created.isRight()) return created;
    // Succeeds for an account left by an earlier attempt with the same password. Otherwise the
    // caller gets the failure of the creation, not that of the sign-in.
    const signedIn = await this.accounts.signIn({ emailAddress, password });
    return signedIn.isRight() ? signedIn : created;
  }

  private async createProfile(user: CreateUserDto): Promise<Either<AuthFailure, void>> {
    const created = await this.vantroAuth.createUser(user);
    return created.isLeft() ? Left(AuthFailure.failedToRegisterTheUser(created.extract().message)) : Right();
  }
}

/** What can be refused before anybody is asked. */
function refusalOf(registration: RegistrationData): AuthFailure | undefined {
  const { loginMethod, password, acceptedTerms, cpf, fullName, licensePlate, emailAddress } = registration;
  if (loginMethod !== 'EMAIL_PASS' || !password?.isValid) {
    return AuthFailure.failedToRegisterTheUser(DATA_MISSING);
  }
  // Comes before the inputs: with the terms open and an invalid plate, the message is about the
  // terms.
  if (!acceptedTerms) return AuthFailure.failedToRegisterTheUser('Os termos devem ser aceitos');
  return [cpf, fullName, licensePlate, emailAddress].every(({ isValid }) => isValid)
    ? undefined
    : AuthFailure.failedToRegisterTheUser(DATA_MISSING);
}

/** Nothing when one of the inputs breaks its rules. */
function newUserOf(registration: RegistrationData): CreateUserDto | undefined {
  const { emailAddress, cpf, fullName, licensePlate, phoneNumber, ...choices } = registration;
  const inputs = [emailAddress, cpf, fullName, licensePlate, phoneNumber];
  // Has to come first, since getOrCrash is called on all five below.
  if (!inputs.every(({ isValid }) => isValid)) return undefined;
  return {
    ...choices,
    email: emailAddress.getOrCrash(),
    cpf: cpf.getOrCrash(),
    fullName: fullName.getOrCrash(),
    licensePlate: licensePlate.getOrCrash(),
    phoneNumber: phoneNumber.getOrCrash(),
    currentDate: new Date(),
  };
}
