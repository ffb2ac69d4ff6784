import { Injectable, computed, inject, signal } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ParkMapInfo, StoredParksForMap } from '../records/park-map-info';
import { ParkingRepository } from '../repositories/parking.repository';

type ParksById = StoredParksForMap['parks'];

/** The parks behind the map's pins. The device keeps them; the backend then tells only what changed. */
@Injectable({ providedIn: 'root' })
export class MapParks {
  private readonly repository = inject(ParkingRepository);
  private readonly storage = inject(StorageRepository);

  private readonly heldParks = signal<ParksById | undefined>(undefined);
  readonly parks = computed((): readonly ParkMapInfo[] => Object.values(this.heldParks() ?? {}));

  async refresh(): Promise<ParksById> {
    const stored = await this.stored();
    const answer = await this.repository.getParksForMap({ lastUpdateDate: stored?.updatedDate });
    if (answer.isLeft()) throw new Error(answer.extract().errorMessage);

    const news = answer.extract();
    // A park that left the network is news only to who knew it.
    const changes = stored ? news : news.filter(({ active }) => active);
    const parks = { ...stored?.parks, ...Object.fromEntries(changes.map((park) => [park.id, park])) };
    await this.storage.setStorage('parksForMap', { parks, updatedDate: Date.now() });
    this.heldParks.set(parks);
    return parks;
  }

  /** As the device keeps them; without a network they are all there is. */
  async stored(): Promise<StoredParksForMap | undefined> {
    const stored = await this.storage.read('parksForMap');
    if (stored) this.heldParks.update((held) => held ?? stored.parks);
    return stored;
  }
}
