import { Injectable } from '@angular/core';

type Messenger = (...command: readonly unknown[]) => void;

/** The help desk's messenger, an outside script that the help pages load. */
@Injectable({ providedIn: 'root' })
export class ZendeskService {
  /** Logs the user out and hides the messenger; nothing while it isn't loaded. */
  logout(): void {
    const messenger = (window as { zE?: Messenger }).zE;
    if (!messenger) return;
    for (const command of [
      ['messenger', 'logout'],
      ['messenger', 'logoutUser'],
      ['messenger', 'reset'],
      ['webWidget', 'logout'],
      ['messenger', 'hide'],
    ]) {
      try {
        messenger(...command);
      } catch {
        // Which of these commands exist depends on the account's kind of messenger.
      }
    }
    document.body.classList.add('hide-zendesk');
  }
}
