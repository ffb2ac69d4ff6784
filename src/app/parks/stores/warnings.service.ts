import { Injectable, computed } from '@angular/core';
import { SignalStore } from '../../core/store/signal-store';
import { HomeWarning } from '../records/home-warning';

interface WarningsState {
  readonly warnings: readonly HomeWarning[];
}

/** The home page's warnings, for those who must know whether they take up the top of the screen. */
@Injectable({ providedIn: 'root' })
export class WarningsService extends SignalStore<WarningsState> {
  readonly warnings = this.select('warnings');
  readonly hasWarnings = computed(() => this.warnings().some(({ isShown }) => isShown));

  setWarnings(warnings: readonly HomeWarning[]): void {
    this.set('warnings', warnings);
  }

  protected override getInitialState(): WarningsState {
    return { warnings: [] };
  }
}
