import { User } from '../../accounts/records/user';
import { AnalyticsProperties, Purchase } from './analytics.repository';
import { BranchReferrer } from './branch-referrer';

export interface PaidPurchase extends Purchase {
  /** In reais. */
  readonly amount: number;
}

/** An outside service that learns what users do. It takes what it has a use for; it may throw whatever it likes. */
export interface AnalyticsService {
  trackEvent?(name: string, properties: AnalyticsProperties, route: string): unknown;
  trackView?(route: string): unknown;
  trackPurchase?(purchase: PaidPurchase): unknown;
  identifyUser?(user: User): unknown;
  setReferrer?(referrer: BranchReferrer): unknown;
  setProfileProperty?(properties: AnalyticsProperties): unknown;
  registerSuperProperty?(properties: AnalyticsProperties): unknown;
  recordException?(error: unknown): unknown;
}
