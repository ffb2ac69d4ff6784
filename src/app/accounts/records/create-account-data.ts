import { LoginMethod } from './registration';

export type SocialProvider = Exclude<LoginMethod, 'EMAIL_PASS'>;

/** What a social account already told about somebody who is about to sign up. */
export interface CreateAccountData {
  readonly fullName: string | null;
  readonly cpf: string | null;
  readonly emailAddress: string | null;
  readonly phoneNumber: string | null;
  readonly provider: SocialProvider | null;
}
