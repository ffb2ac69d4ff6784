/** How a code reaches the user. */
export type ConfirmationOption = 'email' | 'sms';

/** What a code is asked for: to validate the account or to change the password. */
export type VerificationCodePurpose = 'account' | 'password';

/** Goes back to the backend with the code that the user types. */
export interface VerificationCodeTicket {
  readonly token: string;
}

export interface PasswordChange {
  readonly newPassword: string;
  /** The code that the user typed. */
  readonly secretCode: string;
  readonly token: string;
}
