/*
 * Gives out one turn per call of goToNext(): to the coachmarks, the savings banner, the invitation
 * about parks or the debts sheet, in that order. An entry that returns true ends the visit, one
 * that returns false passes the turn on. Hints seen, the invitation and the debts visits are
 * remembered on the device, so the same call gives different results from visit to visit. Entries
 * wait for storage or the backend, which is why the driver's whereabouts are checked between them.
 */
import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { isFeatureEnabled } from '../../core/remote-config/is-feature-enabled';
import { RouteNames } from '../../core/routes/route-names';
import { SessionService } from '../../core/session/session.service';
import { StorageRepository } from '../../core/storage/storage.repository';
import { WalletSignalsStateService } from '../../payments/stores/wallet-signals-state.service';
import { StayOnDevice } from '../../stays/stores/stay-on-device';
import { CoachmarkConfig } from '../../ui/coachmark/coachmark-config';
import { CoachmarkService } from '../../ui/coachmark/coachmark.service';
import { OpenOverlays } from '../../ui/overlay/open-overlays';
import { ViewContainerHolder } from '../../ui/overlay/view-container-holder';
import { VehicleDebtsService } from '../../vehicle-debts/stores/vehicle-debts.service';
import {
  homeSearchCardCoachmark,
  homeStartStayZibMovingCoachmark,
  homeStartStayZibPassCoachmark,
} from './coachmarks';
import { ParkIndicationInvitationService } from './park-indication-invitation.service';

const VISITS_PER_DEBTS_SHEET = 5;

/** Chooses the one thing that the home page may show by itself when it opens. */
@Injectable({ providedIn: 'root' })
export class HomePrioritiesService {
  private readonly coachmarkService = inject(CoachmarkService);
  private readonly container = inject(ViewContainerHolder);
  private readonly device = inject(StayOnDevice);
  private readonly invitation = inject(ParkIndicationInvitationService);
  private readonly overlays = inject(OpenOverlays);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly vehicleDebts = inject(VehicleDebtsService);
  private readonly wallet = inject(WalletSignalsStateService);

  /**
   * Asked once, when the service is created, and shared by later visits; a failed lookup counts as
   * switched off.
   */
  private readonly isVehicleDebtsEnabled = isFeatureEnabled('VehicleDebts').catch(() => false);

  /** The most important first; each says whether it has taken the turn. */
  private readonly queue: readonly (() => Promise<boolean>)[] = [
    () => this.coachMarks(),
    () => this.totalSaved(),
    () => this.indicate(),
    () => this.debts(),
  ];

  async goToNext(): Promise<void> {
    for (const takesTurn of this.queue) {
      // Checked before each entry, since the one before may have waited while the driver opened
      // another page or an overlay.
      if (this.hasDriverGoneOn() || (await takesTurn())) return;
    }
  }

  isZibPass(): Promise<boolean> {
    return this.device.isZibPassUser();
  }

  /** While the backend was asked: whoever scans a board at the gate is to see no debts over it. */
  private hasDriverGoneOn(): boolean {
    return !this.router.url.includes(RouteNames.home.main) || this.overlays.isAnyOpen();
  }

  private async coachMarks(): Promise<boolean> {
    if (await this.isUnseen(homeSearchCardCoachmark)) {
      const coachmark = await this.coachmarkService.openCoachmark(homeSearchCardCoachmark);
      // The turn is taken without waiting for the driver; the rest follows when the hint closes.
      // Until then it stays unseen and comes back at the next visit.
      coachmark?.emitClose.subscribe(() => void this.goOnToStayCoachmark());
      return true;
    }
    const stayCoachmark = await this.stayCoachmark();
    if (!(await this.isUnseen(stayCoachmark))) return false;
    await this.openStayCoachmark(stayCoachmark);
    return true;
  }

  private async goOnToStayCoachmark(): Promise<void> {
    // The search hint is marked before the next one opens, and the stay hint then opens without a
    // look at its own mark.
    await this.markAsSeen(homeSearchCardCoachmark);
    await this.openStayCoachmark(await this.stayCoachmark());
  }

  /** Comes back at each visit until the driver wants no more of it. */
  private async openStayCoachmark(config: CoachmarkConfig): Promise<void> {
    const coachmark = await this.coachmarkService.openCoachmark(config);
    coachmark?.emitAction.subscribe(() => void this.markAsSeen(config));
  }

  private async stayCoachmark(): Promise<CoachmarkConfig> {
    return (await this.isZibPass()) ? homeStartStayZibPassCoachmark : homeStartStayZibMovingCoachmark;
  }

  private async isUnseen({ storageKey = '' }: CoachmarkConfig): Promise<boolean> {
    return !(await this.coachmarkService.getCoachmarkControl(storageKey));
  }

  private markAsSeen({ storageKey = '' }: CoachmarkConfig): Promise<void> {
    return this.coachmarkService.setCoachmarkControl(storageKey);
  }

  private async totalSaved(): Promise<boolean> {
    // Without a user the wallet isn't asked, and the turn passes on.
    return Boolean(this.session.currentUser()?.id) && this.wallet.verifyOpenEconomyBanner();
  }

  /** Asks once for parks that should become partners. */
  private async indicate(): Promise<boolean> {
    // The presence of the key decides; the value stored under it isn't looked at.
    const wasAsked = (await this.storage.getStorage('notShowPopUpIndication')).isRight();
    if (wasAsked || !this.session.currentUser()?.id) return false;

    this.invitation.open();
    await this.storage.setStorage('notShowPopUpIndication', true);
    return true;
  }

  private async debts(): Promise<boolean> {
    if (!(await this.isVehicleDebtsEnabled) || !this.session.currentUser()?.id) return false;
    await this.vehicleDebts.getVehicleDebtsStateTotalValue();
    const debts = this.vehicleDebts.state().totalDebts;
    // The lookup may have taken a while, so the driver's whereabouts are checked again. Returning
    // before the counter is raised means that a visit without debts, or one that the driver has
    // already left, doesn't count.
    if (this.hasDriverGoneOn() || !debts.some(({ total }) => total > 0)) return false;

    const visits = (await this.storage.read('counterToShowVehicleDebtsModalOnTheHome')) ?? 0;
    await this.storage.setStorage('counterToShowVehicleDebtsModalOnTheHome', visits + 1);
    // Tests the count from before this visit: 0 shows the sheet, 1 to 4 don't, 5 shows it again.
    // The raised count is already stored, so the quiet visits bring the next sheet closer.
    if (visits % VISITS_PER_DEBTS_SHEET !== 0) return false;

    const { DebtsWarningBottomSheetComponent } =
      await import('../components/debts-warning-bottom-sheet/debts-warning-bottom-sheet.component');
    this.container.vcr?.createComponent(DebtsWarningBottomSheetComponent).setInput('debts', debts);
    return true;
  }
}
