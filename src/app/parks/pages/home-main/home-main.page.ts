/*
 * Switches between the running stay and the home body, and does the work that each arrival calls
 * for. Creation starts one long load of parks, nearby cards, vehicles and session. The Ionic hooks
 * repeat the lighter work on each entry, since a page kept in the stack is not created again.
 * Pop-ups depend on two signals, one saying that something is due and one that the driver is free,
 * and an effect acts once both are true. The hooks do not wait for what they start, so these jobs
 * can overlap.
 */
import {
  Component,
  OnDestroy,
  OnInit,
  computed,
  effect,
  inject,
  input,
  signal,
  untracked,
} from '@angular/core';
import { Router } from '@angular/router';
import { VehiclesStateService } from '../../../accounts/stores/vehicles-state.service';
import { isFeatureEnabled } from '../../../core/remote-config/is-feature-enabled';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { PixStatusBannerStateService } from '../../../payments/stores/pix-status-banner-state.service';
import { ActiveStayComponent } from '../../../stays/components/active-stay/active-stay.component';
import { SingleStayStateService } from '../../../stays/stores/single-stay-state.service';
import { ZibPassStayStateService } from '../../../stays/stores/zib-pass-stay-state.service';
import { CoachmarkService } from '../../../ui/coachmark/coachmark.service';
import { DialogComponent } from '../../../ui/dialog/dialog.component';
import { OpenOverlays } from '../../../ui/overlay/open-overlays';
import { HomeBodyComponent } from '../../components/home-body/home-body.component';
import { PixStatusBannerComponent } from '../../components/pix-status-banner/pix-status-banner.component';
import { WarningsManagerComponent } from '../../components/warnings-manager/warnings-manager.component';
import { HomePrioritiesService } from '../../services/home-priorities.service';
import { HomeRefreshService } from '../../services/home-refresh.service';
import { HomeSessionService } from '../../services/home-session.service';
import { ParkSheetService } from '../../services/park-sheet.service';
import { ParkingNearMeService } from '../../services/parking-near-me.service';
import { ParkingService } from '../../services/parking.service';
import { PartnerPromotionService } from '../../services/partner-promotion.service';
import { SingleStayTravelingStateService } from '../../stores/single-stay-traveling-state.service';

/** Where the app lands: the way to a park and into a stay, or the stay that runs. */
@Component({
  selector: 'app-home-main',
  imports: [
    ActiveStayComponent,
    DialogComponent,
    HomeBodyComponent,
    PixStatusBannerComponent,
    WarningsManagerComponent,
  ],
  template: `
    @if (pixStatus(); as status) {
      <app-pix-status-banner [status]="status" (click)="openPixPayment()" />
    }
    <app-warnings-manager />
    @if (shouldShowActiveStay()) {
      <app-active-stay />
    } @else {
      <app-home-body
        [isVehicleDebtsEnabled]="isVehicleDebtsEnabled()"
        [showLastReceiptButton]="showLastReceiptButton()"
      />
    }
    <app-dialog />
  `,
  styles: `
    /* Only what is topmost keeps clear of the status bar. */
    app-pix-status-banner + app-warnings-manager {
      --ion-safe-area-top: 0px;
    }
  `,
})
export class HomeMainPage implements OnInit, OnDestroy {
  /** A park to show at once, from a push message. */
  readonly parkId = input<string>();

