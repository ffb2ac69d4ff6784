/*
 * Shows the parks around the user on a map and as cards, with data that the near-me service keeps
 * up to date. The page starts that service when it is created and stops its refresh when it is
 * destroyed; in between it just reads the service's signals. The footer has three states: a
 * request to enable the location if finding it failed, the cards, or a sentence that says why
 * there are none.
 */
import { Component, DestroyRef, computed, inject } from '@angular/core';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { HeaderSectionComponent } from '../../../ui/shell/header-section/header-section.component';
import { CardParkingNearMeComponent } from '../../components/card-parking-near-me/card-parking-near-me.component';
import { EnableLocationComponent } from '../../components/enable-location/enable-location.component';
import { HomeMapComponent } from '../../components/home-map/home-map.component';
import { ParkingNearMeService } from '../../services/parking-near-me.service';
import { ParkingService } from '../../services/parking.service';

/** The parks near the user, on the map and as cards. */
@Component({
  selector: 'app-parking-near-me',
  imports: [CardParkingNearMeComponent, EnableLocationComponent, HeaderSectionComponent, HomeMapComponent],
  template: `
    <header [class.is-online]="isConnected()">
      <app-header-section title="Estacionamentos próximos" />
    </header>
    <app-map variant="parking-near-me" />
    <footer>
      <h2 class="text-lg-bold">Estacionamentos próximos a você</h2>
      @if (position()?.isLeft()) {
        <app-enable-location />
      } @else if (cards().length > 0) {
        <div class="cards">
          @for (card of cards(); track card.park.id) {
            <app-card-parking-near-me [card]="card" />
          }
        </div>
      } @else {
        <p class="text-md-regular">{{ reasonForNone() }}</p>
      }
    </footer>
  `,
  styleUrl: './parking-near-me.page.scss',
})
export class ParkingNearMePage {
  private readonly nearMe = inject(ParkingNearMeService);
  private readonly parking = inject(ParkingService);

  /**
   * These are the service's own signals and not copies, so its refreshes reach the template
   * directly.
   */
  protected readonly cards = this.nearMe.nearMeCards;
  protected readonly position = this.nearMe.position;
  protected readonly isConnected = inject(ConnectivityState).isConnected;
  /**
   * Read when there are no cards and the position has not failed. The order matters: without a
   * position nothing can be said about distances, so that comes first. Known parks then mean that
   * none is close enough, and only without parks does the connection tell loading from being
   * offline.
   */
  protected readonly reasonForNone = computed(() => {
    if (!this.position()) return 'Procurando a sua localização…';
    if (this.parking.parks.length > 0) {
      return 'Nenhum estacionamento parceiro a até 600 m de você. O mapa mostra os mais distantes.';
    }
    return this.isConnected()
      ? 'Carregando os estacionamentos…'
      : 'Sem internet, não conseguimos carregar os estacionamentos.';
  });

  constructor() {
    // Not awaited, as a constructor cannot wait; the template shows the reason for the missing
    // cards meanwhile.
    void this.nearMe.syncNearMeCardsWithCurrentPosition();
    // The refresh runs in the service and would go on after the page is gone if nobody stopped it.
    inject(DestroyRef).onDestroy(() => this.nearMe.stopNearMeRefresh());
  }
}
