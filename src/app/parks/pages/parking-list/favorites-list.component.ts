/*
 * Lists the favourites from the shared store and opens the one tapped. A tap passes through the
 * rodizio check, which is handed the opening step as a callback, and then splits by type: a park
 * is shown from its own record, a place is looked up first. Both look-ups take time, so each
 * checks that the list still exists before it goes on. The promise of the whole path goes back to
 * the tapped row, which uses it for its waiting state.
 */
import { Component, DestroyRef, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';
import { toTitleCase } from '../../../ui/pipes/to-title-case';
import { ToastController } from '../../../ui/toast/toast-controller';
import { FavoritePlace } from '../../records/favorite-place';
import { Park } from '../../records/park';
import { PlaceType } from '../../records/place-type';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { MapsService } from '../../services/maps.service';
import { ParkingListService } from '../../services/parking-list.service';
import { ParkingService } from '../../services/parking.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { SearchAddressItemComponent } from './search-address-item.component';

/** The user's favourite parks and places. */
@Component({
  selector: 'app-favorites',
  imports: [SearchAddressItemComponent],
  template: `
    <h2 class="display-xs-bold">Favoritos</h2>
    @for (favorite of store.favParksList(); track favorite.id) {
      <app-search-address
        #row
        [nickname]="favorite.nickname"
        [title]="favorite.name || (favorite.nickname ? '' : 'Estacionamento favorito')"
        [description]="favorite.address"
        (click)="row.showWait(goTo(favorite))"
      />
    }
  `,
})
export class FavoritesListComponent {
  private readonly destroyRef = inject(DestroyRef);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly maps = inject(MapsService);
  private readonly navigation = inject(NavController);
  private readonly parking = inject(ParkingService);
  private readonly search = inject(ParkingListService);
  private readonly toasts = inject(ToastController);
  protected readonly store = inject(ParkingListStore);

  protected goTo(favorite: FavoritePlace): Promise<void> {
    // Not waited for, so the referral step does not delay the opening.
    void this.search.checkAndCreateSecondSReferralStep();
    return this.search.handleRodizioAlert(favorite.address ?? '', () => this.open(favorite));
  }

  private async open(favorite: FavoritePlace): Promise<void> {
    // Clears the highlights of an earlier search before either kind is opened. A favourite of
    // neither type does nothing beyond this.
    this.maps.highlightedParks = [];
    if (favorite.type === PlaceType.place) await this.openPlace(favorite);
    if (favorite.type === PlaceType.park) await this.openPark(favorite);
  }

  private async openPark(favorite: FavoritePlace): Promise<void> {
    if (!favorite.address) {
      // The park has left the network.
      const state = { parkData: favorite };
      // The favourite itself travels in the navigation state, so this branch never asks for the
      // park by id.
      await this.navigation.navigateForward(RouteNames.home.parkingNotPartner, { state });
      return;
    }
    const park = await this.parking.getParkById(favorite.parkId);
    // Nothing happens when no park is found. If the user has left the list meanwhile, the late
    // answer must not move the shared map.
    if (park && !this.destroyRef.destroyed) this.showOnMap(park);
  }

  /**
   * Fills the map's shared state from the park record. The search text gets title case, while the
   * options keep the address as it is stored.
   */
  private showOnMap(park: Park): void {
    const { fullAddress: address, street, position } = park;
    this.maps.searchAddress.set(toTitleCase(address));
    this.parking.clearNearbyParks();
    // The prediction is put together from the park, so this path needs no place look-up. Centre
    // and address come from the same record and therefore agree.
    this.store.setMapsOptions({
      goToLocationLat: position.latitude,
      goToLocationLng: position.longitude,
      address,
      zoom: 18,
      prediction: { address, placeId: '', street, title: '', description: '', types: [], park },
    });
    // Switched last, so that the target is already set and the old nearby parks are cleared when
    // the mode changes.
    this.store.setMode('map');
  }

  private async openPlace({ referenceId, nickname }: FavoritePlace): Promise<void> {
    const place = await this.geolocation.getPredictionDetails({ placeId: referenceId });
    if (this.destroyRef.destroyed) return; // the user went on without it
    // A right value holds the place found and goes on to the search together with the user's
    // nickname for it. A left value ends in the message, and the list stays as it was.
    if (place.isRight()) await this.search.getPredictionLocation({ prediction: place.extract(), nickname });
    else await this.toasts.showErrorMessage('Falha ao buscar local. Por favor, tente novamente');
  }
}
