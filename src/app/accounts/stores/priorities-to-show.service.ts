/*
 * Keeps the first-use flag as signal state: false at the start, then whatever setIsAccountFirstUse
 * was last given. Nothing here writes it to storage.
 */
import { Injectable } from '@angular/core';
import { SignalStore } from '../../core/store/signal-store';

interface PrioritiesToShow {
  /** The user signed up since the app was started. */
  readonly isFirstUse: boolean;
}

@Injectable({ providedIn: 'root' })
export class PrioritiesToShowService extends SignalStore<PrioritiesToShow> {
  setIsAccountFirstUse(isFirstUse: boolean): void {
    this.setState({ isFirstUse });
  }

  protected override getInitialState(): PrioritiesToShow {
    return { isFirstUse: false };
  }
}
