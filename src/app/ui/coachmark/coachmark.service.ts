import { ComponentRef, Injectable, inject } from '@angular/core';
import { sleep } from '../../core/time/sleep';
import { HintPlace } from '../overlay/hint-place';
import { SeenHints } from '../overlay/seen-hints';
import type { CoachmarkConfig } from './coachmark-config';
import type { CoachmarkComponent } from './coachmark.component';

/** Introduces elements of the page on screen, one at a time. A page that is left closes its coachmark. */
@Injectable({ providedIn: 'root' })
export class CoachmarkService {
  private readonly hintPlace = inject(HintPlace);
  private readonly seenHints = inject(SeenHints);
  private isOpen = false;
  private shown?: ComponentRef<CoachmarkComponent>;

  /** Gives the coachmark, or nothing when there is one already, its element can't be seen or its key is marked. */
  async openCoachmark(config: CoachmarkConfig): Promise<CoachmarkComponent | undefined> {
    if (this.isOpen) return undefined;
    if (config.storageKey && (await this.getCoachmarkControl(config.storageKey))) return undefined;
    this.isOpen = true;
    let coachmark: CoachmarkComponent | undefined;
    try {
      coachmark = await this.show(config);
    } finally {
      this.isOpen = coachmark !== undefined;
    }
    return coachmark;
  }

  /** Removes the coachmark, or the one about to open, without a word to its opener. */
  closeCoachmark(): void {
    this.isOpen = false;
    this.shown?.destroy();
  }

  /** True when the coachmark of this key has been seen. */
  async getCoachmarkControl(storageKey: string): Promise<true | undefined> {
    return (await this.seenHints.isSeen('coachmarkControl', storageKey)) || undefined;
  }

  setCoachmarkControl(storageKey: string): Promise<void> {
    return this.seenHints.mark('coachmarkControl', storageKey);
  }

  hasOpenCoachmark(): boolean {
    return this.isOpen;
  }

  setIsCoachmarkOpen(isOpen: boolean): void {
    this.isOpen = isOpen;
  }

  private async show(config: CoachmarkConfig): Promise<CoachmarkComponent | undefined> {
    if (!config.instantOpen) await sleep(500);
    const { CoachmarkComponent } = await import('./coachmark.component');
    const target = this.isOpen ? this.hintPlace.findTarget(config.id) : undefined;
    const coachmark = target && this.hintPlace.create(CoachmarkComponent, config.pageSelector);
    if (!coachmark) return undefined;
    this.shown = coachmark;
    coachmark.onDestroy(() => this.setIsCoachmarkOpen(false));
    coachmark.setInput('config', config);
    coachmark.changeDetectorRef.detectChanges();
    coachmark.instance.pointAt(target);
    return coachmark.instance;
  }
}
