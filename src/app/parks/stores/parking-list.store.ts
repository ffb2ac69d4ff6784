/*
 * Keeps the whole state of the park search in one object, which one root instance shares among the
 * pages that use it. Readers take the signals that select makes for the fields; writers call the
 * setters, and a setter writes a single field. Fields that belong together, such as predictions,
 * loadingPredictions and searchFailed, are therefore written by separate calls, and the caller
 * keeps them in step. Nothing is loaded or stored here.
 */
import { Injectable, computed } from '@angular/core';
import { SignalStore } from '../../core/store/signal-store';
import { FavoritePlace } from '../records/favorite-place';
import { MapUpdateParams } from '../records/map-update-params';
import { PlacePrediction } from '../records/place-prediction';
import { RecentSearchEntry } from '../records/recent-search-entry';
import { SearchedData } from '../records/searched-data';

export type ParkingListFilter = 'all' | 'favorites' | 'recents';
export type ParkingListMode = 'list' | 'map';

export interface ParkingListState {
  /** Only addresses near the user. */
  readonly locationBound: boolean;
  readonly selectedFilter: ParkingListFilter;
  /** Newest first. */
  readonly latestParksList: readonly RecentSearchEntry[];
  readonly lastSearchedData: SearchedData | null;
  readonly favParksList: readonly FavoritePlace[];
  readonly loadingFavParksList: boolean;
  readonly loadingPredictions: boolean;
  readonly searchAddress: string;
  /** The street of the place last chosen. */
  readonly selectedAddress: string | null;
  /**
   * Setting new predictions doesn't reset this; it stays as it is until setSearchFailed is called
   * again.
   */
  readonly searchFailed: boolean;
  readonly predictions: readonly PlacePrediction[];
  readonly mode: ParkingListMode;
  /** The box "Não mostrar novamente" of the rotation alert. */
  readonly disableVehicleRotationAlert: boolean;
  /** Where the map is to go when it opens. */
  readonly mapsOptions: MapUpdateParams | null;
}

/** The search for a park, which the search page, the home's header and the map share. */
@Injectable({ providedIn: 'root' })
export class ParkingListStore extends SignalStore<ParkingListState> {
  readonly locationBound = this.select('locationBound');
  readonly selectedFilter = this.select('selectedFilter');
  readonly latestParksList = this.select('latestParksList');
  readonly lastSearchedData = this.select('lastSearchedData');
  readonly favParksList = this.select('favParksList');
  readonly loadingFavParksList = this.select('loadingFavParksList');
  readonly loadingPredictions = this.select('loadingPredictions');
  readonly searchAddress = this.select('searchAddress');
  readonly selectedAddress = this.select('selectedAddress');
  readonly searchFailed = this.select('searchFailed');
  readonly predictions = this.select('predictions');
  readonly mode = this.select('mode');
  readonly disableVehicleRotationAlert = this.select('disableVehicleRotationAlert');
  readonly mapsOptions = this.select('mapsOptions');

  /**
   * True while either load runs: with the favorites done and the predictions still on their way it
   * stays true. Whoever turns a flag on has to turn it off again, also after a failure.
   */
  readonly isLoading = computed(() => this.loadingFavParksList() || this.loadingPredictions());

  readonly setLocationBound = this.setter('locationBound');
  readonly setSelectedFilter = this.setter('selectedFilter');
  readonly setLatestParksList = this.setter('latestParksList');
  readonly setLastSearchedData = this.setter('lastSearchedData');
  readonly setFavParksList = this.setter('favParksList');
  readonly setLoadingFavParksList = this.setter('loadingFavParksList');
  readonly setLoadingPredictions = this.setter('loadingPredictions');
  readonly setSearchAddress = this.setter('searchAddress');
  readonly setSelectedAddress = this.setter('selectedAddress');
  readonly setSearchFailed = this.setter('searchFailed');
  readonly setPredictions = this.setter('predictions');
  readonly setMode = this.setter('mode');
  readonly setDisableVehicleRotationAlert = this.setter('disableVehicleRotationAlert');
  readonly setMapsOptions = this.setter('mapsOptions');

  /**
   * No field of the state is optional, so a new one doesn't compile until it gets its first value
   * here. Only literals are returned, so the result doesn't depend on which fields of the instance
   * are already set.
   */
  protected override getInitialState(): ParkingListState {
    return {
      locationBound: true,
      selectedFilter: 'all',
      latestParksList: [],
      lastSearchedData: null,
      favParksList: [],
      loadingFavParksList: false,
      loadingPredictions: false,
      searchAddress: '',
      selectedAddress: null,
      searchFailed: false,
      predictions: [],
      mode: 'list',
      disableVehicleRotationAlert: false,
      mapsOptions: null,
    };
  }

  /**
   * Field ties the value to the chosen name: setter('mode') takes only 'list' or 'map'. This has
   * to stay a method, because the field initializers above call it, and an arrow function kept in
   * a field down here wouldn't exist yet when they run.
   */
  private setter<Field extends keyof ParkingListState>(
    field: Field,
  ): (value: ParkingListState[Field]) => void {
    // The arrow function holds on to the store, so a setter can be handed over as a callback
    // without binding.
    return (value) => this.set(field, value);
  }
}
