import { Injectable, inject } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Position } from '../records/position';

/** Where the phone was last. */
@Injectable({ providedIn: 'root' })
export class UserPosition {
  private readonly storage = inject(StorageRepository);

  async keep(position: Position): Promise<void> {
    await this.storage.setStorage('userPosition', position);
    await this.storage.setStorage('lastKnownUserPosition', position);
  }

  /** While it is so fresh that the phone needn't look again. */
  fresh(): Promise<Position | undefined> {
    return this.storage.read('userPosition');
  }

  /** However long ago. */
  lastKnown(): Promise<Position | undefined> {
    return this.storage.read('lastKnownUserPosition');
  }
}
