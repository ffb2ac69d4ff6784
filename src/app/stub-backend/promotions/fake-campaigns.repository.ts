/*
 * Answers both campaign queries with fixed data: a reward value of 50 and one active referral
 * code, the same for every caller. Neither can end in a Left, and each call builds a new object.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { CampaignValue, ReferralCode } from '../../promotions/records/campaign';
import { CampaignsRepository } from '../../promotions/repositories/campaigns.repository';

@Injectable({ providedIn: 'root' })
export class FakeCampaignsRepository extends CampaignsRepository {
  override getCampaignValue = async (): Promise<Either<never, CampaignValue>> => Right({ rewardValue: 50 });

  override getReferralCodes = async (): Promise<Either<never, ReferralCode>> =>
    Right({
      userId: 'conta-de-exemplo',
      code: 'ANA12345',
      fullName: 'Ana Souza',
      type: 'user',
      active: true,
    });
}
