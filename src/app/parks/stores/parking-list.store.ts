import { Injectable, computed } from '@angular/core';
import { SignalStore } from '../../core/store/signal-store';
import { FavoritePlace } from '../records/favorite-place';
import { MapUpdateParams, SearchedData } from '../records/map-search';
import { PlacePrediction } from '../records/place-prediction';
import { RecentSearchEntry } from '../records/recent-search-entry';

export type SearchFilter = 'all' | 'favorites' | 'recents';
export type SearchMode = 'list' | 'map';

interface ParkingListState {
  /** Searches only near the user. */
  readonly locationBound: boolean;
  readonly selectedFilter: SearchFilter;
  /** Newest first. */
  readonly latestParksList: readonly RecentSearchEntry[];
  readonly favParksList: readonly FavoritePlace[];
  readonly loadingFavParksList: boolean;

  readonly searchAddress: string;
  readonly predictions: readonly PlacePrediction[];
  readonly loadingPredictions: boolean;
  readonly searchFailed: boolean;
  /** The street of the place last tapped. */
  readonly selectedAddress?: string;

  readonly mode: SearchMode;
  /** Where the map is to go when it opens. */
  readonly mapsOptions?: MapUpdateParams;
  /** Where the map last went. */
  readonly lastSearchedData?: SearchedData;
  /** The box "Não mostrar novamente" of the rotation alert. */
  readonly disableVehicleRotationAlert: boolean;
}

/** The search for a park, which several pages and the header share. */
@Injectable({ providedIn: 'root' })
export class ParkingListStore extends SignalStore<ParkingListState> {
  readonly locationBound = this.select('locationBound');
  readonly selectedFilter = this.select('selectedFilter');
  readonly latestParksList = this.select('latestParksList');
  readonly favParksList = this.select('favParksList');
  readonly loadingFavParksList = this.select('loadingFavParksList');
  readonly searchAddress = this.select('searchAddress');
  readonly predictions = this.select('predictions');
  readonly loadingPredictions = this.select('loadingPredictions');
  readonly searchFailed = this.select('searchFailed');
  readonly selectedAddress = this.select('selectedAddress');
  readonly mode = this.select('mode');
  readonly mapsOptions = this.select('mapsOptions');
  readonly lastSearchedData = this.select('lastSearchedData');
  readonly disableVehicleRotationAlert = this.select('disableVehicleRotationAlert');

  readonly isLoading = computed(() => this.loadingFavParksList() || this.loadingPredictions());

  readonly setLocationBound = this.setter('locationBound');
  readonly setSelectedFilter = this.setter('selectedFilter');
  readonly setLatestParksList = this.setter('latestParksList');
  readonly setFavParksList = this.setter('favParksList');
  readonly setLoadingFavParksList = this.setter('loadingFavParksList');
  readonly setSearchAddress = this.setter('searchAddress');
  readonly setPredictions = this.setter('predictions');
  readonly setLoadingPredictions = this.setter('loadingPredictions');
  readonly setSearchFailed = this.setter('searchFailed');
  readonly setSelectedAddress = this.setter('selectedAddress');
  readonly setMode = this.setter('mode');
  readonly setMapsOptions = this.setter('mapsOptions');
  readonly setLastSearchedData = this.setter('lastSearchedData');
  readonly setDisableVehicleRotationAlert = this.setter('disableVehicleRotationAlert');

  protected override getInitialState(): ParkingListState {
    return {
      locationBound: true,
      selectedFilter: 'all',
      latestParksList: [],
      favParksList: [],
      loadingFavParksList: false,
      searchAddress: '',
      predictions: [],
      loadingPredictions: false,
      searchFailed: false,
      mode: 'list',
      disableVehicleRotationAlert: false,
    };
  }

  private setter<Field extends keyof ParkingListState>(
    field: Field,
  ): (value: ParkingListState[Field]) => void {
    return (value) => this.set(field, value);
  }
}
