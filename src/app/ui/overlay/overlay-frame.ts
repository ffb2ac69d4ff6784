import { DestroyRef, ElementRef, OutputEmitterRef, afterNextRender, inject } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { OpenOverlays } from './open-overlays';
import { ViewContainerHolder } from './view-container-holder';

const BEFORE_LEAVING_THE_PAGE = 1;

/**
 * What the frames of all overlays share: while one is open, the back button and the escape key close it and the
 * focus stays inside. To be called while the frame's component is created; `close` is to lead to the function this
 * returns, which reports the closing and ends the component around the frame. One that is also a page of the router
 * stays.
 */
export function openOverlayFrame(closed: OutputEmitterRef<void>, close: () => void): () => void {
  const frame = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const openOverlays = inject(OpenOverlays);
  const container = inject(ViewContainerHolder);
  const backButton = inject(Platform).backButton.subscribeWithPriority(BEFORE_LEAVING_THE_PAGE, (pass) => {
    const isOnPageLeft = frame.closest('.ion-page-hidden'); // Ionic keeps it, and doesn't redraw it
    if (isOnPageLeft) pass();
    else close();
  });

  frame.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') close();
  });
  afterNextRender(() => openOverlays.add(frame, frame.querySelector('article') ?? frame));

  const release = (): void => {
    backButton.unsubscribe();
    openOverlays.remove(frame);
  };
  const destroyRef = inject(DestroyRef);
  destroyRef.onDestroy(release);

  return () => {
    if (destroyRef.destroyed) return;
    const wrapper = frame.parentElement;
    closed.emit();
    release();
    if (wrapper && !wrapper.classList.contains('ion-page')) container.remove(wrapper);
  };
}
