/*
 * Gathers what the sheet shows about a park and decides what its route button does. On start it
 * fetches the prices and looks for a distance, independently of each other, and the signals they
 * fill update the view. An open park leads straight on to the route or the tutorial; a closed one
 * first brings up a notice, whose outputs lead back into the methods here. Switching to another
 * park is left to the opener, which gets an output.
 */
import { Component, OnInit, computed, inject, input, output, signal, viewChild } from '@angular/core';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { BenefitsCardComponent } from '../../../ui/benefits-card/benefits-card.component';
import { BottomSheetComponent } from '../../../ui/bottom-sheet/bottom-sheet.component';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { ViewContainerHolder } from '../../../ui/overlay/view-container-holder';
import { Park } from '../../records/park';
import { Position } from '../../records/position';
import { PriceList } from '../../records/price-list';
import { SearchedData } from '../../records/searched-data';
import { ParkingRepository } from '../../repositories/parking.repository';
import { ParkingDetailsService } from '../../services/parking-details.service';
import { ParkingService } from '../../services/parking.service';
import { UserPosition } from '../../stores/user-position';
import { ParkingPriceTableComponent } from '../price-table/parking-price-table.component';
import { CardParkingPartnerDetailedComponent } from './card-parking-partner-detailed.component';
import { ParkSheetBanner, parkSheetBanners } from './park-sheet-banners';

/** What there is to know about a park, and the way there: a sheet above any page. */
@Component({
  selector: 'app-parking-details',
  imports: [
    BenefitsCardComponent,
    BottomSheetComponent,
    CardParkingPartnerDetailedComponent,
    DsButtonComponent,
    IonSkeletonText,
    ParkingPriceTableComponent,
  ],
  templateUrl: './parking-details.component.html',
  styleUrl: './parking-details.component.scss',
})
export class ParkingDetailsComponent implements OnInit {
  readonly park = input.required<Park>();
  /** The search that led to the park. */
  readonly searchedData = input<SearchedData | null>();
  /** Open parks near this one; the first is suggested when this one is closed. */
  readonly parksAround = input<readonly Park[]>([]);
  readonly showParkFeatures = input(false);

  /** The driver wants the suggested park. */
  readonly emitChangePark = output();

  private readonly analytics = inject(AnalyticsRepository);
  private readonly details = inject(ParkingDetailsService);
  private readonly navigation = inject(NavController);
  private readonly overlays = inject(ViewContainerHolder);
  private readonly parking = inject(ParkingService);
  private readonly repository = inject(ParkingRepository);
  private readonly session = inject(SessionService);
  private readonly userPosition = inject(UserPosition);
  private readonly sheet = viewChild.required(BottomSheetComponent);

  protected readonly priceData = signal<readonly PriceList[]>([]);
  /** None until the prices are here, or can't be had. */
  protected readonly banners = signal<readonly ParkSheetBanner[]>([]);
  /**
   * A finished load sets a list that is never empty, so an empty one means the load is still under
   * way.
   */
  protected readonly isLoading = computed(() => this.banners().length === 0);
  protected readonly isOtherSuggested = computed(() => !this.park().isOpen && this.parksAround().length > 0);

  private readonly foundDistance = signal<number | undefined>(undefined);
  /**
   * The park's own distance goes first: with 120 on the park and 250 found, 120 is shown. The
   * input stays untouched, as the result goes into a new park.
   */
  protected readonly parkWithDistance = computed(() => {
    const distanceInMeters = this.park().distanceInMeters || this.foundDistance();
    return new Park({ ...this.park(), distanceInMeters });
  });

  /**
   * The required inputs can be read here but not yet in the constructor.
   */
  ngOnInit(): void {
    void this.loadPrices();
    void this.findDistance();
  }

  protected async verifyIfParkIsOpen(): Promise<void> {
    if (this.park().isOpen) await this.navigateToPark();
    else await this.tellThatItIsClosed();
  }

  /**
   * Serves both the sheet and the notice. The wish is emitted before the sheet starts to close,
   * while the output can still be used.
   */
  protected changePark(): void {
    void this.analytics.trackEvent('[closed_parking]_Button_Suggest_Nearby_Open_Parking');
    this.emitChangePark.emit();
    this.closeModal();
  }

  protected closeModal(): void {
    this.sheet().closeBottomSheet();
  }

  private async navigateToPark(): Promise<void> {
    const park = this.park();
    const prediction = this.searchedData()?.prediction;
    // Remembered only when a search led here. A failure to save is swallowed, so it can't keep the
    // driver from the route.
    if (prediction) this.parking.saveLatestParks(park, prediction).catch(() => undefined);

    // Without a signed-in user the route opens directly, and this method leaves the sheet open.
    if (!this.session.currentUser()) return this.details.openRouteTo(park);
    this.closeModal();
    // Set before navigating, because the route itself carries no park.
    this.details.park = park;
    await this.navigation.navigateForward(RouteNames.home.checkinTutorial);
  }

  private async tellThatItIsClosed(): Promise<void> {
    // The notice's code is loaded only when first needed.
    const notice = await this.overlays.openOnce('closed park', () =>
      import('./closed-park-modal.component').then(
        ({ ClosedParkModalComponent }) => ClosedParkModalComponent,
      ),
    );
    // No new notice means nothing to wire up; the one already open keeps its subscriptions.
    if (!notice) return;

    // Undefined for an empty list, in which case the notice offers the way back instead.
    const [alternative] = this.parksAround();
    notice.setInput('parkNearby', alternative !== undefined);
    if (alternative) {
      const distance = this.park().distanceFromPosition(alternative.position);
      // Rounded up to whole metres, so 850.2 is told as 851.
      notice.setInput('distanceInMeters', Math.ceil(distance.inMeters()));
    }
    notice.instance.emitChangePark.subscribe(() => this.changePark());
    // The driver insists on the closed park, so the check for opening is skipped and the same path
    // as for an open one is taken.
    notice.instance.emitNavigateToPark.subscribe(() => void this.navigateToPark());
    notice.instance.emitBack.subscribe(() => this.closeModal());
  }

  private async loadPrices(): Promise<void> {
    const priceLists = await this.repository.getPriceLists(this.park().id);
    // On failure the price list stays empty, and the line below still ends the loading state.
    if (priceLists.isRight()) this.priceData.set(priceLists.extract());
    // Comes last, since filling the banners is what ends the loading state; the prices must be in
    // place by then.
    this.banners.set(parkSheetBanners(this.park()));
  }

  /** From the searched place, else from where the user was last. */
  private async findDistance(): Promise<void> {
    // Without a search both are undefined, and the last known position is used.
    const { latitude, longitude } = this.searchedData()?.position ?? {};
    const from =
      latitude && longitude
        ? new Position({ latitude: Number(latitude), longitude: Number(longitude) })
        : await this.userPosition.lastKnown();
    // With no starting point the distance stays unknown, rather than being shown as 0.
    if (!from) return;
    const metres = this.details.getDistanceFromSelectedPosition(from, this.park()).inMeters();
    // Coordinates that aren't numbers would give NaN, which is dropped here; other results are
    // rounded up to whole metres.
    if (Number.isFinite(metres)) this.foundDistance.set(Math.ceil(metres));
  }
}
