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
  async fresh(): Promise<Position | undefined> {
    const position = await this.storage.getStorage('userPosition');
    return position.isRight() ? position.extract() : undefined;
  }

  /** However long ago. */
  async lastKnown(): Promise<Position | undefined> {
    const position = await this.storage.getStorage('lastKnownUserPosition');
    return position.isRight() ? position.extract() : undefined;
  }
}
