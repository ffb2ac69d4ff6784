/*
 * Wraps the shared offer in a list of benefits and leads to the next page after either of its
 * outputs. An answer passes through `takeAnswer`, which reports an unsuccessful one to analytics
 * and then joins the path that declining takes directly. Where that path ends is up to
 * `NextPageService`, which gets the `route` input.
 */
import { Component, inject, input } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { BackgroundLocationAnswer } from '../../../parks/repositories/geolocation.repository';
import { BackgroundLocationOfferComponent } from '../../components/background-location-offer/background-location-offer.component';
import { CheckListComponent } from '../../components/check-list/check-list.component';
import { BACKGROUND_LOCATION_BENEFITS } from '../../records/location-benefits';
import { NextPageService } from '../../services/next-page.service';

/** Shows the benefits at once, and goes on whatever the user answers the phone. */
@Component({
  selector: 'app-geolocation-in-background-a',
  imports: [BackgroundLocationOfferComponent, CheckListComponent],
  template: `
    <app-background-location-offer
      variant="geolocation-in-background-a"
      (answered)="takeAnswer($event)"
      (declined)="goOn()"
    >
      <p>Mesmo como app fechado, usamos sua localização automaticamente para:</p>
      <app-check-list icon="check-circle" [items]="benefits" />
    </app-background-location-offer>
  `,
})
export class GeolocationInBackgroundAPage {
  /** A query parameter: where to go on to. */
  readonly route = input<string>();

  private readonly analytics = inject(AnalyticsRepository);
  private readonly next = inject(NextPageService);

  protected readonly benefits = BACKGROUND_LOCATION_BENEFITS;

  protected takeAnswer(answer: BackgroundLocationAnswer): void {
    // Not awaited, so the navigation doesn't wait for the tracking. 'FAILED' sends this event and
    // goes on; 'SUCCESS' goes on without it.
    if (answer !== 'SUCCESS') void this.analytics.trackEvent('[permission]_bg_geolocation_failed');
    this.goOn();
  }

  protected goOn(): void {
    // The input is read when the user leaves, and is `undefined` if the address has no such
    // parameter.
    void this.next.open(this.route());
  }
}
