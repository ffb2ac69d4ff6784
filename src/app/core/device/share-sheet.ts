import { Injectable } from '@angular/core';

export interface SharedContent {
  readonly text: string;
  readonly url: string;
}

// By the words of phones and the names of browsers: the user closed the sheet, or tapped twice and has it open.
const NO_FAILURES = [
  'Share canceled',
  'AbortError',
  "Can't share while sharing is in progress",
  'InvalidStateError',
];

/** The phone's sheet of apps to share something with. Not every browser has one. */
@Injectable({ providedIn: 'root' })
export class ShareSheet {
  /** Completes too when the user closes the sheet without sharing; fails when there is none. */
  async open(content: SharedContent): Promise<void> {
    const { Share } = await import('@capacitor/share');
    try {
      await Share.share(content);
    } catch (error) {
      const { name, message } = error as Error;
      if (!NO_FAILURES.includes(name) && !NO_FAILURES.includes(message)) throw error;
    }
  }
}
