/*
 * Loads the parks for the map, up to four times in a row, and notes both the whole and the single
 * tries in the shared list of loading items. The answer is false when every try has failed, and
 * true when one succeeds or the network is missing.
 */
import { Injectable, inject } from '@angular/core';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { ParkingService } from '../../../parks/services/parking.service';
import { LoadingItemsService } from './loading-items.service';

const ATTEMPTS = 4;

/** Gets the parks that the map shows. */
@Injectable({ providedIn: 'root' })
export class MapParksLoaderService {
  private readonly connectivity = inject(ConnectivityState);
  private readonly items = inject(LoadingItemsService);
  private readonly parking = inject(ParkingService);

  /** Without a network the map does with what the device has. */
  async load(): Promise<boolean> {
    return this.items.follow('parks', async () => {
      for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
        // Connectivity is looked at before each try, so a network lost after the second failure
        // ends the loop there with true.
        if (!this.connectivity.isConnected() || (await this.hasLoaded())) return true;
      }
      return false;
    });
  }

  private hasLoaded(): Promise<boolean> {
    // The failure is noted by follow, which throws it again; here it becomes false so that the
    // loop can go on.
    return this.items
      .follow('parksCount', () => this.parking.generateMapStartupProperties())
      .then(
        () => true,
        () => false,
      );
  }
}
