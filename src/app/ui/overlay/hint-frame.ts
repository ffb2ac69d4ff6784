import { DestroyRef, ElementRef, OutputEmitterRef, inject } from '@angular/core';
import { Size } from './bubble-place';
import { OpenOverlays } from './open-overlays';
import { ViewContainerHolder } from './view-container-holder';

/** What popovers and coachmarks share. Made while their component is created. */
export class HintFrame {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly container = inject(ViewContainerHolder);
  private readonly openOverlays = inject(OpenOverlays);
  private readonly destroyRef = inject(DestroyRef);

  constructor(private readonly closed: OutputEmitterRef<void>) {
    this.destroyRef.onDestroy(() => this.openOverlays.remove(this.element));
  }

  /**
   * Where something is in the page that the hint was put into, and how large that page is: it starts below the offline
   * banner while that is shown. The hint's own element lies at its top left corner.
   */
  boxOf(element: Element): DOMRect {
    const { left, top, width, height } = element.getBoundingClientRect();
    const page = this.element.getBoundingClientRect();
    return new DOMRect(left - page.left, top - page.top, width, height);
  }

  pageSize(): Size {
    return { width: innerWidth, height: innerHeight - this.element.getBoundingClientRect().top };
  }

  /**
   * Places the hint, and anew whenever the page moves its target: a warning arrives above it, a text grows. With the
   * target the hint goes too, without a word to its opener.
   */
  follow(target: Element, place: () => void): void {
    const sizes = new ResizeObserver(() => {
      if (target.isConnected) place();
      else this.container.remove(this.element);
    });
    for (let around: Element | null = target; around; around = around.parentElement) sizes.observe(around);
    this.destroyRef.onDestroy(() => sizes.disconnect());
    place();
  }

  takeFocus(bubble: HTMLElement): void {
    this.openOverlays.add(this.element, bubble);
  }

  close(event: Event): void {
    event.preventDefault(); // the tap is not to reach what lies under the backdrop
    event.stopPropagation();
    if (this.destroyRef.destroyed) return;
    this.closed.emit();
    this.container.remove(this.element);
  }
}
