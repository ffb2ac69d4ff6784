import { User } from '../../accounts/records/user';

/** Signs any e-mail address in. */
export const SIGN_IN_PASSWORD = '12345678*';

/** Who is signed in after a sign-in with this address. */
export function stubUser(email: string): User {
  return new User({
    id: '123',
    name: email,
    email,
    updated: true,
    document: '52998224725',
    nickname: 'email',
    phoneNumber: '11999990000',
    accountVerified: true,
    registeredWithEmail: true,
  });
}
