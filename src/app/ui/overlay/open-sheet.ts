import { OutputEmitterRef, Signal, signal } from '@angular/core';
import { openOverlayFrame } from './overlay-frame';

const EXIT_ANIMATION_IN_MS = 100;

export interface OpenSheet {
  readonly isClosing: Signal<boolean>;
  close(): void;
}

/** An overlay frame that plays its exit animation before it goes. To be called while its component is created. */
export function openSheet(closed: OutputEmitterRef<void>): OpenSheet {
  const isClosing = signal(false);
  const end = openOverlayFrame(closed, close);

  function close(): void {
    if (isClosing()) return;
    isClosing.set(true);
    setTimeout(end, EXIT_ANIMATION_IN_MS);
  }

  return { isClosing, close };
}
