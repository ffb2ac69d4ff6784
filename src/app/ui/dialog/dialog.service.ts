import { Injectable, computed, signal } from '@angular/core';
import { DialogConfig } from './dialog-config';

/** The app's one dialog: a new one replaces the one that is open. */
@Injectable({ providedIn: 'root' })
export class DialogService {
  private readonly shown = signal<DialogConfig | undefined>(undefined);

  readonly config = this.shown.asReadonly();
  readonly isOpen = computed(() => this.shown() !== undefined);

  open(config: DialogConfig): void {
    this.shown.set(config);
  }

  close(): void {
    this.shown.set(undefined);
  }
}
