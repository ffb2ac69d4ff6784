/*
 * Sends events, charges and profile data to Mixpanel through one shared client. Each report awaits
 * load(), which hands out the promise kept in the client field, and then uses optional chaining,
 * so that without a client the report resolves and is dropped. Nothing is queued for later.
 */
import { Injectable } from '@angular/core';
import type { Mixpanel as MixpanelClient } from 'mixpanel-browser';
import { User } from '../../accounts/records/user';
import { environment } from '../environment/environment';
import { startToBeOver } from '../time/start-to-be-over';
import { AnalyticsProperties } from './analytics.repository';
import { AnalyticsService, PaidPurchase } from './analytics-service';
import { BranchReferrer } from './branch-referrer';

/** Product analytics. Its client is fetched at the first report, and not at all without a token. */
@Injectable({ providedIn: 'root' })
export class Mixpanel implements AnalyticsService {
  private client?: Promise<MixpanelClient | undefined>;

  async track(event: string, properties: AnalyticsProperties): Promise<void> {
    (await this.load())?.track(event, properties);
  }

  /**
   * The route is spread last, so it replaces a property that is also called route.
   */
  trackEvent(name: string, properties: AnalyticsProperties, route: string): Promise<void> {
    return this.track(name, { ...properties, route });
  }

  trackView(route: string): Promise<void> {
    return this.track('page-load', { route });
  }

  /**
   * One purchase makes two reports: an event, then a charge on the person's profile. A key in
   * extras wins over product or couponId.
   */
  async trackPurchase({ product, amount, couponId, extras }: PaidPurchase): Promise<void> {
    await this.track('Purchase', { product, amount, couponId, ...extras });
    (await this.load())?.people.track_charge(amount, { product, couponId, ...extras });
  }

  async identifyUser({ id, email, document, name }: User): Promise<void> {
    const client = await this.load();
    // Identifying comes first, so that the properties below land on this user's profile.
    client?.identify(id);
    client?.people.set({ $email: email, cpf: document, name, id });
    client?.alias(email ?? '', id);
  }

  setReferrer(referrer: BranchReferrer): Promise<void> {
    return this.setProfileProperty({ ...referrer });
  }

  async setProfileProperty(properties: AnalyticsProperties): Promise<void> {
    (await this.load())?.people.set(properties);
  }

  async registerSuperProperty(properties: AnalyticsProperties): Promise<void> {
    (await this.load())?.register(properties);
  }

  private load(): Promise<MixpanelClient | undefined> {
    // Reports that come together share one start, because the promise is stored before it settles.
    // A missing token resolves instead of failing, so that undefined stays and start() isn't run
    // again.
    return (this.client ??= this.start().catch(() => {
      this.client = undefined; // no network: the next report tries again
      return undefined;
    }));
  }

  private async start(): Promise<MixpanelClient | undefined> {
    const { token } = environment.mixpanel;
    if (!token) return undefined;
    await startToBeOver();
    // The part without session recording, a third of the whole.
    const { default: client } = await import('mixpanel-browser/dist/mixpanel-core.cjs.js');
    client.init(token, { persistence: 'localStorage' });
    return client;
  }
}
