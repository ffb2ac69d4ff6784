import { Cpf } from './cpf';
import { EmailAddress } from './email-address';
import { FullName } from './full-name';
import { LicensePlate } from './license-plate';
import { Password } from './password';
import { PhoneNumber } from './phone-number';

export type LoginMethod = 'EMAIL_PASS' | 'GOOGLE' | 'APPLE';

/** What of a registration is no input to be checked. */
export interface RegistrationChoices {
  readonly acceptedPromotionalEmailsTerms: boolean;
  readonly captchaToken: string;
  readonly referralCode: string | false;
  readonly loginMethod: LoginMethod;
  readonly discountId: string | null;
  /** The coupon in capitals. */
  readonly discountCode: string | null;
}

export interface RegistrationData extends RegistrationChoices {
  readonly emailAddress: EmailAddress;
  readonly cpf: Cpf;
  readonly fullName: FullName;
  readonly licensePlate: LicensePlate;
  readonly phoneNumber: PhoneNumber;
  /** Only who signs up by e-mail chooses one. */
  readonly password?: Password;
  readonly acceptedTerms: boolean;
}

/** The checked inputs of a registration, on their way to the backend. */
export interface CreateUserDto extends RegistrationChoices {
  readonly email: string;
  readonly cpf: string;
  readonly fullName: string;
  readonly licensePlate: string;
  readonly phoneNumber: string;
  readonly currentDate: Date;
}

/** Whether a CPF and an e-mail address are still free, as far as they were given. */
export interface RegisterAvailability {
  readonly isCpfAvailable: boolean;
  readonly isEmailAvailable: boolean;
  readonly isCpfInformed: boolean;
  readonly isEmailInformed: boolean;
}
