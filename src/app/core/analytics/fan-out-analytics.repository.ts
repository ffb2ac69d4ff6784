/*
 * Spreads each report over a list of services that is settled at construction. Values are tidied
 * here once, such as absent properties and amounts with a comma, so the services receive them
 * ready to use. Everything then goes through `tellAll`, which waits for all services and swallows
 * their errors.
 */
import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { Capacitor } from '@capacitor/core';
import { User } from '../../accounts/records/user';
import { hasFirebaseProject } from '../firebase/firebase-app';
import { StorageRepository } from '../storage/storage.repository';
import { AnalyticsProperties, AnalyticsRepository, Purchase } from './analytics.repository';
import { AnalyticsService } from './analytics-service';
import { Branch } from './branch';
import { CleverTap } from './clever-tap';
import { Crashlytics } from './crashlytics';
import { FirebaseAnalytics } from './firebase-analytics';
import { Mixpanel } from './mixpanel';

/** Tells every outside service what users do. What a service fails at stays here, and the others hear of it all the same. */
@Injectable({ providedIn: 'root' })
export class FanOutAnalyticsRepository extends AnalyticsRepository {
  /**
   * Kept apart from the list for `identifyBranch`, and declared above `services`, whose
   * initializer reads it.
   */
  private readonly branch = inject(Branch);
  private readonly router = inject(Router);
  private readonly storage = inject(StorageRepository);

  private readonly services: readonly AnalyticsService[] = [
    inject(Mixpanel),
    ...(hasFirebaseProject() ? [inject(FirebaseAnalytics)] : []),
    // These three live in the phone's project only.
    ...(Capacitor.isNativePlatform() ? [this.branch, inject(CleverTap), inject(Crashlytics)] : []),
  ];

  override trackEvent(name: string, properties: AnalyticsProperties = {}): Promise<void> {
    // Only undefined and null are dropped; 0, false and an empty text are values and stay.
    const present = Object.fromEntries(
      Object.entries(properties).filter(([, value]) => value !== undefined && value !== null),
    );
    // Read before any service starts, so the event carries the page on which it happened even if
    // the user moves on meanwhile.
    const route = this.router.url;
    return this.tellAll((service) => service.trackEvent?.(name, present, route));
  }

  override trackView(route: string): Promise<void> {
    return this.tellAll((service) => service.trackView?.(route));
  }

  override async trackPurchase(purchase: Purchase): Promise<void> {
    // "12,50" becomes 12.5. A missing amount turns into the text "undefined", then NaN, and no
    // purchase is reported.
    const amount = Number.parseFloat(String(purchase.amount).replace(',', '.'));
    if (Number.isNaN(amount)) return;
    await this.tellAll((service) => service.trackPurchase?.({ ...purchase, amount }));
  }

  override async identifyUser(user: User): Promise<void> {
    if (!user.email) return;
    // Not waited for: the referrer is looked up while the services are still busy with the user.
    // Dropping the promise is fine, as `tellAll` doesn't reject.
    void this.tellAll((service) => service.identifyUser?.(user));
    const referrer = await this.storage.read('branchReferrer');
    if (referrer) await this.tellAll((service) => service.setReferrer?.(referrer));
  }

  override identifyBranch(user: Pick<User, 'id'>): Promise<void> {
    // Needs no email, unlike `identifyUser`. In a browser Branch isn't in the list, so nothing
    // happens.
    return this.tellAll((service) => service === this.branch && this.branch.identifyUser(user));
  }

  override setProfileProperty(properties: AnalyticsProperties): Promise<void> {
    return this.tellAll((service) => service.setProfileProperty?.(properties));
  }

  override registerSuperProperty(properties: AnalyticsProperties): Promise<void> {
    return this.tellAll((service) => service.registerSuperProperty?.(properties));
  }

  override recordException(error: unknown): Promise<void> {
    return this.tellAll((service) => service.recordException?.(error));
  }

  private async tellAll(tell: (service: AnalyticsService) => unknown): Promise<void> {
    // The async arrow turns an error thrown at once into a rejection, so it can't stop the `map`
    // before the remaining services are told. A service without the method just gives undefined.
    await Promise.allSettled(this.services.map(async (service) => tell(service)));
  }
}
