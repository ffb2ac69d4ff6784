import { Injectable, signal } from '@angular/core';
import { CampaignTrigger, CampaignValue } from '../records/campaign';

type RewardValues = Readonly<Partial<Record<CampaignTrigger, CampaignValue['rewardValue']>>>;

/** Drivers who bring other drivers, and what they earn by it. */
@Injectable({ providedIn: 'root' })
export class CampaignsService {
  private readonly heldRewardValues = signal<RewardValues>({});

  /** What each campaign gives for a new driver, in cents, as far as it was asked in this run. */
  readonly rewardValues = this.heldRewardValues.asReadonly();

  addCampaign(trigger: CampaignTrigger, value: CampaignValue['rewardValue']): void {
    this.heldRewardValues.update((values) => ({ ...values, [trigger]: value }));
  }
}
