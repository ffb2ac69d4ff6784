/*
 * Loads the user's favourites and recent parks into the shared store and decides which lists are
 * on screen. The signals derive from the store, so a new prediction, a failed search, another
 * filter or the end of loading switches the lists without a call between components. Favourites
 * and recents give way to loading, predictions and a failure; the empty notice takes over when
 * nothing is left to show. The predictions component stays mounted in all of these states, because
 * it is also the one that runs the search.
 */
import { Component, DestroyRef, computed, inject } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { FavoritePlace } from '../../records/favorite-place';
import { PlaceService } from '../../services/place.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { EmptyResultsComponent } from './empty-results.component';
import { FavoritesListComponent } from './favorites-list.component';
import { LatestParksComponent } from './latest-parks.component';
import { ParkSearchFilterComponent } from './park-search-filter.component';
import { PredictionsComponent } from './predictions.component';

/**
 * Turns 'rua das Flores, 10' into 'Rua das Flores, 10' in a copy. An empty or missing address
 * passes through as it is, since && stops before charAt.
 */
const withCapital = (favorite: FavoritePlace): FavoritePlace => ({
  ...favorite,
  address: favorite.address && favorite.address.charAt(0).toUpperCase() + favorite.address.slice(1),
});

/** The search as lists: the user's own places until something is typed, then what the text may mean. */
@Component({
  selector: 'app-list',
  imports: [
    EmptyResultsComponent,
    FavoritesListComponent,
    IonSpinner,
    LatestParksComponent,
    ParkSearchFilterComponent,
    PredictionsComponent,
  ],
  template: `
    <app-filter [hasChips]="showsOwnPlaces()" />
    @if (store.isLoading()) {
      <ion-spinner name="crescent" aria-label="Carregando" />
    }
    @if (isEmpty()) {
      <app-empty />
    }
    @if (hasFavorites()) {
      <app-favorites />
    }
    @if (hasRecents()) {
      <app-latest-parks />
    }
    <app-predictions />
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-xl);
    }

    ion-spinner {
      align-self: center;
      color: var(--icon-border-brand);
    }
  `,
})
export class ParkSearchListComponent {
  private readonly destroyRef = inject(DestroyRef);
  private readonly places = inject(PlaceService);
  private readonly storage = inject(StorageRepository);
  protected readonly store = inject(ParkingListStore);

  /** Also after a search that found nothing. */
  protected readonly showsOwnPlaces = computed(
    () => !this.store.predictions().length && !this.store.searchFailed(),
  );
  /**
   * Each filter value hides the other list: 'recents' is checked here, 'favorites' for the
   * recents, and 'all' lets both through.
   */
  protected readonly hasFavorites = computed(
    () =>
      this.isBrowsing() && this.store.selectedFilter() !== 'recents' && this.store.favParksList().length > 0,
  );
  protected readonly hasRecents = computed(
    () =>
      this.isBrowsing() &&
      this.store.selectedFilter() !== 'favorites' &&
      this.store.latestParksList().length > 0,
  );
  /**
   * Stays false while loading, so the notice does not flash up before the lists arrive. After a
   * failed search it becomes true even for a user with favourites, because those are hidden then.
   */
  protected readonly isEmpty = computed(
    () =>
      !this.store.isLoading() &&
      !this.store.predictions().length &&
      !this.hasFavorites() &&
      !this.hasRecents(),
  );
  /**
   * Declared after the signals that use it, which works because a computed runs when it is first
   * read, and by then the fields are all set.
   */
  private readonly isBrowsing = computed(() => this.showsOwnPlaces() && !this.store.isLoading());

  constructor() {
    void this.loadOwnPlaces();
  }

  /** What a list that is gone still gets comes too late. */
  private async loadOwnPlaces(): Promise<void> {
    this.store.setLoadingFavParksList(true);
    // Nothing stored yet counts as an empty list, as the store needs an array to take the length
    // of.
    const latestParksList = (await this.storage.read('latestParks')) ?? [];
    const favorites = await this.places.getFavoritePlaces();
    if (this.destroyRef.destroyed) return;

    // Both lists and the end of loading arrive in one update, so no state in between shows one
    // list without the other.
    this.store.setState({
      latestParksList,
      favParksList: favorites.map(withCapital),
      loadingFavParksList: false,
    });
  }
}
