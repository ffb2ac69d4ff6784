import { Injectable, inject } from '@angular/core';
import { StorageRepository } from '../../core/storage/storage.repository';

type HintControl = 'coachmarkControl' | 'popoverControl';

/** The hints that are not to be shown again, each marked by its storage key until sign-out. */
@Injectable({ providedIn: 'root' })
export class SeenHints {
  private readonly storage = inject(StorageRepository);

  async isSeen(control: HintControl, key: string): Promise<boolean> {
    return (await this.read(control))[key] === true;
  }

  async mark(control: HintControl, key: string): Promise<void> {
    await this.storage.setStorage(control, { ...(await this.read(control)), [key]: true });
  }

  private async read(control: HintControl): Promise<Readonly<Record<string, true>>> {
    return (await this.storage.read(control)) ?? {};
  }
}
