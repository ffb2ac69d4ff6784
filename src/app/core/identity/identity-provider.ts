import { IdentityUser } from './identity-user';

/** A refusal of the identity provider, with its code ("auth/wrong-password") and its HTTP status where it has one. */
export class IdentityError extends Error {
  constructor(
    readonly code: string,
    readonly status?: number,
  ) {
    super(code);
  }
}

/** Who a person is: e-mail and password accounts, the signed-in user and their token. */
export abstract class IdentityProvider {
  /** Completes when it is known whether somebody is signed in; before that `currentUser` tells nothing. */
  abstract ready(): Promise<void>;
  abstract currentUser(): IdentityUser | undefined;
  /** The token that the backend accepts, or nothing when nobody is signed in. */
  abstract idToken(): Promise<string | undefined>;
  /** Calls back with the present user and at every change; gives the function that ends it. */
  abstract onUserChange(listener: (user: IdentityUser | undefined) => void): () => void;
  abstract signInWithEmailAndPassword(email: string, password: string): Promise<IdentityUser>;
  abstract createUserWithEmailAndPassword(email: string, password: string): Promise<IdentityUser>;
  abstract deleteCurrentUser(): Promise<void>;
  abstract signOut(): Promise<void>;
}
