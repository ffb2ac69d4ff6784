import { Component, computed, effect, inject, input, untracked } from '@angular/core';
import { getDisplayAddressByPrediction } from '../../../parks/records/displayed-address';
import { MapsService } from '../../../parks/services/maps.service';
import { ParkingListMode, ParkingListStore } from '../../../parks/stores/parking-list.store';
import { TextfieldSearchComponent } from './textfield-search.component';

/** The home header's search field. It shows what is being searched for, whoever asked for it. */
@Component({
  selector: 'app-home-search',
  imports: [TextfieldSearchComponent],
  template: `
    <app-textfield-search
      [debounce]="true"
      [placeholder]="placeholder()"
      [value]="search()"
      (valueChange)="handleSearchChange($event)"
    />
  `,
})
export class HomeSearchComponent {
  readonly placeholder = input('');

  private readonly maps = inject(MapsService);
  private readonly store = inject(ParkingListStore);

  readonly search = computed(() => {
    const searched = this.store.searchAddress();
    if (this.store.mode() === 'list') return searched;
    const found = getDisplayAddressByPrediction(this.store.mapsOptions()?.prediction);
    return found || searched || this.store.selectedAddress() || this.maps.searchAddress();
  });

  constructor() {
    effect(() => {
      const mode = this.store.mode();
      untracked(() => this.handleModeChange(mode));
    });
    effect(() => this.store.setSearchAddress(this.search()));
  }

  /** What the user typed, once they paused. */
  handleSearchChange(text: string): void {
    this.store.setSearchAddress(text);
    if (text) this.store.setMode('list');
  }

  /** On the map a text that led to no place is dropped. */
  handleModeChange(mode: ParkingListMode): void {
    if (mode === 'map' && !this.store.selectedAddress()) this.store.setSearchAddress('');
  }
}
