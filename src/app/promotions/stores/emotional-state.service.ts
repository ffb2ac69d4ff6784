import { Injectable } from '@angular/core';
import { SignalStore } from '../../core/store/signal-store';

interface EmotionalState {
  /** HTML that the next celebration shows in place of its own texts. */
  readonly customContent: string | null;
}

@Injectable({ providedIn: 'root' })
export class EmotionalStateService extends SignalStore<EmotionalState> {
  readonly customContent = this.select('customContent');

  setCustomContent(html: string | null): void {
    this.set('customContent', html);
  }

  protected override getInitialState(): EmotionalState {
    return { customContent: null };
  }
}
