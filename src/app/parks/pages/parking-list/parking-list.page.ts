/*
 * Hosts the search for a destination and switches between the lists and the map by the store's
 * mode. The store and the maps service outlive the page, so what one visit leaves there would turn
 * up in the next. The page therefore clears both when it is left or destroyed, whichever comes
 * first. Entering clears nothing, which lets another page prepare a map in the store and then
 * navigate here.
 */
import { Component, OnDestroy, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';
import { DialogComponent } from '../../../ui/dialog/dialog.component';
import { DsPageFooter, DsPageHeader, DsPagePadding } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { HomeMapComponent } from '../../components/home-map/home-map.component';
import { MapsService } from '../../services/maps.service';
import { ParkingListService } from '../../services/parking-list.service';
import { ParkingService } from '../../services/parking.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { FabGroupComponent } from './fab-group.component';
import { ParkSearchListComponent } from './park-search-list.component';

/** Where to? The search for a destination and the parks around it, as lists or on the map. */
@Component({
  selector: 'app-parking-list',
  imports: [DialogComponent, DsPageComponent, FabGroupComponent, HomeMapComponent, ParkSearchListComponent],
  template: `
    <app-ds-page [header]="header" [footer]="footer" [padding]="padding">
      @if (store.mode() === 'list') {
        <app-list />
      } @else {
        <app-map variant="parking-list" />
      }
    </app-ds-page>
    <app-fab-group />
    <app-dialog />
  `,
  styles: `
    app-map {
      position: absolute;
      inset: 0;
    }
  `,
})
export class ParkingListPage implements OnDestroy {
  private readonly maps = inject(MapsService);
  private readonly navigation = inject(NavController);
  private readonly search = inject(ParkingListService);
  protected readonly store = inject(ParkingListStore);

  /**
   * True from the start, so the first visit can be reset even if the enter hook has not run.
   */
  private isShown = true;

  protected readonly header: DsPageHeader = {
    appBar: 'header-home',
    variant: 'classic',
    placeholder: 'Para onde você vai?',
  };
  protected readonly padding: DsPagePadding = {
    top: 'spacing-md',
    right: 'spacing-3xl',
    bottom: 'spacing-7xl', // the floating button covers no row
    left: 'spacing-3xl',
  };
  protected readonly footer: DsPageFooter = {
    buttons: [
      {
        label: 'Voltar para o início',
        variant: 'secondary',
        size: 'medium',
        surface: 'light',
        onClick: () => void this.navigation.navigateRoot(RouteNames.home.main),
      },
    ],
  };

  constructor() {
    void inject(ParkingService).loadParks(); // a start at this address has none yet
  }

  /**
   * Ionic may keep a page in its stack and show it again without constructing it anew, so the
   * guard is set again here.
   */
  ionViewWillEnter(): void {
    this.isShown = true;
  }

  ionViewWillLeave(): void {
    this.resetSearch();
  }

  /**
   * Covers a page that is destroyed without the leave hook. After a normal leave the guard makes
   * this a no-op, and a search begun meanwhile on another page survives.
   */
  ngOnDestroy(): void {
    this.resetSearch();
  }

  /** Once per visit: a page left long ago must not end the search of the page that came after it. */
  private resetSearch(): void {
    if (!this.isShown) return;
    this.isShown = false;
    // Without this a place lookup still under way could finish after the reset and bring back the
    // search that was just cleared.
    this.search.forgetChoice();
    // Names just the fields of one search. What is left out, such as locationBound, keeps its
    // value for the next visit.
    this.store.setState({
      mapsOptions: null,
      lastSearchedData: null,
      selectedAddress: null,
      searchAddress: '',
      predictions: [],
      searchFailed: false,
      mode: 'list',
    });
    // The map's text, target and highlights live in the maps service and not in the store, so the
    // update above does not reach them.
    this.maps.searchAddress.set('');
    this.maps.mapUpdateParams = null;
    this.maps.highlightedParks = [];
    this.maps.clearSelectedParking();
  }
}
