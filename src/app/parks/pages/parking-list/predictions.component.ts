import { Component, effect, inject, untracked } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { DEFAULT_MAP_CENTER } from '../../records/map-places';
import { PlacePrediction } from '../../records/place-prediction';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { ParkingListService } from '../../services/parking-list.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { SearchAddressItemComponent } from './search-address-item.component';

/** Typed into the search, it opens the page that tries out the phone's services. */
const HIDDEN_ENTRY = 'native-tests';

/** Asks for the places that the typed text may mean, and lists them. */
@Component({
  selector: 'app-predictions',
  imports: [SearchAddressItemComponent],
  template: `
    @if (store.predictions().length) {
      <h2 class="display-xs-bold">Resultados</h2>
      @for (prediction of store.predictions(); track $index) {
        <app-search-address
          #row
          state="pin_localizacao"
          [title]="prediction.title"
          [description]="prediction.address"
          (click)="row.showWait(goTo(prediction))"
        />
      }
    }
  `,
})
export class PredictionsComponent {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly navigation = inject(NavController);
  private readonly search = inject(ParkingListService);
  protected readonly store = inject(ParkingListStore);

  constructor() {
    effect((onCleanup) => {
      const text = this.store.searchAddress();
      const locationBound = this.store.locationBound();
      let isOvertaken = false;
      onCleanup(() => (isOvertaken = true));
      untracked(() => void this.predict(text, locationBound, () => isOvertaken));
    });
  }

  protected goTo(prediction: PlacePrediction): Promise<void> {
    this.store.setSelectedAddress(prediction.street);
    return this.search.handleRodizioAlert(prediction.address, async () => {
      void this.search.checkAndCreateSecondSReferralStep();
      void this.analytics.trackEvent('[navigation]_select_address', { prediction: prediction.address });
      await this.search.getPredictionLocation({ prediction, userSearchInput: this.store.searchAddress() });
    });
  }

  private async predict(search: string, locationBound: boolean, isOvertaken: () => boolean): Promise<void> {
    if (!search || search === HIDDEN_ENTRY) {
      this.store.setState({ loadingPredictions: false, predictions: [], searchFailed: false });
      if (search) await this.navigation.navigateForward(HIDDEN_ENTRY);
      return;
    }
    this.store.setLoadingPredictions(true);
    const here = await this.geolocation.getCurrentPosition();
    if (isOvertaken()) return;

    this.store.setPredictions([]);
    const position = here.isRight() ? here.extract() : DEFAULT_MAP_CENTER;
    const answer = await this.geolocation.getPredictionsAddressBy({ search, position, locationBound });
    void this.analytics.trackEvent('[navigation]_search_address', { searchString: search });
    if (isOvertaken()) return;

    this.store.setState({
      loadingPredictions: false,
      searchFailed: answer.isLeft(),
      ...(answer.isRight() && { predictions: answer.extract() }),
    });
  }
}
