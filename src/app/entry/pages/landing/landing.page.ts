/*
 * Lets a visitor go to the sign-in or look around the home page first. Both ways keep the same
 * order: track the choice without waiting, store that the landing page has been passed, then
 * navigate. They differ in what they leave behind, as the sign-in opens on top of this page while
 * home takes its place.
 */
import { Component, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { RouteNames } from '../../../core/routes/route-names';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { ParkingService } from '../../../parks/services/parking.service';
import { BenefitsCardComponent } from '../../../ui/benefits-card/benefits-card.component';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { DeviceRepository } from '../../repositories/device.repository';

/** Shown while the backend hasn't told how many there are. */
const PARKS_AT_LEAST = 600;

/** The first page for somebody who isn't signed in. */
@Component({
  selector: 'app-landing',
  imports: [BenefitsCardComponent, DsPageComponent],
  templateUrl: './landing.page.html',
  styleUrl: './landing.page.scss',
})
export class LandingPage {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly devices = inject(DeviceRepository);
  private readonly navigation = inject(NavController);

  protected readonly isConnected = inject(ConnectivityState).isConnected;
  /**
   * `||` makes a count of 0 fall back to 600 too, which `??` would let through. The number is
   * taken once, when the page is created.
   */
  protected readonly numberOfParks = inject(ParkingService).approximateNumberOfParks || PARKS_AT_LEAST;

  protected readonly footer: DsPageFooter = {
    type: 'vertical',
    background: 'surface-brand',
    buttons: [
      { label: 'Entrar ou cadastrar', surface: 'brand', onClick: () => void this.signIn() },
      {
        label: 'Fazer meu cadastro depois',
        variant: 'secondary',
        surface: 'brand',
        onClick: () => void this.lookAround(),
      },
    ],
  };

  private async signIn(): Promise<void> {
    void this.analytics.trackEvent('[signup]_already_registered');
    // Awaited so that the mark is set before the next page opens; if this call rejects, the
    // navigation below doesn't run.
    await this.devices.setAppPassedTheLandingPage();
    // A forward navigation keeps this page beneath the sign-in, so the user can come back to it.
    await this.navigation.navigateForward(RouteNames.auth.signIn);
  }

  private async lookAround(): Promise<void> {
    void this.analytics.trackEvent('[signup]_create_account_later');
    await this.devices.setAppPassedTheLandingPage();
    // Makes home the root of the stack and replaces the history entry, so that going back doesn't
    // lead to the landing page again.
    await this.navigation.navigateRoot(RouteNames.home.main, { replaceUrl: true });
  }
}
