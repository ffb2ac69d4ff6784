/*
 * Gets the driver from an unknown location to a list of parks nearby. A tap asks for the
 * permission, then for a position, and ends in the parks or in the settings page that can help.
 * The tap also arms one more try, which the next return to the app uses up. That try only looks
 * for a position: it asks nothing and opens no settings.
 */
import { Component, DestroyRef, inject } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { AppLifecycle } from '../../../core/device/app-lifecycle';
import { BenefitsCardComponent } from '../../../ui/benefits-card/benefits-card.component';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { LoadingController } from '../../../ui/loading/loading-controller';
import { whileLoading } from '../../../ui/loading/while-loading';
import { GeolocationFailureType } from '../../records/geolocation.failure';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { ParkingNearMeService } from '../../services/parking-near-me.service';

/** Stands where the parks nearby would be while nobody knows where the driver is. */
@Component({
  selector: 'app-enable-location',
  imports: [BenefitsCardComponent, DsButtonComponent],
  template: `
    <app-benefits-card
      title="Habilite sua localização e veja estacionamentos próximos"
      iconName="aviso_exclamacao"
      surface="light"
      variant="highlight"
    />
    <app-ds-button
      label="Habilitar localização"
      variant="secondary"
      shape="pill"
      (action)="enableLocation()"
    />
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-lg);
    }
  `,
})
export class EnableLocationComponent {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly loading = inject(LoadingController);
  private readonly nearMe = inject(ParkingNearMeService);

  /** The driver may be in the phone's settings: their return to the app is worth another look. */
  private triesAgainOnReturn = false;

  constructor() {
    // The listener is removed with the component; otherwise it would go on reacting to returns
    // after the card has gone.
    const stopListening = inject(AppLifecycle).onActive(() => void this.tryAgain());
    inject(DestroyRef).onDestroy(stopListening);
  }

  protected async enableLocation(): Promise<void> {
    void this.analytics.trackEvent('[location]_enable_clicked');
    await whileLoading(this.loading, 'Obtendo sua localização', async () => {
      const permission = await this.geolocation.askForGpsPermission();
      this.triesAgainOnReturn = true; // not before: the phone's own question ends with a return to the app, too
      // Without the permission there is no point in asking for a position. The retry is already
      // armed, so coming back from these settings is noticed.
      if (permission.isLeft()) return this.geolocation.openAppSettings();

      const position = await this.geolocation.getCurrentPosition();
      // The position found serves only as a check: the service is given none.
      if (position.isRight()) return this.nearMe.syncNearMeCardsWithCurrentPosition();
      // Past the check above only a failure is left to extract. A location switched off has a
      // setting to open; for other failures the tap ends here, with the retry still armed.
      const isOffOnPhone = position.extract().type === GeolocationFailureType.geolocationDisabled;
      if (isOffOnPhone) await this.geolocation.openLocationSettings();
    });
  }

  private async tryAgain(): Promise<void> {
    if (!this.triesAgainOnReturn) return;
    // Cleared before the first await, so two returns in a row cause one look. After a failed look,
    // only another tap arms it again.
    this.triesAgainOnReturn = false;
    await whileLoading(this.loading, 'Obtendo sua localização', async () => {
      const position = await this.geolocation.getCurrentPosition();
      if (position.isRight()) await this.nearMe.syncNearMeCardsWithCurrentPosition();
    });
  }
}
