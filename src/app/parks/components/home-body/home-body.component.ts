/*
 * Gathers what the home page shows from the stores for session, vehicles, connection and nearby
 * parks, and turns it into a header and two groups of shortcut cards. These are computed signals,
 * so a change of vehicle, session or connection rebuilds whatever reads it. Each card carries its
 * own onClick, which leads to a page, starts a stay or asks the driver to sign in. Search and
 * vehicle care need a connection; starting a stay is offered without one.
 */
import { Component, computed, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { knownModel } from '../../../accounts/records/vehicle';
import { VehiclesStateService } from '../../../accounts/stores/vehicles-state.service';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { CheckinService } from '../../../stays/services/checkin.service';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { DividerComponent } from '../../../ui/divider/divider.component';
import { SectionLeadComponent } from '../../../ui/section-lead/section-lead.component';
import { DsPageHeader } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { HomeNavigationService } from '../../services/home-navigation.service';
import { ParkingNearMeService } from '../../services/parking-near-me.service';
import { ParkingService } from '../../services/parking.service';
import { EnableLocationComponent } from '../enable-location/enable-location.component';
import { HomeShortcutCard } from '../home-shortcuts/home-shortcut-card';
import { HomeShortcutsComponent } from '../home-shortcuts/home-shortcuts.component';
import { NearMeSectionComponent } from '../near-me-section/near-me-section.component';
import { homeFooter } from './home-footer';

/** The home page of a driver who isn't parked. */
@Component({
  selector: 'app-home-body',
  imports: [
    DividerComponent,
    DsPageComponent,
    EnableLocationComponent,
    HomeShortcutsComponent,
    NearMeSectionComponent,
    SectionLeadComponent,
  ],
  templateUrl: './home-body.component.html',
  styleUrl: './home-body.component.scss',
})
export class HomeBodyComponent {
  readonly isVehicleDebtsEnabled = input(false);
  readonly showLastReceiptButton = input(false);

  private readonly analytics = inject(AnalyticsRepository);
  private readonly checkin = inject(CheckinService);
  private readonly navigation = inject(HomeNavigationService);
  private readonly nearMe = inject(ParkingNearMeService);
  private readonly router = inject(Router);
  private readonly vehicles = inject(VehiclesStateService);
  private readonly zibPass = inject(ZibPassStateService);

  private readonly isSignedIn = inject(SessionService).isSignedIn;
  protected readonly isConnected = inject(ConnectivityState).isConnected;
  protected readonly numberOfParks = inject(ParkingService).approximateNumberOfParksSignal;
  protected readonly nearMeCards = this.nearMe.nearMeCards;
  /**
   * True only for a Left, a position that was sought and not found. While there is no result yet
   * the value is undefined and this stays false, so a search still running doesn't count as a
   * failure.
   */
  protected readonly isPositionUnknown = computed(() => this.nearMe.position()?.isLeft() === true);

  protected readonly footer = homeFooter();
  protected readonly header = computed((): DsPageHeader => {
    const vehicle = this.vehicles.selectedVehicle();
    // Without a vehicle, or with one whose model isn't known, the name falls back to 'Seu veículo'
    // and a missing plate to an empty text.
    const dataCarPlate = {
      carName: (vehicle && knownModel(vehicle)) ?? 'Seu veículo',
      plate: vehicle?.plate ?? '',
      hasZibPass: this.zibPass.hasZibPass(),
    };
    // A driver who isn't signed in gets no vehicle data at all, rather than the fallback texts.
    return {
      appBar: 'header-home',
      variant: 'modern',
      dataCarPlate: this.isSignedIn() ? dataCarPlate : undefined,
    };
  });

  /**
   * Reads isConnected(), so the cards are built anew when the connection comes or goes.
   */
  protected readonly quickAccessCards = computed((): readonly HomeShortcutCard[] => [
    {
      id: 'home-main-search-card',
      section: 'Saindo de casa?',
      title: 'Buscar estacionamentos',
      icon: 'pesquisar',
      iconStrokeWidth: '2',
      variant: 'brand',
      isDisabled: !this.isConnected(),
      showTagButton: false,
      onClick: () => this.searchParks(),
    },
    {
      id: 'home-main-parking',
      section: 'Chegou na garagem?',
      title: 'Iniciar estadia com Vantro',
      icon: 'dinheiro_p1',
      iconStrokeWidth: '2',
      variant: 'brand',
      isDisabled: false,
      showTagButton: false,
      // Stays enabled offline, unlike the search above; what happens without a session is decided
      // in startStay().
      onClick: () => void this.startStay(),
    },
  ]);

  protected readonly vehicleCareCards = computed((): readonly HomeShortcutCard[] => {
    // What both cards have in common. It is spread first in each, so a card can override a value
    // by naming it after the spread. The const assertion keeps 'light' a literal, as the card's
    // type needs.
    const alike = {
      variant: 'light',
      isDisabled: !this.isConnected(),
      showActionIcon: false,
      nameTagButton: 'Conhecer',
    } as const;
    return [
      {
        ...alike,
        section: 'Cuide do seu veiculo',
        title: 'Débitos veiculares',
        icon: 'carro_pare',
        // Goes through the navigation service and not the router, as does the insurance card; the
        // page's other links use the router directly.
        onClick: () => void this.navigation.openForUser(RouteNames.vehicleDebts.page),
      },
      {
        ...alike,
        section: '',
        title: 'Seguro veicular',
        icon: 'carro_escudo',
        iconStrokeWidth: '2',
        onClick: () => void this.navigation.openForUser(RouteNames.insurance.selectVehicle),
      },
    ];
  });

  protected openNearMeOnMap(): void {
    void this.router.navigate([RouteNames.parkingNearMe]);
  }

  protected async openReceipt(): Promise<void> {
    // The object after the path becomes a matrix parameter of the URL, ;reopenReceipt=true, by
    // which the page can tell this visit from a check-out just made.
    await this.router.navigate([RouteNames.staysCommon.successCheckOut, { reopenReceipt: true }]);
    // Sent once the navigation has settled; if that throws, the view isn't counted.
    void this.analytics.trackEvent('[check-out]_view_latest_stay');
  }

  private searchParks(): void {
    // Checked again at the tap: isDisabled only tells the card how to behave, while this line
    // holds whatever the card does.
    if (this.isConnected()) void this.router.navigate([RouteNames.parkingList]);
  }

  private startStay(): Promise<void> {
    // The session is read at the moment of the tap. Only a signed-in driver reaches the check-in;
    // others get the sheet for unsigned users.
    return this.isSignedIn() ? this.checkin.checkIn() : this.navigation.openUnsignedUserBottomSheet();
  }
}
