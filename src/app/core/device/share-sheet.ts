import { Injectable } from '@angular/core';

export interface SharedContent {
  readonly text: string;
  readonly url: string;
}

// The first is how phones say it, the second how browsers do.
const isClosedByUser = ({ name, message }: Error): boolean =>
  message === 'Share canceled' || name === 'AbortError';

/** The phone's sheet of apps to share something with. Not every browser has one. */
@Injectable({ providedIn: 'root' })
export class ShareSheet {
  /** Completes too when the user closes the sheet without sharing; fails when there is none. */
  async open(content: SharedContent): Promise<void> {
    const { Share } = await import('@capacitor/share');
    try {
      await Share.share(content);
    } catch (error) {
      if (!isClosedByUser(error as Error)) throw error;
    }
  }
}
