import { signal } from '@angular/core';
import { GestureController } from '@ionic/angular/gesture-controller';

/** Above Ionic's own gesture that swipes back to the page before. */
const PRIORITY = 50;
const FLICK_IN_PX_PER_MS = 0.4;

/** A panel at the left edge that follows the finger out; let go past a third of its way, or flicked, it is closed. */
export class DragAside {
  /** How far the panel is from its place, in px: negative, as it is moved to the left. */
  readonly offset = signal(0);

  constructor(private readonly gestures: GestureController) {}

  follow(layer: HTMLElement, panel: HTMLElement, close: () => void): () => void {
    const gesture = this.gestures.create({
      el: layer,
      gestureName: 'drag-aside',
      gesturePriority: PRIORITY,
      onMove: ({ deltaX }) => this.offset.set(Math.min(deltaX, 0)),
      onEnd: ({ deltaX, velocityX }) => {
        this.offset.set(0);
        if (deltaX < -panel.offsetWidth / 3 || velocityX < -FLICK_IN_PX_PER_MS) close();
      },
    });
    gesture.enable();
    return () => gesture.destroy();
  }
}
