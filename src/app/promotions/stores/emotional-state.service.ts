/*
 * Holds a single text of HTML, which a later one overwrites and signing out sets back to null.
 */
import { Injectable, inject } from '@angular/core';
import { UserData } from '../../core/session/user-data';
import { SignalStore } from '../../core/store/signal-store';

interface EmotionalState {
  /** HTML that the next celebration shows in place of its own texts. */
  readonly customContent: string | null;
}

@Injectable({ providedIn: 'root' })
export class EmotionalStateService extends SignalStore<EmotionalState> {
  readonly customContent = this.select('customContent');

  constructor() {
    super();
    inject(UserData).forgetAtSignOut(() => this.clear());
  }

  /**
   * Null takes earlier HTML back, so the celebration has its own texts again.
   */
  setCustomContent(html: string | null): void {
    this.set('customContent', html);
  }

  protected override getInitialState(): EmotionalState {
    return { customContent: null };
  }
}
