/** The campaigns in which a driver brings another one. */
export enum CampaignTrigger {
  mgm = 'user-get-user',
}

export interface CampaignValue {
  /** What the campaign's next reward is worth, in cents; empty while none is set. */
  readonly rewardValue?: number | null;
}

/** The code by which a new driver names the one who brought them. */
export interface ReferralCode {
  readonly userId: string;
  readonly code: string;
  readonly fullName: string;
  readonly type: string;
  readonly active: boolean;
}
