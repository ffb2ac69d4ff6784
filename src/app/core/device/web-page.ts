import { Injectable } from '@angular/core';
import { Browser } from '@capacitor/browser';

/** Web pages shown above the app, in the phone's in-app browser. */
@Injectable({ providedIn: 'root' })
export class WebPage {
  open(url: string): Promise<void> {
    return Browser.open({ url });
  }
}
