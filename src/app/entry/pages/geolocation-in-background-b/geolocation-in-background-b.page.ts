/*
 * Wraps the shared offer around an accordion that lists the benefits. The offer's two outputs are
 * treated differently: declining leads on at once, while an answer does so only if it is
 * 'SUCCESS'. Both ways meet in `goOn`, which passes the `route` input to `NextPageService`.
 */
import { Component, inject, input } from '@angular/core';
import { BackgroundLocationAnswer } from '../../../parks/repositories/geolocation.repository';
import { AccordionQuestionsComponent } from '../../../ui/accordion-questions/accordion-questions.component';
import { DividerComponent } from '../../../ui/divider/divider.component';
import { BackgroundLocationOfferComponent } from '../../components/background-location-offer/background-location-offer.component';
import { BACKGROUND_LOCATION_BENEFITS } from '../../records/location-benefits';
import { NextPageService } from '../../services/next-page.service';

/** Keeps the benefits folded, and stays until the user allows the position or says that they don't want to. */
@Component({
  selector: 'app-geolocation-in-background-b',
  imports: [AccordionQuestionsComponent, BackgroundLocationOfferComponent, DividerComponent],
  template: `
    <app-background-location-offer
      variant="geolocation-in-background-b"
      (answered)="takeAnswer($event)"
      (declined)="goOn()"
    >
      <p>Mesmo com o app fechado, usamos sua localização para tornar a experiência mais completa.</p>
      <app-accordion-questions title="Vantagens da localização em segundo plano">
        <ul>
          @for (benefit of benefits; track benefit) {
            <li>{{ benefit }}</li>
          }
        </ul>
      </app-accordion-questions>
      <app-divider />
    </app-background-location-offer>
  `,
  styles: `
    ul {
      padding-inline-start: var(--spacing-2xl);
      margin: 0;
    }
  `,
})
export class GeolocationInBackgroundBPage {
  /** A query parameter: where to go on to. */
  readonly route = input<string>();

  private readonly next = inject(NextPageService);

  /**
   * Held as a field because a template can't reach an imported constant.
   */
  protected readonly benefits = BACKGROUND_LOCATION_BENEFITS;

  /**
   * Other answers end here without a navigation: after 'FAILED' the user still has the offer in
   * front of them and can leave it by declining.
   */
  protected takeAnswer(answer: BackgroundLocationAnswer): void {
    if (answer === 'SUCCESS') this.goOn();
  }

  protected goOn(): void {
    // `void` marks the promise as deliberately not awaited. Without the query parameter the
    // service gets `undefined`.
    void this.next.open(this.route());
  }
}
