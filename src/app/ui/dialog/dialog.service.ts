import { Injectable, computed, signal } from '@angular/core';
import { DialogConfig } from './dialog-config';

/** The one dialog of the app. It is drawn by the `app-dialog` of the page on screen. */
@Injectable({ providedIn: 'root' })
export class DialogService {
  private readonly shown = signal<DialogConfig | undefined>(undefined);

  readonly config = this.shown.asReadonly();
  readonly isOpen = computed(() => this.shown() !== undefined);

  /** Takes the place of a dialog that is open. */
  open(config: DialogConfig): void {
    this.shown.set(config);
  }

  close(): void {
    this.shown.set(undefined);
  }
}
