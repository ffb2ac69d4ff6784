/*
 * Shows the shared map inside this component's element and opens a sheet for the park selected on
 * it. Once rendered, the component hands its element to the maps service, and from then on each
 * change of the store's options loads or moves the map. Further effects react to the selected park
 * and to the user's position. The map is shared between pages, so ownership is checked before a
 * sheet is opened or the map is removed.
 */
import {
  Component,
  DestroyRef,
  ElementRef,
  Injector,
  afterNextRender,
  computed,
  effect,
  inject,
  input,
  untracked,
} from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { PageBackground } from '../../../core/device/page-background';
import { sleep } from '../../../core/time/sleep';
import { MapUpdateParams } from '../../records/map-update-params';
import { Park } from '../../records/park';
import { MapsService } from '../../services/maps.service';
import { ParkSheetService } from '../../services/park-sheet.service';
import { ParkingNearMeService } from '../../services/parking-near-me.service';
import { ParkingService } from '../../services/parking.service';
import { ParkingListStore } from '../../stores/parking-list.store';

/**
 * The pause between the wish for another park and the opening of its sheet.
 */
const SHEET_CHANGE_IN_MS = 101;

/** The home map, and the sheet of the park that was tapped on it. */
@Component({
  selector: 'app-map',
  imports: [IonSpinner],
  template: `
    <section [class]="variant()" aria-label="Mapa dos estacionamentos">
      @if (isLoading()) {
        <ion-spinner name="crescent" aria-label="Carregando" />
      }
      <div id="map"></div>
    </section>
  `,
  styleUrl: './home-map.component.scss',
})
export class HomeMapComponent {
  readonly variant = input<'parking-list' | 'parking-near-me'>('parking-list');

  private readonly maps = inject(MapsService);
  private readonly nearMe = inject(ParkingNearMeService);
  private readonly parking = inject(ParkingService);
  private readonly parkingList = inject(ParkingListStore);
  private readonly sheet = inject(ParkSheetService);
  private readonly place = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected readonly isLoading = this.maps.isLoadingMap;
  /** Also when they allow it only while the map is open. */
  private readonly showsUser = computed(
    () => this.variant() === 'parking-near-me' && !this.isLoading() && this.nearMe.position()?.isRight(),
  );

  constructor() {
    const background = inject(PageBackground);
    const injector = inject(Injector);
    // The map element exists only after the first render. This callback runs outside an injection
    // context, hence the explicit injector for the effect.
    afterNextRender(() => {
      background.makeTransparent();
      this.maps.showIn(this.place.querySelector<HTMLElement>('#map')!);
      // A chosen place may be found only once the map is there.
      effect(() => this.loadMap(this.parkingList.mapsOptions()), { injector });
    });
    // Only the selection is meant to trigger this; what is read while the sheet opens stays
    // untracked, or a new search could open it again.
    effect(() => {
      const park = this.maps.selectedParking();
      if (park && this.isCurrent()) untracked(() => void this.openParkingDetailsComponent(park));
    });
    effect(() => {
      if (this.showsUser()) untracked(() => void this.maps.enableCurrentLocation());
    });
    inject(DestroyRef).onDestroy(() => {
      // If a later page has taken the map over, cleaning up here would delete that page's map and
      // turn its background white.
      if (!this.isCurrent()) return;
      this.maps.clearSelectedParking();
      this.maps.deleteMap();
      background.makeWhite();
    });
  }

  /** A page left late has lost the map to the one that came after it. */
  private isCurrent(): boolean {
    return this.maps.isShownIn(this.place);
  }

  private loadMap(options: MapUpdateParams | null): void {
    // Only the options, read by the caller, make the map load again; a change of variant alone
    // does not.
    untracked(() => {
      // Without a chosen place, the service's last parameters are used. If there are none either,
      // or the variant is 'parking-near-me', the general load runs.
      const params = options ?? this.maps.mapUpdateParams;
      if (this.variant() === 'parking-list' && params) void this.maps.mapUpdate(params);
      else void this.maps.loadGoogleMap();
    });
  }

  private openParkingDetailsComponent(park: Park): Promise<void> {
    // The tapped park is left out, so it is never suggested as its own alternative.
    const parksAround = (this.parking.getOpenParksAround() ?? []).filter(({ id }) => id !== park.id);
    return this.sheet.open(park, {
      searchedData: this.parkingList.lastSearchedData(),
      parksAround,
      showParkFeatures: this.maps.highlightedParks.some(({ id }) => id === park.id),
      onChangePark: () => void this.showOther(parksAround[0]),
    });
  }

  /** Once the sheet that suggested it has gone. */
  private async showOther(park?: Park): Promise<void> {
    await sleep(SHEET_CHANGE_IN_MS);
    if (park) this.maps.openParkingDetails(park);
  }
}
