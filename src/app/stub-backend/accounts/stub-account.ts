import { User } from '../../accounts/records/user';

/** Signs any e-mail address in. */
export const SIGN_IN_PASSWORD = '12345678*';

/** What the pages that ask for the present password accept. */
export const CURRENT_PASSWORD = 'Motorist123';

export const REFUSED_CODE = '000';
export const REFUSED_CPF = '11144477735';
export const EMAIL_IN_USE = 'emuso@vantro.example';
export const VERIFICATION_TOKEN = 'abc';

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
