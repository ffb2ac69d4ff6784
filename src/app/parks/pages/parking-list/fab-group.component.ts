/*
 * Floats one button over the search page that switches the shared store between list and map. Each
 * button offers the view that is not showing, and any mode other than 'list' gets the way back.
 */
import { Component, inject } from '@angular/core';
import { ParkingListStore } from '../../stores/parking-list.store';
import { FabComponent } from './fab.component';

/** Leads from the search's lists to its map and back. */
@Component({
  selector: 'app-fab-group',
  imports: [FabComponent],
  template: `
    @if (store.mode() === 'list') {
      <app-fab iconName="mapa" label="Ver mapa" (click)="store.setMode('map')" />
    } @else {
      <app-fab iconName="lista" label="Ver lista" (click)="store.setMode('list')" />
    }
  `,
  styles: `
    :host {
      position: absolute;
      right: var(--spacing-3xl);
      bottom: calc(96px + var(--spacing-xl) + var(--ion-safe-area-bottom, 0px));
      z-index: 2;
    }
  `,
})
export class FabGroupComponent {
  /**
   * Holds the mode for the page's other parts too, so this component keeps no copy.
   */
  protected readonly store = inject(ParkingListStore);
}
