/*
 * Lists the recent searches from the shared store and repeats the one tapped. Each entry keeps the
 * prediction it was made with, so repeating it needs no new look-up of suggestions here. The row
 * gets the promise of the search for its waiting state.
 */
import { Component, inject } from '@angular/core';
import { RecentSearchEntry } from '../../records/recent-search-entry';
import { ParkingListService } from '../../services/parking-list.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { SearchAddressItemComponent } from './search-address-item.component';

/** What the user searched for lately. */
@Component({
  selector: 'app-latest-parks',
  imports: [SearchAddressItemComponent],
  template: `
    <h2 class="display-xs-bold">Recentes</h2>
    @for (entry of store.latestParksList(); track $index) {
      <app-search-address
        #row
        state="relogio_countdown"
        [title]="entry.name"
        [description]="entry.address"
        (click)="row.showWait(searchAgain(entry))"
      />
    }
  `,
})
export class LatestParksComponent {
  private readonly search = inject(ParkingListService);
  protected readonly store = inject(ParkingListStore);

  protected searchAgain({ searchData: { prediction } }: RecentSearchEntry): Promise<void> {
    // Set before the rodizio check, so the street is already selected even if that check never
    // calls back.
    this.store.setSelectedAddress(prediction.street);
    void this.search.checkAndCreateSecondSReferralStep();
    // The search is passed as a callback and starts only when the check calls it.
    return this.search.handleRodizioAlert(prediction.address, () =>
      this.search.getPredictionLocation({ prediction }),
    );
  }
}
