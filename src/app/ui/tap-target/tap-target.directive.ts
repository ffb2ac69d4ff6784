import { Directive, ElementRef, inject } from '@angular/core';

/** For parts whose page listens to taps on the element itself: the keyboard and a screen reader can tap it too. */
@Directive({
  host: {
    role: 'button',
    tabindex: '0',
    '(keydown.enter)': 'tap($event)',
    '(keydown.space)': 'tap($event)',
  },
})
export class TapTargetDirective {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected tap(event: Event): void {
    if (event.target !== this.element) return;
    event.preventDefault(); // the space bar would scroll the page
    this.element.click();
  }
}
