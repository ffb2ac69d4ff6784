/*
 * Plays the identity provider: it registers accounts, signs them in, renews their tokens and finds
 * the account behind a token. Accounts are kept in memory by id, and tokens are not stored,
 * because both kinds carry the id themselves. `tokensOf` writes it in, while `withToken` and the
 * refresh route read it out and look it up. A token therefore stops working once its account is
 * deleted or the `Identity` is replaced.
 */
import { randomUUID } from 'node:crypto';
import type { Answers, Call, IdentityAccount } from './answers.ts';
import { Refusal } from './answers.ts';

const HOUR_S = 3600;
const REFRESH = 'refresh-';
/**
 * The doubled backslash leaves one in the key, so that `URLPattern` takes the colon literally and
 * not as the start of a parameter.
 */
const account = <Verb extends string>(verb: Verb) =>
  `POST /identitytoolkit.googleapis.com/v1/accounts\\:${verb}` as const;
const base64 = (record: object): string => Buffer.from(JSON.stringify(record)).toString('base64url');

/** The accounts of the identity provider, and what its client asks for e-mail and password. */
export class Identity {
  private readonly accounts = new Map<string, IdentityAccount>();

  readonly answers: Answers = {
    [account('signUp')]: ({ body }) => {
      const { email, password } = body as IdentityAccount;
      // This check keeps e-mails unique on sign-up; `add` itself makes none.
      if (this.withEmail(email)) throw new Refusal(400, 400, 'EMAIL_EXISTS');
      return this.tokensOf(this.add(email, password));
    },
    [account('signInWithPassword')]: ({ body }) => {
      const { email, password } = body as IdentityAccount;
      const known = this.withEmail(email);
      if (!known) throw new Refusal(400, 400, 'EMAIL_NOT_FOUND');
      if (known.password !== password) throw new Refusal(400, 400, 'INVALID_PASSWORD');
      return { registered: true, ...this.tokensOf(known) };
    },
    [account('lookup')]: (call) => {
      const { id, email, createdAtMs } = this.signedIn(call);
      const providerUserInfo = [{ providerId: 'password', email, federatedId: email, rawId: email }];
      const createdAt = String(createdAtMs);
      return {
        users: [
          { localId: id, email, emailVerified: true, createdAt, lastLoginAt: createdAt, providerUserInfo },
        ],
      };
    },
    [account('delete')]: (call) => {
      this.accounts.delete(this.signedIn(call).id);
      return {};
    },
    'POST /securetoken.googleapis.com/v1/token': ({ body }) => {
      // A refresh token is the prefix and the account id, so taking off the prefix gives the key
      // of the map.
      const known = this.accounts.get((body as { refresh_token: string }).refresh_token.replace(REFRESH, ''));
      if (!known) throw new Refusal(400, 400, 'USER_NOT_FOUND');
      const { idToken, refreshToken, expiresIn } = this.tokensOf(known);
      return {
        id_token: idToken,
        access_token: idToken,
        refresh_token: refreshToken,
        expires_in: expiresIn,
        user_id: known.id,
      };
    },
  };

  add(email: string, password: string): IdentityAccount {
    const added = { id: randomUUID(), email, password, createdAtMs: Date.now() };
    this.accounts.set(added.id, added);
    return added;
  }

  /** Whose ID token this is. */
  withToken(token: string | undefined): IdentityAccount | undefined {
    // The claims are the middle part between the dots. A scheme in front, as in "Bearer x.y.",
    // stays in the first part, so a whole authorization header works as well as a bare token.
    const claims = token?.split('.')[1];
    // A token that is missing or has no dot gives undefined instead of an error.
    return claims
      ? this.accounts.get(JSON.parse(Buffer.from(claims, 'base64url').toString()).sub)
      : undefined;
  }

  private withEmail(email: string): IdentityAccount | undefined {
    return [...this.accounts.values()].find((known) => known.email === email);
  }

  /**
   * These routes carry the ID token in the body, not in the authorization header.
   */
  private signedIn({ body }: Call): IdentityAccount {
    const known = this.withToken((body as { idToken: string }).idToken);
    if (!known) throw new Refusal(400, 400, 'USER_NOT_FOUND');
    return known;
  }

  private tokensOf({ id, email }: IdentityAccount) {
    // Token times are in seconds, while `Date.now()` gives milliseconds.
    const now = Math.floor(Date.now() / 1000);
    const claims = { sub: id, user_id: id, email, iat: now, exp: now + HOUR_S };
    // The token has the three parts of a JWT, with an empty signature after the last dot to suit
    // the algorithm "none".
    const idToken = `${base64({ alg: 'none', typ: 'JWT' })}.${base64(claims)}.`;
    return { localId: id, email, idToken, refreshToken: REFRESH + id, expiresIn: String(HOUR_S) };
  }
}
