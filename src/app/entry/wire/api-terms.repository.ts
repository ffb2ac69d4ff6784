/*
 * Fetches the terms, records that a user accepted them and tells whether newer ones wait for
 * acceptance. Reading and accepting give a Left when the request fails, whereas the check for open
 * terms answers false then, so it never throws for a failed request. The id that getTerms returns
 * is the one acceptTerms sends back.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData, jsonBody } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { TermsDocument } from '../records/terms-document';
import { TermsRepositoryFailure } from '../records/terms-repository.failure';
import { TermsRepository } from '../repositories/terms.repository';

interface TermsApiRecord {
  readonly _id: string;
  readonly active: boolean;
  readonly privacyText: string;
  readonly termsText: string;
  readonly termsLink?: string;
}

/**
 * The flag may be missing, which is not the same as false.
 */
interface AcceptanceApiRecord {
  readonly isMostRecentTermAccepted?: boolean;
}

const TERMS_URL = `${environment.apiBaseURL}/terms`;
const ACCEPTED_TERMS_URL = `${TERMS_URL}/users`;

@Injectable({ providedIn: 'root' })
export class ApiTermsRepository extends TermsRepository {
  private readonly http = inject(CustomHttpClient);

  override getTerms(
    filter: { termsKey?: string } = {},
  ): Promise<Either<TermsRepositoryFailure, TermsDocument>> {
    return attempt(async () => {
      const url = `${TERMS_URL}?${toQueryString(filter)}`;
      // Only the first record is used; any others are ignored.
      const [document] = answeredData(await this.http.get<{ data: readonly TermsApiRecord[] }>({ url }));
      // An empty list leaves document undefined. The throw turns that into the same failure as a
      // refused request.
      if (!document) throw new Error('The answer holds no terms');
      const { _id, active, privacyText, termsText, termsLink } = document;
      return { id: _id, privacyHtml: privacyText, termsHtml: termsText, active, termsLink };
    }, TermsRepositoryFailure.failToCommunicateWithTheServer);
  }

  override acceptTerms(termId: string): Promise<Either<TermsRepositoryFailure, void>> {
    return attempt(async () => {
      // The braces drop the response, so success carries no value.
      await this.http.post({ url: ACCEPTED_TERMS_URL, data: { termId } });
    }, TermsRepositoryFailure.failToCommunicateWithTheServer);
  }

  override async isThereTermsToAccept(): Promise<boolean> {
    const answer = await attempt(
      async () => jsonBody(await this.http.get<{ data: AcceptanceApiRecord }>({ url: ACCEPTED_TERMS_URL })),
      () => undefined,
    );
    // Compared with false on purpose: a failed request or an empty body leaves undefined here, and
    // !undefined would be true and ask for acceptance without cause.
    return answer.extract()?.data?.isMostRecentTermAccepted === false;
  }
}
