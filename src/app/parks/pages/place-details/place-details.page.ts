/*
 * Shows a searched place and the parks within walking distance, split into those the user has been
 * to and the rest. The place and its position are taken from the parking service once, at
 * construction, and without them the page just shows an error. Otherwise two independent tasks
 * start: one joins walking distances with the known parks, the other measures how far away the
 * user is. Both write to signals from which the lists and the header follow. For the way back to
 * the map, the page fills the store and the maps service first and navigates afterwards.
 */
import { Component, DestroyRef, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { LoadingController } from '../../../ui/loading/loading-controller';
import { whileLoading } from '../../../ui/loading/while-loading';
import { toTitleCase } from '../../../ui/pipes/to-title-case';
import { ActionButtonConfig } from '../../../ui/shell/actions-container/action-button-config';
import { ActionsContainerComponent } from '../../../ui/shell/actions-container/actions-container.component';
import { getDisplayAddressByPrediction } from '../../records/displayed-address';
import { MapUpdateParams } from '../../records/map-update-params';
import { Park } from '../../records/park';
import { Position } from '../../records/position';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { MapsService } from '../../services/maps.service';
import { ParkSheetService } from '../../services/park-sheet.service';
import { ParkingService } from '../../services/parking.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { HeaderPlacesComponent } from './header-places.component';
import { PlaceParkRowComponent } from './place-park-row.component';

/**
 * The wider limit picks the candidates around the place, the narrower one applies to the walk
 * itself. A park has to pass both.
 */
const AROUND_IN_METERS = 1500;
const WALK_WORTH_IT_IN_METERS = 500;

/** A place that was searched for, such as a shopping centre, and the parks from which one can walk there. */
@Component({
  selector: 'app-place-details',
  imports: [ActionsContainerComponent, HeaderPlacesComponent, IonContent, PlaceParkRowComponent],
  templateUrl: './place-details.page.html',
  styleUrl: './place-details.page.scss',
})
export class PlaceDetailsPage {
  private readonly destroyRef = inject(DestroyRef);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly loading = inject(LoadingController);
  private readonly maps = inject(MapsService);
  private readonly navigation = inject(NavController);
  private readonly parking = inject(ParkingService);
  private readonly sheet = inject(ParkSheetService);
  private readonly storage = inject(StorageRepository);
  private readonly store = inject(ParkingListStore);

  /**
   * Must stand before the fields below, which are computed from it while the page is constructed.
   */
  private readonly placeSelected = this.parking.placeSelected;
  private readonly displayName = getDisplayAddressByPrediction(this.placeSelected);
  /**
   * A position counts only together with its place, so one that remains from an earlier search is
   * ignored.
   */
  private readonly placePosition = this.placeSelected && this.parking.positionPlaceSelected;

  /** Within reach on foot, the shortest walk first. */
  private readonly parksInReach = signal<readonly Park[]>([]);
  /** Of the parks that the user went to lately, newest first. */
  private readonly recentIds = signal<readonly string[]>([]);
  /**
   * Goes through the recent ids and not the parks, which keeps the order of the visits. With the
   * recents known, elsewhere and older, and no walk to elsewhere, the result is known, older.
   */
  protected readonly alreadyUsedParks = computed(() =>
    this.recentIds()
      .map((recent) => this.parksInReach().find(({ id }) => id === recent))
      .filter((park) => park !== undefined),
  );
  /**
   * includes compares objects by identity. That works because both lists take their parks from the
   * same parksInReach array; copies made in between would put a park in both.
   */
  protected readonly parksAround = computed(() =>
    this.parksInReach().filter((park) => !this.alreadyUsedParks().includes(park)),
  );
  protected readonly distanceToSelectedPlace = signal<number | undefined>(undefined);
  /** What the page says when it has no park to show. */
  protected readonly message = signal('');

  /**
   * Whether the button is disabled is settled once, as the position does not change while the page
   * lives.
   */
  protected readonly buttons: readonly ActionButtonConfig[] = [
    {
      label: 'Ver as opções no mapa',
      role: 'secondary',
      disabled: !this.placePosition,
      onClick: () => void this.goToHome(),
    },
  ];

  constructor() {
    if (this.placePosition) {
      // Neither task waits for the other, so a slow answer to the position does not hold up the
      // list of parks.
      void this.showParksAround(this.placePosition);
      void this.calculateDistanceToSelectedPlace(this.placePosition);
    } else {
      this.message.set('Falha ao buscar local. Por favor, tente novamente');
    }
  }

  protected goToBack(): void {
    void this.navigation.navigateBack(RouteNames.home.main, { queryParams: { searching: true } });
  }

  protected openParkingDetailsModal(park: Park): void {
    // A copy of the position's fields, so the sheet does not get the page's own object. Without a
    // position it is an empty object.
    const position = { ...this.placePosition };
    const { displayName: title, placeSelected: prediction } = this;
    void this.sheet.open(park, {
      searchedData: { position, title, address: prediction?.address, prediction },
    });
  }

  /** Back to the search, which shows the place on its map. */
  private async goToHome(): Promise<void> {
    if (!this.placePosition) return;
    // The display name wins; an empty one falls back to the description of the place.
    const searched = toTitleCase(this.displayName || this.placeSelected?.description);
    const options: MapUpdateParams = {
      goToLocationLat: this.placePosition.latitude,
      goToLocationLng: this.placePosition.longitude,
      address: this.placeSelected?.description,
      zoom: 22,
      prediction: this.placeSelected,
    };
    // The target is set before the navigation, so the search page finds it on arrival. That page
    // resets its state when it is left and not when it is entered, so these values survive.
    this.maps.searchAddress.set(searched);
    this.maps.highlightedParks = [];
    this.maps.mapUpdateParams = options;
    this.store.setState({ searchAddress: searched, mapsOptions: options, mode: 'map' });
    await this.navigation.navigateBack(RouteNames.parkingList);
  }

  /** The overlay goes with the page: nobody waits for what they left. */
  private async showParksAround(place: Position): Promise<void> {
    // Resolves when the page is destroyed and thereby ends the race below. findParks is not
    // cancelled by that; it merely has nobody waiting for it.
    const left = new Promise<void>((resolve) => this.destroyRef.onDestroy(resolve));
    await whileLoading(this.loading, '', () => Promise.race([left, this.findParks(place)]));
  }

  private async findParks(place: Position): Promise<void> {
    const recents = (await this.storage.read('latestParks')) ?? [];
    const parks = await this.findParksInReach(place);
    // Both signals are set after the last await, one right after the other. With a wait in
    // between, a known park could first show among the others and then jump to the upper list.
    this.recentIds.set(recents.map(({ id }) => id));
    this.parksInReach.set(parks);
    if (!parks.length) this.message.set('Nenhuma garagem encontrada');
  }

  private async findParksInReach(place: Position): Promise<readonly Park[]> {
    // Has to finish first, because the walks are read from nearbyParks() further down.
    await this.parking.getNearbyParksToDestination(place);
    const parks = this.parking
      .getParksAround(place, AROUND_IN_METERS)
      .filter(({ showInTheMap }) => showInTheMap);
    // Walks of 80, 500, 120, 501 and 10 m become 10, 80, 120 and 500: the limit is inclusive, and
    // map has already made a new array, so sorting does not touch the service's list.
    return this.parking
      .nearbyParks()
      .map(({ id, walkingDistance }) => ({ id, metres: walkingDistance.totalDistance }))
      .filter(({ metres }) => metres <= WALK_WORTH_IT_IN_METERS)
      .sort((one, other) => one.metres - other.metres)
      .flatMap(({ id, metres }) => {
        // The walks carry just ids, so the park is looked up among the candidates. One that is
        // unknown, too far or hidden from the map gives an empty array, which flatMap removes.
        const park = parks.find((known) => known.id === id);
        // A new Park carries the walking distance, so the object held by the service keeps its own
        // value.
        return park ? new Park({ ...park, distanceInMeters: metres }) : [];
      });
  }

  private async calculateDistanceToSelectedPlace(place: Position): Promise<void> {
    const here = await this.geolocation.getCurrentPosition();
    // Without a position the distance stays undefined, and the page works on without it.
    if (here.isLeft()) return;
    this.distanceToSelectedPlace.set(
      this.geolocation.getDistanceBetweenTwoLatLonInMeters(place, here.extract()),
    );
  }
}
