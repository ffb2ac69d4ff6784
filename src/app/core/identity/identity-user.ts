/** The identity provider's user as a plain record, without its tokens. */
export interface IdentityUser {
  readonly uid: string;
  readonly email: string | null;
  readonly displayName: string | null;
  readonly emailVerified: boolean;
  readonly phoneNumber: string | null;
  readonly providerData: readonly { readonly providerId: string; readonly email: string | null }[];
  /** That of the first entry of `providerData`. */
  readonly providerId: string;
  readonly metadata: { readonly creationTime?: string };
}

/** Whether they signed up with e-mail and password. */
export const hasPassword = ({ providerData }: IdentityUser): boolean =>
  providerData.some(({ providerId }) => providerId === 'password');
