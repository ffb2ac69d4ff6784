/*
 * Turns the text in the store into a list of places and opens the one that is tapped. An effect
 * starts a search whenever the text, the location setting or the repeat counter changes, and marks
 * the one before it as overtaken. A search first settles on a position to look around, then asks
 * the backend, and writes the result to the store, from which this and other components render.
 * Since answers may come in a different order than the questions, the mark is checked after a wait
 * and before results are written.
 */
import { Component, effect, inject, signal, untracked } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { sleep } from '../../../core/time/sleep';
import { DEFAULT_MAP_CENTER } from '../../records/map-places';
import { PlacePrediction } from '../../records/place-prediction';
import { Position } from '../../records/position';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { ParkingListService } from '../../services/parking-list.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { UserPosition } from '../../stores/user-position';
import { SearchAddressItemComponent } from './search-address-item.component';

/** Typed into the search, it opens the page that tries out the phone's services. */
const HIDDEN_ENTRY = 'native-tests';
/** Indoors a phone takes its time to find itself, and a browser's question for the permission may stay open. */
const LONGEST_LOOK_IN_MS = 2000;

/**
 * isOvertaken is a function because its answer changes while the search waits; a plain boolean
 * would stay as it was at the start.
 */
interface TypedSearch {
  readonly search: string;
  readonly locationBound: boolean;
  readonly isOvertaken: () => boolean;
}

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
  private readonly userPosition = inject(UserPosition);
  protected readonly store = inject(ParkingListStore);

  /**
   * A counter and not a flag: each increase is a new value and so wakes the search effect again.
   * The number itself is not used.
   */
  private readonly failuresToRepeat = signal(0);

  constructor() {
    const isConnected = inject(ConnectivityState).isConnected;
    // Reacts to the connection alone. If searchFailed were tracked, a failure while online would
    // raise the counter, repeat the search, fail again and go round without end.
    effect(() => {
      if (isConnected() && untracked(this.store.searchFailed))
        this.failuresToRepeat.update((count) => count + 1);
    });
    effect((onCleanup) => {
      this.failuresToRepeat(); // the network is back
      const search = this.store.searchAddress();
      const locationBound = this.store.locationBound();
      let isOvertaken = false;
      // Runs before the next run of the effect and when the component is destroyed, so a search
      // also stops writing results once its list is gone. Each run has its own variable, and a
      // newer search does not clear the mark of an older one.
      onCleanup(() => (isOvertaken = true));
      // predict runs synchronously up to its first await. Signals read in that stretch must not
      // become dependencies of the effect.
      untracked(() => {
        this.search.forgetChoice();
        void this.predict({ search, locationBound, isOvertaken: () => isOvertaken });
      });
    });
  }

  /**
   * The promise goes back to the tapped row, which shows its spinner until it settles. The steps
   * after the alert are passed as a callback, so handleRodizioAlert decides when they run; of
   * these, just the lookup of the location is waited for.
   */
  protected goTo(prediction: PlacePrediction): Promise<void> {
    this.store.setSelectedAddress(prediction.street);
    return this.search.handleRodizioAlert(prediction.address, async () => {
      void this.search.checkAndCreateSecondSReferralStep();
      void this.analytics.trackEvent('[navigation]_select_address', { prediction: prediction.address });
      await this.search.getPredictionLocation({ prediction, userSearchInput: this.store.searchAddress() });
    });
  }

  private async predict(typed: TypedSearch): Promise<void> {
    const { search, locationBound, isOvertaken } = typed;
    // Clearing the text also clears predictions and failure, which brings the user's own places
    // back. The hidden entry does the same and then opens its page, without asking the backend.
    if (!search || search === HIDDEN_ENTRY) {
      this.store.setState({ loadingPredictions: false, predictions: [], searchFailed: false });
      if (search) await this.navigation.navigateForward(HIDDEN_ENTRY);
      return;
    }
    this.store.setLoadingPredictions(true);
    // With undefined in the race below, that race ends at once, also with undefined, so a search
    // that is not bound to the location starts around the default centre without the two seconds
    // of waiting.
    const look = locationBound ? this.findUser() : undefined; // elsewhere it makes no difference
    // A position found within 2000 ms wins. A refusal within that time gives undefined and so the
    // default centre. If nothing has come by then, the last known position is used, or the default
    // centre if there is none.
    const here = await Promise.race([
      look,
      sleep(LONGEST_LOOK_IN_MS).then(() => this.userPosition.lastKnown()),
    ]);
    if (isOvertaken()) return;
    await this.searchAround(here ?? DEFAULT_MAP_CENTER, typed);
    void this.analytics.trackEvent('[navigation]_search_address', { searchString: search });

    // Waits on only if the first search had to use the default centre. A position that arrives
    // after, say, five seconds then starts a second search around it; a refusal or a newer text
    // ends it here.
    const late = here ? undefined : await look; // they allow it only now
    if (late && !isOvertaken()) await this.searchAround(late, typed);
  }

  private async findUser(): Promise<Position | undefined> {
    const here = await this.geolocation.getCurrentPosition();
    return here.isRight() ? here.extract() : undefined;
  }

  /**
   * Taking isOvertaken out leaves just the text and the location setting for the request. The old
   * predictions go before the new ones are asked for.
   */
  private async searchAround(position: Position, { isOvertaken, ...query }: TypedSearch): Promise<void> {
    this.store.setState({ loadingPredictions: true, predictions: [] });
    let answer = await this.geolocation.getPredictionsAddressBy({ ...query, position });
    if (isOvertaken()) return;
    // A backend that stumbles once is no reason to doubt what the driver typed.
    if (answer.isLeft()) answer = await this.geolocation.getPredictionsAddressBy({ ...query, position });
    if (isOvertaken()) return;
    // On a failure the spread adds nothing, so the predictions stay as empty as they were made
    // above. searchFailed is written either way, and a success thus clears an earlier failure.
    this.store.setState({
      loadingPredictions: false,
      searchFailed: answer.isLeft(),
      ...(answer.isRight() && { predictions: answer.extract() }),
    });
  }
}
