import { Injectable, signal } from '@angular/core';
import { CreateAccountData } from '../records/create-account-data';

/** "changingValues" while the user has left the account's validation to correct their e-mail or phone. */
export type ValidationMode = 'default' | 'changingValues';

const NOTHING_KNOWN: CreateAccountData = {
  fullName: null,
  cpf: null,
  emailAddress: null,
  phoneNumber: null,
  provider: null,
};

/** What the pages of sign-up and validation hand to one another. */
@Injectable({ providedIn: 'root' })
export class CreateAccountHelperService {
  readonly createAccountData = signal(NOTHING_KNOWN);

  private validationMode: ValidationMode = 'default';

  clearCreateAccountData(): void {
    this.createAccountData.set(NOTHING_KNOWN);
  }

  setValidationModeTo(mode: ValidationMode = 'default'): void {
    this.validationMode = mode;
  }

  getValidationMode(): ValidationMode {
    return this.validationMode;
  }
}
