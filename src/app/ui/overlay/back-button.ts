import { Injectable, inject } from '@angular/core';
import { Platform } from '@ionic/angular/platform';

const BEFORE_LEAVING_THE_PAGE = 1;

/** The phone's back button closes the overlay that was opened last; so does a browser's own. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly platform = inject(Platform);
  private holders = 0;

  constructor() {
    if (!('navigation' in window)) return;
    navigation.addEventListener('navigate', (event) => {
      const isBackButton = event.navigationType === 'traverse' && event.userInitiated;
      if (!isBackButton || !event.cancelable || this.holders === 0) return;
      event.preventDefault();
      document.dispatchEvent(new Event('backbutton')); // as the phone's does
    });
  }

  /** Takes the presses until the function it returns is called; `pass` leaves one to the next in turn. */
  hold(handle: (pass: () => void) => void): () => void {
    const subscription = this.platform.backButton.subscribeWithPriority(BEFORE_LEAVING_THE_PAGE, handle);
    this.holders++;
    subscription.add(() => this.holders--);
    return () => subscription.unsubscribe();
  }
}
