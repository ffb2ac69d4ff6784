/** A partner park invited the driver; what they do next counts for the park. */
export interface SecondStepReferralInfo {
  readonly data: {
    readonly parkId: string;
    /** Known once the stay is over. */
    readonly stayId?: string;
  };
  /** When the stay was over, as the text of a date; absent until then. */
  readonly dateSetted?: string;
}

export interface ReferralSecondStepRequest {
  readonly stayId?: string;
  readonly parkId: string;
  /** What the driver did. */
  readonly trigger: string;
}
