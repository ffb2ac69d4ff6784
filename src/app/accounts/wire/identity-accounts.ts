/*
 * Signs in and creates accounts at the identity provider, then translates what it throws into
 * AuthFailure. Both methods unwrap the e-mail and password inside the try, and both get a code
 * from refusalCode, which they look up in a table of their own. That lookup also records a status
 * for the error display.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { ValueError } from '../../core/errors/value-object';
import { setLastApiErrorStatus } from '../../core/http/last-api-error';
import { IdentityError, IdentityProvider } from '../../core/identity/identity-provider';
import { AuthFailure } from '../records/auth.failure';
import { EmailSignInCredentials } from '../repositories/auth.repository';

const NO_ANSWER = 'auth/network-request-failed';
const TOO_MANY_REQUESTS = 'auth/too-many-requests';

const REFUSALS_OF_SIGN_IN: Readonly<Record<string, () => AuthFailure>> = {
  [NO_ANSWER]: AuthFailure.serverError, // nothing is known against e-mail and password
  'auth/user-not-found': AuthFailure.invalidEmailAndPasswordCombination,
  'auth/wrong-password': AuthFailure.invalidEmailAndPasswordCombination,
  [TOO_MANY_REQUESTS]: AuthFailure.tooManyLoginAttempts,
};

/**
 * NO_ANSWER has no row here, so an error that isn't an IdentityError falls to serverError in
 * create.
 */
const REFUSALS_OF_CREATION: Readonly<Record<string, () => AuthFailure>> = {
  'auth/email-already-in-use': AuthFailure.emailAlreadyInUse,
  'auth/user-not-found': AuthFailure.invalidEmailAndPasswordCombination,
  'auth/wrong-password': AuthFailure.invalidEmailAndPasswordCombination,
};

/** Accounts by e-mail and password at the identity provider; its refusals become failures here. */
@Injectable({ providedIn: 'root' })
export class IdentityAccounts {
  private readonly identity = inject(IdentityProvider);

  async signIn({ emailAddress, password }: EmailSignInCredentials): Promise<Either<AuthFailure, void>> {
    try {
      // getOrCrash runs before the call, so a value that breaks its rules throws and no request is
      // made.
      await this.identity.signInWithEmailAndPassword(emailAddress.getOrCrash(), password.getOrCrash());
      return Right();
    } catch (error) {
      // A password that breaks the rules can't be anybody's.
      if (error instanceof ValueError) return Left(AuthFailure.invalidEmailAndPasswordCombination());
      // The parentheses matter: the factory is chosen first, then called. A code without a row
      // gives genericLoginFailure.
      return Left((REFUSALS_OF_SIGN_IN[refusalCode(error)] ?? AuthFailure.genericLoginFailure)());
    }
  }

  async create({ emailAddress, password }: EmailSignInCredentials): Promise<Either<AuthFailure, void>> {
    try {
      await this.identity.createUserWithEmailAndPassword(emailAddress.getOrCrash(), password.getOrCrash());
      return Right();
    } catch (error) {
      return Left((REFUSALS_OF_CREATION[refusalCode(error)] ?? AuthFailure.serverError)());
    }
  }
}

/** The next toast of an error shows the status with the mark "F". */
function refusalCode(error: unknown): string {
  if (!(error instanceof IdentityError)) return NO_ANSWER; // its client has not arrived
  // The error's own status is used when it has one. Otherwise 'auth/too-many-requests' counts as
  // 429 and another code as 400; `code` must be taken out first, because the default for `status`
  // reads it.
  const { code, status = code === TOO_MANY_REQUESTS ? 429 : 400 } = error;
  setLastApiErrorStatus(status, 'F');
  return code;
}
