/*
 * Passes users, events and purchases on to the CleverTap plugin in the field names used there.
 * Identifying a user is a chain: profile, login, then the position, if the phone may tell it. A
 * refused plugin call rejects the method's promise, so callers have to deal with that.
 */
import { Injectable, Injector, inject } from '@angular/core';
import { User } from '../../accounts/records/user';
import { GeolocationRepository } from '../../parks/repositories/geolocation.repository';
import { AnalyticsProperties } from './analytics.repository';
import { AnalyticsService, PaidPurchase } from './analytics-service';
import { cleverTapPlugin as plugin } from './clever-tap-plugin';

/** Messages to customers, by what they do and where they are. */
@Injectable({ providedIn: 'root' })
export class CleverTap implements AnalyticsService {
  private readonly injector = inject(Injector);

  async getProfileId(): Promise<string> {
    return (await plugin.getProfileId()).id;
  }

  trackEvent(name: string, properties: AnalyticsProperties, route: string): Promise<void> {
    // `route` comes last and wins over a property of the same name.
    return plugin.recordEvent({ name, properties: { ...properties, route } });
  }

  async trackPurchase({ product, amount, couponId, extras }: PaidPurchase): Promise<void> {
    await plugin.recordCharge({
      details: { Amount: amount, Currency: 'BRL', couponId, ...extras },
      items: [{ item_id: product, price: amount }],
    });
    // Runs after the charge was recorded, so a refused charge doesn't raise the user's total.
    await plugin.incrementProfileValue({ key: 'Total Gasto', by: amount });
  }

  async identifyUser({ id, name, document, email, phoneNumber }: User): Promise<void> {
    // The document serves as the identity here; the app's own id goes along as `userId`.
    const profile = { Name: name, Identity: document, Email: email, Phone: phoneNumber, userId: id };
    await plugin.setProfile(profile);
    await plugin.login(profile);
    await this.setLocation();
  }

  setProfileProperty(properties: AnalyticsProperties): Promise<void> {
    return plugin.setProfile(properties);
  }

  private async setLocation(): Promise<void> {
    const geolocation = this.injector.get(GeolocationRepository); // asked for here: it reports to analytics itself
    const permission = await geolocation.hasPermissionToUseTheGps();
    // Without permission the position isn't even asked for, and the user stays identified without
    // it.
    if (permission.isLeft()) return;
    const position = await geolocation.getCurrentPosition();
    if (position.isRight()) await plugin.setLocation({ ...position.extract() });
  }
}
