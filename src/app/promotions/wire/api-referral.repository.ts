/*
 * Posts the second step of a parking referral to the `/steps` address under the invitations and
 * reports only whether that worked, as an `Either` without a value.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { ReferralFailure } from '../records/referral.failure';
import { ReferralSecondStepRequest } from '../records/second-step-referral';
import { ReferralRepository } from '../repositories/referral.repository';

const INVITATIONS_URL = `${environment.apiBaseURL}/referrals/partner-parking-user/invite`;

@Injectable({ providedIn: 'root' })
export class ApiReferralRepository extends ReferralRepository {
  private readonly http = inject(CustomHttpClient);

  override createParkingReferralSecondStep(
    step: ReferralSecondStepRequest,
  ): Promise<Either<ReferralFailure, void>> {
    // The failure's factory is handed over by itself, so it gets the error as `attempt` passes it
    // and can't count on `this`. The block body drops the answer of the request.
    return attempt(async () => {
      await this.http.post({ url: `${INVITATIONS_URL}/steps`, data: step });
    }, ReferralFailure.failToCommunicateWithTheServer);
  }
}