  private readonly coachmarks = inject(CoachmarkService);
  private readonly nearMe = inject(ParkingNearMeService);
  private readonly overlays = inject(OpenOverlays);
  private readonly parking = inject(ParkingService);
  private readonly parkSheet = inject(ParkSheetService);
  private readonly pixBanner = inject(PixStatusBannerStateService);
  private readonly priorities = inject(HomePrioritiesService);
  private readonly promotions = inject(PartnerPromotionService);
  private readonly refresher = inject(HomeRefreshService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly sessionCheck = inject(HomeSessionService);
  private readonly singleStay = inject(SingleStayStateService);
  private readonly traveling = inject(SingleStayTravelingStateService);
  private readonly vehicles = inject(VehiclesStateService);
  private readonly zibPassStay = inject(ZibPassStayStateService);

  /**
   * Stays false, hiding the feature, until the remote flag has been read.
   */
  protected readonly isVehicleDebtsEnabled = signal(false);
  protected readonly showLastReceiptButton = signal(false);
  private readonly pendingOfflineCheckout = signal(false);

  protected readonly pixStatus = this.pixBanner.statusPaymentPix;
  /**
   * A check-out waiting to be sent outweighs both stores. With pendingOfflineCheckout true and a
   * single stay still active, the result is false and the home body shows.
   */
  protected readonly shouldShowActiveStay = computed(
    () =>
      !this.pendingOfflineCheckout() && (this.singleStay.hasActiveStay() || this.zibPassStay.hasActiveStay()),
  );

  private readonly isOnScreen = signal(false);
  /**
   * Set at the end of load() and cleared by showPopUp(). It survives leaving the page, so a pop-up
   * that came due too early waits for the driver's return.
   */
  private readonly isPopUpDue = signal(false);
  /** The driver has gone on neither to another page nor to a sheet or the menu: something may show by itself. */
  private readonly isDriverFree = computed(() => this.isOnScreen() && !this.overlays.isAnyOpen());

  constructor() {
    // Depends on parkId alone: untracked keeps signals read inside openPark from running this
    // again. Once the address has lost the park, the input changes back, and the same id arriving
    // later counts as a change.
    effect(() => {
      const parkId = this.parkId();
      if (parkId) untracked(() => void this.openPark(parkId));
    });
    // Runs whichever signal turns true last: the load may finish while the driver is away, or the
    // driver may return or close a sheet after it has finished.
    effect(() => {
      if (this.isPopUpDue() && this.isDriverFree()) untracked(() => this.showPopUp());
    });
  }

  ngOnInit(): void {
    void this.readFeatures();
    void this.load();
  }

  ionViewWillEnter(): void {
    // prepare() looks at isDriverFree after its first waits. Without this flag it would never lead
    // to a partner's screen.
    this.isOnScreen.set(true);
    void this.prepare();
  }

  ionViewDidEnter(): void {
    void this.refresh();
  }

  ionViewWillLeave(): void {
    this.isOnScreen.set(false);
  }

  ionViewDidLeave(): void {
    this.coachmarks.closeCoachmark();
    this.pixBanner.cleanup();
  }

  ngOnDestroy(): void {
    // Tied to destruction rather than to leaving, so going to a page stacked on top of this one
    // does not make this call.
    this.nearMe.stopNearMeRefresh();
  }

  protected openPixPayment(): void {
    void this.pixBanner.openPixPaymentPageOrFinishCheckout();
  }

  /** The address then forgets the park, so that the next message about it counts anew. */
  private async openPark(id: string): Promise<void> {
    const park = await this.parking.getParkById(id);
    if (park) await this.parkSheet.open(park);
    // Opening the sheet takes time and the driver may have moved on. Navigating then would strip
    // the query parameters of some other page.
    const isStillHere = this.router.url.includes(RouteNames.home.main);
    // Empty commands keep the path and drop the query parameters. replaceUrl avoids an extra
    // history entry for the same page.
    if (isStillHere) await this.router.navigate([], { replaceUrl: true });
  }

  private async readFeatures(): Promise<void> {
    this.isVehicleDebtsEnabled.set(await isFeatureEnabled('VehicleDebts'));
  }

  private async load(): Promise<void> {
    // Read before the first await, because openPark() may have cleared the address by the time the
    // load ends. A visit that began with a park gets no pop-up from this load.
    const opensWithPark = this.parkId() !== undefined;
    await this.parking.loadParks();
    await this.nearMe.syncNearMeCardsWithCurrentPosition();
    // Guests skip this step, but their session is still checked below.
    if (!(await this.session.isGuest())) await this.vehicles.loadVehicles();
    await this.sessionCheck.doubleCheckIfTheUserIsLoggedIn();
    // Comes last, so no pop-up appears while parks, position or session are still being settled.
    // If a step above rejects, the flag stays false.
    this.isPopUpDue.set(!opensWithPark);
  }

  private showPopUp(): void {
    // Cleared before the pop-up starts, so one load yields one call to goToNext even if the driver
    // leaves and comes back.
    this.isPopUpDue.set(false);
    void this.priorities.goToNext();
  }

  /**
   * Ends in one of two ways: the traveling data is loaded, or the driver is led to a new partner's
   * screen. The offline pass flag is applied before either.
   */
  private async prepare(): Promise<void> {
    await this.refresher.applyOfflineZibPassFlag();
    const partner = await this.promotions.findNewPartner();
    // The look-up takes time, so the driver's whereabouts are checked only now. A partner passed
    // over here is not marked as viewed and can still be introduced on a later entry.
    if (partner === undefined || !this.isDriverFree()) return this.traveling.loadTravelingData();
    // Marked before navigating, so that coming back from the partner's screen does not lead
    // straight to it again.
    await this.promotions.markAsViewed(partner);
    await this.router.navigate([RouteNames.partnershipPage.loadingScreen]);
  }

  /**
   * Each answer is shown as soon as it arrives, so the choice between stay and home body does not
   * wait for the receipt or the business state.
   */
  private async refresh(): Promise<void> {
    this.pendingOfflineCheckout.set(await this.refresher.isOfflineCheckoutPending());
    this.showLastReceiptButton.set(await this.refresher.checkIfShowLastReceipt());
    await this.refresher.refreshViewBusinessState();
  }
}
