import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

const TRANSPARENT = 'shows-map-beneath';

/** Android draws its map beneath the page, which then has to let it through. */
@Injectable({ providedIn: 'root' })
export class PageBackground {
  makeTransparent(): void {
    document.documentElement.classList.toggle(TRANSPARENT, Capacitor.getPlatform() === 'android');
  }

  makeWhite(): void {
    document.documentElement.classList.remove(TRANSPARENT);
  }
}
