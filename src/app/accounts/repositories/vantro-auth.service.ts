import { Either } from '../../core/either/either';
import { RegisterAvailability } from '../records/registration';
import { User } from '../records/user';
import { UserApiError } from '../records/user-api-error';

/** The backend's user API, for those who must tell its refusals apart; everybody else asks `AuthRepository`. */
export abstract class VantroAuthService {
  /** Also keeps the user on the device, for a start without a network. */
  abstract getCurrentUser(): Promise<Either<UserApiError<number>, User>>;
  abstract getAvailableUserInfoToRegister(info: {
    cpf?: string;
    email?: string;
  }): Promise<Either<UserApiError, RegisterAvailability>>;
}
