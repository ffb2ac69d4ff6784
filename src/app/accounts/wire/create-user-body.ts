/*
 * Builds the request body for a new account from the registration data, bringing CPF and phone
 * into the bare digits the backend is sent.
 */
import { CreateUserDto, LoginMethod } from '../records/registration';

/** A new account as the backend takes it. The password goes to the identity provider alone. */
export interface CreateUserBody {
  readonly document: string;
  readonly email: string;
  readonly phoneNumber: string;
  readonly nickname: string;
  readonly name: string;
  readonly captchaToken: string;
  readonly referralCode: string | false;
  readonly acceptedPromotionalEmailsTerms: boolean;
  readonly loginMethod: LoginMethod;
  readonly discountId: string | null;
  readonly discountCode: string | null;
  readonly currentDate: string;
}

/**
 * '(11) 98765-4321' becomes '11987654321'. Text without digits gives an empty string, not an
 * error.
 */
export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/**
 * The nickname is the text before the first space: 'Ana Maria Souza' gives 'Ana', and a name
 * without spaces is used whole. The date goes out in UTC, as toISOString writes it.
 */
export function createUserBody(user: CreateUserDto): CreateUserBody {
  return {
    document: digitsOf(user.cpf),
    email: user.email,
    phoneNumber: digitsOf(user.phoneNumber),
    nickname: user.fullName.split(' ')[0] ?? '',
    name: user.fullName,
    captchaToken: user.captchaToken,
    referralCode: user.referralCode,
    acceptedPromotionalEmailsTerms: user.acceptedPromotionalEmailsTerms,
    loginMethod: user.loginMethod,
    discountId: user.discountId,
    discountCode: user.discountCode,
    currentDate: user.currentDate.toISOString(),
  };
}
