import { Injectable } from '@angular/core';
import type { BranchDeepLinksPlugin } from 'capacitor-branch-deep-links';
import { User } from '../../accounts/records/user';
import { AnalyticsProperties } from './analytics.repository';
import { AnalyticsService, PaidPurchase } from './analytics-service';

const plugin = async (): Promise<{ branch: BranchDeepLinksPlugin }> => {
  const { BranchDeepLinks } = await import('capacitor-branch-deep-links');
  return { branch: BranchDeepLinks }; // in a record: a plugin answers to "then" too, so it can't be awaited
};

/** Attribution: which link or campaign a user came by, and what came of it. */
@Injectable({ providedIn: 'root' })
export class Branch implements AnalyticsService {
  async trackEvent(eventName: string, metaData: AnalyticsProperties): Promise<void> {
    const { branch } = await plugin();
    await branch.sendBranchEvent({ eventName, metaData });
  }

  trackPurchase({ product, amount, couponId, extras }: PaidPurchase): Promise<void> {
    const customData = { product, ...extras };
    return this.trackEvent('PURCHASE', { currency: 'BRL', revenue: amount, couponId, customData });
  }

  async identifyUser({ id }: Pick<User, 'id'>): Promise<void> {
    const { branch } = await plugin();
    if (id) await branch.setIdentity({ newIdentity: id });
  }
}
