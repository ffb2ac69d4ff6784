import { Injectable, inject } from '@angular/core';
import { Platform } from '@ionic/angular/platform';

const BEFORE_LEAVING_THE_PAGE = 1;

const pressPhonesBackButton = (): boolean => document.dispatchEvent(new Event('backbutton'));

/** The phone's back button closes the overlay that was opened last; so does a browser's own. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly platform = inject(Platform);
  private holders = 0;

  constructor() {
    if ('navigation' in window) this.stayOnPage();
    else this.returnToPage();
  }

  /** Takes the presses until the function it returns is called; `pass` leaves one to the next in turn. */
  hold(handle: (pass: () => void) => void): () => void {
    const subscription = this.platform.backButton.subscribeWithPriority(BEFORE_LEAVING_THE_PAGE, handle);
    this.holders++;
    subscription.add(() => this.holders--);
    return () => subscription.unsubscribe();
  }

  private stayOnPage(): void {
    navigation.addEventListener('navigate', (event) => {
      const isBackButton = event.navigationType === 'traverse' && event.userInitiated;
      if (!isBackButton || !event.cancelable || this.holders === 0) return;
      event.preventDefault();
      pressPhonesBackButton();
    });
  }

  /** An older browser tells only when it has left the page: it goes back there before the router notices. */
  private returnToPage(): void {
    let isReturning = false;
    const listener = (event: PopStateEvent): void => {
      if (!isReturning && this.holders === 0) return;
      event.stopImmediatePropagation();
      isReturning = !isReturning;
      if (isReturning) history.forward();
      else pressPhonesBackButton();
    };
    addEventListener('popstate', listener, { capture: true });
  }
}
