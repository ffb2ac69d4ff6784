import { User } from '../../accounts/records/user';

export type AnalyticsProperties = Record<string, unknown>;

export interface Purchase {
  readonly product: string;
  /** In reais; a text may have a decimal comma. */
  readonly amount?: number | string;
  readonly couponId?: string;
  readonly extras?: AnalyticsProperties;
}

/** The one door through which the app reports what users do. Callers don't wait and never see an error. */
export abstract class AnalyticsRepository {
  abstract trackEvent(name: string, properties?: AnalyticsProperties): Promise<unknown>;
  abstract trackView(route: string): Promise<unknown>;
  abstract trackPurchase(purchase: Purchase): Promise<unknown>;
  abstract identifyUser(user: User): unknown;
  abstract identifyBranch(user: Pick<User, 'id'>): Promise<unknown>;
  abstract setProfileProperty(properties: AnalyticsProperties): unknown;
  abstract registerSuperProperty(properties: AnalyticsProperties): unknown;
  abstract recordException(error: unknown): Promise<unknown>;
}
