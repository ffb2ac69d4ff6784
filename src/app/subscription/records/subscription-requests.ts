/** Buying a plan, or changing to another one. */
export interface ZibPassSignRequest {
  readonly cardId: string;
  /** The plan's id. */
  readonly productId: string;
  /** The referral code of who brought the user, or the empty text. */
  readonly nominatedBy: string;
  readonly subscriptionInstallmentId: string;
  readonly subscriptionPlanBonusId?: string;
  readonly couponId: number | null;
  readonly promotionId: string | null;
}

/** Taking a cancelled plan up again, with one discount at most. */
export interface ReactivateRequest {
  readonly cardId: string;
  readonly userDiscountId?: number | null;
  readonly promotionId?: string;
}

export interface SubscriptionCardRequest {
  readonly cardId: string;
  readonly subscriptionId: string;
}

/** What a failed charge of the plan costs now, in cents. */
export interface RetryPaymentValues {
  readonly installmentValue: number;
  readonly subscriptionPlanValue: number;
  readonly total: number;
}

export interface CancellationAnswer {
  readonly subscriptionId?: string;
  /** The last day of use. */
  readonly inactivationDueDate?: number | string;
}
