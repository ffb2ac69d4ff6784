/*
 * Asks the backend for the reward value of a campaign trigger and for the user's referral codes.
 * Both methods hand their request to attempt as a function, together with the failure that belongs
 * to it, and share get for the address and the unwrapping of the answer.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { CampaignTrigger, CampaignValue, ReferralCode } from '../records/campaign';
import { CampaignsFailure } from '../records/campaigns.failure';
import { CampaignsRepository } from '../repositories/campaigns.repository';

@Injectable({ providedIn: 'root' })
export class ApiCampaignsRepository extends CampaignsRepository {
  private readonly http = inject(CustomHttpClient);

  override getCampaignValue(query: {
    trigger: CampaignTrigger;
  }): Promise<Either<CampaignsFailure, CampaignValue>> {
    return attempt(
      () => this.get(`/campaigns/reward-rules/values?${toQueryString(query)}`),
      CampaignsFailure.failToGetCampaignValue,
    );
  }

  override getReferralCodes(): Promise<Either<CampaignsFailure, ReferralCode>> {
    return attempt(() => this.get('/referral-codes'), CampaignsFailure.failToGetReferralCode);
  }

  /**
   * Handles no errors itself, so a new caller should wrap it in attempt as the two above do. The
   * result is the content of the answer's data field, not the whole body.
   */
  private async get<Data>(path: string): Promise<Data> {
    return answeredData(await this.http.get<{ data: Data }>({ url: `${environment.apiBaseURL}${path}` }));
  }
}
