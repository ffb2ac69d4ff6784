import { Injectable, inject } from '@angular/core';
import { sleep } from '../../core/time/sleep';
import { HintPlace } from '../overlay/hint-place';
import { SeenHints } from '../overlay/seen-hints';
import type { PopoverOptions } from './popover-options';
import type { PopoverComponent } from './popover.component';

/** Explains elements of the page on screen, one at a time. */
@Injectable({ providedIn: 'root' })
export class PopoverService {
  private readonly hintPlace = inject(HintPlace);
  private readonly seenHints = inject(SeenHints);
  private isOpen = false;

  /** Gives the popover, or nothing when there is one already, its element can't be seen or it was retired. */
  async openPopover(options: PopoverOptions): Promise<PopoverComponent | undefined> {
    if (this.isOpen) return undefined;
    this.isOpen = true;
    let popover: PopoverComponent | undefined;
    try {
      popover = await this.show(options);
    } finally {
      this.isOpen = popover !== undefined;
    }
    return popover;
  }

  /** Retires the popovers of this key until sign-out. */
  setPopoverControl(storageKey: string): Promise<void> {
    return this.seenHints.mark('popoverControl', storageKey);
  }

  hasOpenPopover(): boolean {
    return this.isOpen;
  }

  setIsPopoverOpen(isOpen: boolean): void {
    this.isOpen = isOpen;
  }

  private async show(options: PopoverOptions): Promise<PopoverComponent | undefined> {
    const { id, instantOpen, pageSelector, storageKey } = options;
    if (!instantOpen) await sleep(900);
    if (!this.hintPlace.findTarget(id)) return undefined;
    if (storageKey && (await this.seenHints.isSeen('popoverControl', storageKey))) return undefined;

    const { PopoverComponent } = await import('./popover.component');
    const target = this.hintPlace.findTarget(id); // again: the page may have been left meanwhile
    const popover = target && this.hintPlace.create(PopoverComponent, pageSelector);
    if (!popover) return undefined;
    popover.onDestroy(() => this.setIsPopoverOpen(false));
    popover.setInput('options', options);
    popover.changeDetectorRef.detectChanges();
    popover.instance.pointAt(target);
    return popover.instance;
  }
}
