import { DestroyRef, ElementRef, OutputEmitterRef, afterNextRender, inject } from '@angular/core';
import { BackButton } from './back-button';
import { OpenOverlays } from './open-overlays';
import { ViewContainerHolder } from './view-container-holder';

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
  const isOnPageLeft = (): boolean => frame.closest('.ion-page-hidden') !== null; // Ionic keeps it, not redrawn
  const releaseBackButton = inject(BackButton).hold((pass) => (isOnPageLeft() ? pass() : close()));

  frame.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') close();
  });
  afterNextRender(() => {
    const panel = frame.querySelector('article') ?? frame;
    panel.ariaLabel = panel.querySelector('h1, h2, h3')?.textContent.trim() ?? null;
    openOverlays.add(frame, panel);
  });

  const release = (): void => {
    releaseBackButton();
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
