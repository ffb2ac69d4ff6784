/** One version of the terms of use with its privacy policy. */
export interface TermsDocument {
  readonly id: string;
  readonly privacyHtml: string;
  readonly termsHtml: string;
  readonly active: boolean;
  readonly termsLink?: string;
}
