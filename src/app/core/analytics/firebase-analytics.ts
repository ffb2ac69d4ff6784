/*
 * Sends events, pages, purchases and user properties to Firebase Analytics. Every call gets its
 * client from `plugin`, which waits for the app's start and for Firebase itself. Events go through
 * `log`, and what is known of the user through `setProfileProperty`.
 */
import { Injectable, inject } from '@angular/core';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { User } from '../../accounts/records/user';
import { startFirebaseApp } from '../firebase/firebase-app';
import { startToBeOver } from '../time/start-to-be-over';
import { AnalyticsProperties } from './analytics.repository';
import { AnalyticsService, PaidPurchase } from './analytics-service';
import { BranchReferrer } from './branch-referrer';
import { CleverTap } from './clever-tap';

@Injectable({ providedIn: 'root' })
export class FirebaseAnalytics implements AnalyticsService {
  private readonly cleverTap = inject(CleverTap);
  /**
   * Holds the promise and not a flag, so calls that arrive during the start wait for the same one.
   */
  private started?: Promise<void>;

  async trackEvent(name: string, properties: AnalyticsProperties, route: string): Promise<void> {
    // Firebase takes no brackets in a name.
    await this.log(`fa_${name.replace('[', '').replace(']', '')}`, { ...properties, route });
  }

  async trackView(route: string): Promise<void> {
    const { firebase } = await this.plugin();
    await firebase.setCurrentScreen({ screenName: route });
  }

  async trackPurchase({ product, amount, couponId, extras }: PaidPurchase): Promise<void> {
    const items = [{ item_id: product, price: amount, couponId, ...extras }];
    await this.log('purchase', { value: amount, currency: 'BRL', couponId, items });
  }

  async identifyUser({ id = '', email, document, name }: User): Promise<void> {
    const { firebase } = await this.plugin();
    await firebase.setUserId({ userId: id });
    // The profile id links the user to CleverTap. Where that plugin is refused, the id becomes
    // undefined and is skipped below, while the other properties still go out.
    const ct_objectId = await this.cleverTap.getProfileId().catch(() => undefined);
    await this.setProfileProperty({ email, ct_objectId, cpf: document, name });
  }

  setReferrer(branchReferrer: BranchReferrer): Promise<void> {
    // A user property holds text, so the whole referrer is packed into one as JSON.
    return this.setProfileProperty({ branchReferrer: JSON.stringify(branchReferrer) });
  }

  async setProfileProperty(properties: AnalyticsProperties): Promise<void> {
    const { firebase } = await this.plugin();
    for (const [key, value] of Object.entries(properties)) {
      // Only absent and empty values are skipped; 0 and false are sent as "0" and "false".
      if (value !== undefined && value !== null && value !== '') {
        await firebase.setUserProperty({ key, value: String(value) });
      }
    }
  }

  private async log(name: string, params: AnalyticsProperties): Promise<void> {
    const { firebase } = await this.plugin();
    await firebase.logEvent({ name, params });
  }

  private async plugin(): Promise<{ firebase: FirebaseAnalyticsPlugin }> {
    await startToBeOver();
    // `??=` starts Firebase at the first call only; later calls await the stored promise.
    await (this.started ??= startFirebaseApp());
    const { FirebaseAnalytics: firebase } = await import('@capacitor-firebase/analytics');
    // Wrapped in an object, because an async function that returned the plugin itself would try to
    // resolve it through its `then`.
    return { firebase };
  }
}
