/*
 * Offers the two ways to narrow a search: a toggle for addresses near the user and a row of chips
 * for the kind of place shown. Both read their state from the shared store and write changes back
 * to it, so the component has nothing of its own to keep in step.
 */
import { Component, inject, input } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { ChipsComponent } from '../../../ui/chips/chips.component';
import { ParkingListFilter, ParkingListStore } from '../../stores/parking-list.store';
import { ToggleComponent } from './toggle.component';

/**
 * The order here is the order on screen. The values are typed as ParkingListFilter, so one that
 * the store does not know fails to compile.
 */
const CHIPS: readonly { readonly label: string; readonly value: ParkingListFilter }[] = [
  { label: 'Todos', value: 'all' },
  { label: 'Favoritos', value: 'favorites' },
  { label: 'Recentes', value: 'recents' },
];

/** Where to search, and which of the user's own places to show. */
@Component({
  selector: 'app-filter',
  imports: [ChipsComponent, ToggleComponent],
  template: `
    <app-toggle
      label="Buscar apenas endereços próximos a mim"
      [isChecked]="store.locationBound()"
      (checkedChange)="bindToLocation($event)"
    />
    @if (hasChips()) {
      <div role="radiogroup" aria-label="Lugares mostrados">
        @for (chip of chips; track chip.value) {
          @let isSelected = store.selectedFilter() === chip.value;
          <button
            type="button"
            role="radio"
            [attr.aria-checked]="isSelected"
            (click)="store.setSelectedFilter(chip.value)"
          >
            <app-chips [label]="chip.label" [variant]="isSelected ? 'brand' : 'white'" />
          </button>
        }
      </div>
    }
  `,
  styles: `
    :host,
    div {
      display: flex;
      flex-wrap: wrap;
    }

    app-toggle {
      width: 100%;
    }

    // 44 px to tap around a chip of 28 px.
    button {
      padding: var(--spacing-md) var(--spacing-md) var(--spacing-md) 0;
      background: none;
      border: 0;
    }
  `,
})
export class ParkSearchFilterComponent {
  /** Not while there are results to look at. */
  readonly hasChips = input(true);

  /**
   * Used only for the toggle; choosing a chip goes straight to the store.
   */
  private readonly analytics = inject(AnalyticsRepository);
  protected readonly store = inject(ParkingListStore);
  protected readonly chips = CHIPS;

  /**
   * The toggle shows what the store holds, so without the write below the choice would not reach
   * the search.
   */
  protected bindToLocation(checked: boolean): void {
    // Not waited for, so slow tracking cannot hold back the change.
    void this.analytics.trackEvent('[navigation]_toggle_search_bound', { checked });
    this.store.setLocationBound(checked);
  }
}
