import { Injectable, signal } from '@angular/core';
import { focusElement } from '../../core/device/focus-element';

interface OpenOverlay {
  readonly element: HTMLElement;
  returnFocusTo: Element | null;
}

const ABOVE_OURS = 'ion-alert, ion-action-sheet, ion-loading, ion-modal, ion-popover, ion-toast';

/** Keeps the focus inside the topmost overlay, and gives it back to where it was when that overlay goes. */
@Injectable({ providedIn: 'root' })
export class OpenOverlays {
  private readonly isSomethingOpen = signal(false);
  private open: OpenOverlay[] = [];
  private unreachable: HTMLElement[] = [];

  /** For what would show itself: the user is at something else. */
  readonly isAnyOpen = this.isSomethingOpen.asReadonly();

  add(element: HTMLElement, focusTarget: HTMLElement): void {
    this.open.push({ element, returnFocusTo: document.activeElement });
    this.isSomethingOpen.set(true);
    if (!element.contains(document.activeElement)) focusElement(focusTarget);
    this.keepFocusInTopmost();
  }

  remove(element: HTMLElement): void {
    const closed = this.open.find((overlay) => overlay.element === element);
    if (!closed) return;
    this.open = this.open.filter((overlay) => overlay !== closed);
    this.isSomethingOpen.set(this.open.length > 0);
    for (const overlay of this.open) {
      if (element.contains(overlay.returnFocusTo)) overlay.returnFocusTo = closed.returnFocusTo;
    }
    const hadFocus = element.contains(document.activeElement) || document.activeElement === document.body;
    this.keepFocusInTopmost();
    if (hadFocus) focusElement(closed.returnFocusTo);
  }

  /**
   * What lies around the topmost overlay is out of reach for keyboard, touch and screen reader. One that stands in a
   * page covers that page only: it may be left with the overlay still open.
   */
  keepFocusInTopmost(): void {
    this.unreachable.forEach((element) => (element.inert = false));
    this.unreachable = [];
    let inside: Element | null | undefined = this.open.at(-1)?.element;
    for (; inside && !inside.matches('body, .ion-page'); inside = inside.parentElement) {
      for (const sibling of inside.parentElement?.children ?? []) {
        if (sibling === inside || !(sibling instanceof HTMLElement) || sibling.inert) continue;
        if (sibling.matches(ABOVE_OURS)) continue;
        sibling.inert = true;
        this.unreachable.push(sibling);
      }
    }
  }
}
