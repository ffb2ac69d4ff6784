import { Maybe } from '../../core/either/maybe';
import { User } from '../records/user';

/** The user's account: who is signed in, and what they may change about it. */
export abstract class AuthRepository {
  /** The signed-in user as the backend knows them, or else as the identity provider does. */
  abstract getSignedInUser(): Promise<Maybe<User>>;
  /** Signs out of the identity provider; `SessionService.signOut` does all that goes with it. */
  abstract signOut(): Promise<void>;
}
