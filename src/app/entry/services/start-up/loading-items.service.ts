/*
 * Records the state of each followed action of the start in one list that others read, such as the
 * report of a slow start. Work passes through follow, which notes it as started and then as
 * success or failed, and hands the result or the error on unchanged.
 */
import { Injectable } from '@angular/core';
import {
  SPLASH_LOADING_DESCRIPTIONS,
  SplashLoadingAction,
  SplashLoadingItem,
} from '../../records/splash-loading-item';

/** How far the start has come. */
@Injectable({ providedIn: 'root' })
export class LoadingItemsService {
  /** The last one begun comes first. */
  items: readonly SplashLoadingItem[] = [];

  /** Does the work and notes how it went. */
  async follow<Result>(action: SplashLoadingAction, work: () => Promise<Result>): Promise<Result> {
    this.note(action, 'started');
    try {
      const result = await work();
      this.note(action, 'success');
      return result;
    } catch (error) {
      this.note(action, 'failed');
      throw error;
    }
  }

  private note(action: SplashLoadingAction, state: SplashLoadingItem['state']): void {
    const item = { action, state, description: SPLASH_LOADING_DESCRIPTIONS[action] };
    const isKnown = this.items.some((known) => known.action === action);
    // A known action keeps its place in the list and takes the new state, so one that is tried
    // four times still has a single entry.
    this.items = isKnown
      ? this.items.map((known) => (known.action === action ? item : known))
      : [item, ...this.items];
  }
}
