/*
 * Derives the texts and lists that describe one park from the park given as input. Opening hours
 * come from the details service, the rest from the park itself, and all of it is computed again
 * when another park is set. The link for reporting wrong data leads to another page and tells the
 * owner to close.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { ChipsComponent } from '../../../ui/chips/chips.component';
import { CapitalizeFirstLetterPipe } from '../../../ui/pipes/capitalize-first-letter.pipe';
import { DistancePipe } from '../../../ui/pipes/distance.pipe';
import { Park } from '../../records/park';
import { PlaceType } from '../../records/place-type';
import { ParkingDetailsService } from '../../services/parking-details.service';
import { HeartFavParkComponent } from '../heart-fav-park/heart-fav-park.component';
import { IconWithContentComponent } from './icon-with-content.component';

const FAR_IN_METERS = 10_000;

/** Who a park is: its operator, where it is, when it is open, what it offers. */
@Component({
  selector: 'app-card-parking-partner-detailed',
  imports: [
    CapitalizeFirstLetterPipe,
    ChipsComponent,
    DistancePipe,
    DsButtonComponent,
    HeartFavParkComponent,
    IconWithContentComponent,
  ],
  templateUrl: './card-parking-partner-detailed.component.html',
  styleUrl: './card-parking-partner-detailed.component.scss',
})
export class CardParkingPartnerDetailedComponent {
  readonly parking = input.required<Park>();
  /** The driver is leaving for another page. */
  readonly closeModal = output<true>();

  private readonly details = inject(ParkingDetailsService);
  private readonly navigation = inject(NavController);

  /**
   * A template can reach only members of its component, so the module's constant and the enum
   * value are exposed as fields.
   */
  protected readonly farInMeters = FAR_IN_METERS;
  protected readonly favType = PlaceType.park;
  /**
   * The feature groups that are shown; a feature of another group is dropped.
   */
  protected readonly includedFeatures = ['PHYSICAL_PARKING', 'HAS_TRANSFER_TO_AIRPORT'];

  /**
   * Whole metres, so 250.4 becomes 250. A park without a distance gives 0.
   */
  protected readonly metres = computed(() => Math.round(this.parking().distanceInMeters ?? 0));
  protected readonly status = computed(() => (this.parking().isOpen ? 'Aberto' : 'Fechado'));
  /**
   * Without opening times this is an empty list, so the template needs no check for a missing one.
   */
  protected readonly hours = computed(() => this.details.getOpeningTime(this.parking()) ?? []);
  /**
   * A feature needs both a description and one of the included groups.
   */
  protected readonly features = computed(() =>
    (this.parking().features ?? []).filter(
      ({ group, description }) => description && this.includedFeatures.includes(group),
    ),
  );

  protected reportFix(): void {
    // The page that opens gets only the id, not the park itself.
    const queryParams = { parkingId: this.parking().id };
    void this.navigation.navigateForward(RouteNames.reportParking.reportIncorrectData, { queryParams });
    this.closeModal.emit(true);
  }
}
