import { Component, DestroyRef, inject } from '@angular/core';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { HeaderSectionComponent } from '../../../ui/shell/header-section/header-section.component';
import { CardParkingNearMeComponent } from '../../components/card-parking-near-me/card-parking-near-me.component';
import { EnableLocationComponent } from '../../components/enable-location/enable-location.component';
import { HomeMapComponent } from '../../components/home-map/home-map.component';
import { ParkingNearMeService } from '../../services/parking-near-me.service';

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
        <p class="text-md-regular">
          {{
            position() ? 'Ainda não há estacionamentos parceiros por aqui.' : 'Procurando a sua localização…'
          }}
        </p>
      }
    </footer>
  `,
  styleUrl: './parking-near-me.page.scss',
})
export class ParkingNearMePage {
  private readonly nearMe = inject(ParkingNearMeService);

  protected readonly cards = this.nearMe.nearMeCards;
  protected readonly position = this.nearMe.position;
  protected readonly isConnected = inject(ConnectivityState).isConnected;

  constructor() {
    void this.nearMe.syncNearMeCardsWithCurrentPosition();
    inject(DestroyRef).onDestroy(() => this.nearMe.stopNearMeRefresh());
  }
}
