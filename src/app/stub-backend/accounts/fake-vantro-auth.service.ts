/*
 * Answers who is signed in and whether registration data is still free, using the shared stub
 * state and two fixed refused values instead of a server.
 */
import { Injectable, inject } from '@angular/core';
import { RegisterAvailability } from '../../accounts/records/registration';
import { User } from '../../accounts/records/user';
import { UserApiError } from '../../accounts/records/user-api-error';
import { VantroAuthService } from '../../accounts/repositories/vantro-auth.service';
import { Either, Left, Right } from '../../core/either/either';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { StorageRepository } from '../../core/storage/storage.repository';
import { StubState } from '../stub-state';
import { EMAIL_IN_USE, REFUSED_CPF } from './stub-account';

@Injectable({ providedIn: 'root' })
export class FakeVantroAuthService extends VantroAuthService {
  private readonly state = inject(StubState);
  private readonly storage = inject(StorageRepository);

  override async getCurrentUser(): Promise<Either<UserApiError<number>, User>> {
    const { user } = this.state;
    if (!user) return Left({ message: 'User not found', internalCode: ServerErrorCode.userNotFound });
    // The copy in storage is not awaited, so the answer doesn't depend on when the write ends.
    void this.storage.setStorage('currentUser', user);
    return Right(user);
  }

  override async getAvailableUserInfoToRegister({
    cpf = '',
    email = '',
  }): Promise<Either<UserApiError, RegisterAvailability>> {
    // The number is compared by its digits, so punctuation makes no difference, while the e-mail
    // must match exactly. A value left out defaults to an empty text and is reported as not
    // informed.
    return Right({
      isCpfAvailable: cpf.replace(/\D/g, '') !== REFUSED_CPF,
      isEmailAvailable: email !== EMAIL_IN_USE,
      isCpfInformed: cpf !== '',
      isEmailInformed: email !== '',
    });
  }
}
