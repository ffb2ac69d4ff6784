import { Either } from '../../core/either/either';
import { CampaignTrigger, CampaignValue, ReferralCode } from '../records/campaign';
import { CampaignsFailure } from '../records/campaigns.failure';

type Answer<Value> = Promise<Either<CampaignsFailure, Value>>;

/** Drivers who bring other drivers. No operation throws. */
export abstract class CampaignsRepository {
  /** What a campaign gives for a new driver. */
  abstract getCampaignValue(query: { readonly trigger: CampaignTrigger }): Answer<CampaignValue>;
  /** The signed-in user's own code. */
  abstract getReferralCodes(): Answer<ReferralCode>;
}
