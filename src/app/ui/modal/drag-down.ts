import { signal } from '@angular/core';

/** Where the finger holds the panel: its top edge stays this far above. */
const GRIP_IN_PX = 25;

/** A panel that follows the finger down and, let go past half of its height, is dismissed. */
export class DragDown {
  /** How far below its place the panel is, in px. */
  readonly offset = signal(0);

  private startedAt = 0;
  private panelTop = 0;
  private dismissedAfter = 0;
  private movedBy = 0;

  constructor(private readonly dismiss: () => void) {}

  start(event: TouchEvent, panel: HTMLElement): void {
    this.startedAt = event.touches[0]?.pageY ?? 0;
    this.panelTop = panel.offsetTop;
    this.dismissedAfter = panel.offsetHeight / 2;
    this.movedBy = 0;
  }

  move(event: TouchEvent): void {
    const finger = event.touches[0]?.pageY ?? 0;
    this.movedBy = finger - this.startedAt;
    if (this.dismissedAfter && this.movedBy > 0) this.offset.set(finger - GRIP_IN_PX - this.panelTop);
  }

  end(): void {
    if (this.dismissedAfter && this.movedBy >= this.dismissedAfter) this.dismiss();
    else this.offset.set(0);
    this.dismissedAfter = 0;
  }
}
