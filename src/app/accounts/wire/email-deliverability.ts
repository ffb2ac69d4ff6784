/*
 * Asks the rating service about an address and turns its answer into a failure or a pass. A
 * suggested correction or a score below the limits makes a Left; a failed request makes one too,
 * with the default error.
 */
import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { Either, Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { toQueryString } from '../../core/http/to-query-string';
import { EmailFailure } from '../records/email-address';

interface Rating {
  readonly did_you_mean?: string | null;
  /** From 0 to 100; none for an address that the service knows nothing about. */
  readonly score?: number | null;
}

/**
 * Both limits belong to the better side: 19 is low, 20 to 79 is middle, and 80 passes.
 */
const LOWEST_MIDDLE_SCORE = 20;
const LOWEST_GOOD_SCORE = 80;

/** An outside service that rates e-mail addresses; it learns nothing of the user but the address. */
@Injectable({ providedIn: 'root' })
export class EmailDeliverability {
  private readonly http = inject(HttpClient);

  async check(email: string): Promise<Either<EmailFailure, void>> {
    const { url, token } = environment.emailable;
    const query = toQueryString({ email, api_key: token });
    try {
      const rating = await firstValueFrom(this.http.get<Rating>(`${url}/verify?${query}`));
      const failure = failureOf(rating);
      return failure ? Left(failure) : Right();
    } catch {
      return Left(EmailFailure.defaultError());
    }
  }
}

/**
 * A suggested spelling wins over the score, however high. An address without a score passes, since
 * an unknown address is no proof of a bad one.
 */
function failureOf({ did_you_mean, score }: Rating): EmailFailure | undefined {
  if (did_you_mean) return EmailFailure.misspelledEmailAddress(did_you_mean);
  if (typeof score !== 'number') return undefined;
  if (score < LOWEST_MIDDLE_SCORE) return EmailFailure.lowScore();
  return score < LOWEST_GOOD_SCORE ? EmailFailure.midScore() : undefined;
}
