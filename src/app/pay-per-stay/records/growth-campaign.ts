import { Promotion } from '../../promotions/records/coupon';

/** Whether a check-out passes by the offer of the plan first, and which offer it is. */
export interface GrowthRedirectDecision {
  readonly shouldRedirect: boolean;
  readonly promotionIdForSubscription?: string;
  readonly promotionForSubscription?: Promotion;
}

/** The plan offered in the middle of a payment, kept on the device until the payment goes on. */
export interface GrowthCampaign {
  readonly promotionIdForSubscription: string | null;
  readonly promotionForSubscription: Promotion | null;
  /** The route with which the payment goes on. */
  readonly successPagePath: string;
  /** What the printed ticket costs, in cents; absent at a check-out. */
  readonly ticketValue?: number;
  /** "corvane-" and the park's software type, or "vt". */
  readonly parkType: string;
  readonly originFlow: 'single-ticket' | 'checkout';
}
