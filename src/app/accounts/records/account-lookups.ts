/** The phone of an account, with only its last digits to be seen. */
export interface AnonymizedPhone {
  readonly phoneAnonymous: string;
}

/** The answer for a CPF: its account's address with characters hidden by "*". */
export interface AnonymizedEmail {
  readonly data: { readonly email: string };
}
