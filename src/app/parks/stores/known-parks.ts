import { Injectable, inject, signal } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Park } from '../records/park';

/** The partner parks. The device keeps them for an hour; those in memory stay until there are newer ones. */
@Injectable({ providedIn: 'root' })
export class KnownParks {
  private readonly storage = inject(StorageRepository);

  private readonly heldParks = signal<readonly Park[]>([]);
  readonly parks = this.heldParks.asReadonly();

  /** For who can't tell whether anybody has taken them from the device yet. */
  async read(): Promise<readonly Park[]> {
    if (!this.parks().length) await this.restore();
    return this.parks();
  }

  /** Takes them from the device; tells whether it still keeps them. */
  async restore(): Promise<boolean> {
    const stored = await this.storage.read('parks');
    if (stored?.length) this.heldParks.set(stored.map((park) => new Park(park)));
    return stored !== undefined;
  }

  async replace(parks: readonly Park[]): Promise<void> {
    this.heldParks.set(parks);
    await this.storage.setStorage('parks', [...parks]);
  }
}
