import { inject } from '@angular/core';
import { SessionService } from '../../core/session/session.service';
import { UserData } from '../../core/session/user-data';
import { ConnectivityState } from '../../core/store/connectivity-state';

interface StayStore {
  clear(): void;
  getActiveStay(): Promise<void>;
  checkOutUnsubscribeTimeCount(): void;
}

/**
 * Called in the constructor of either plan's store: the stay goes with its driver, and is looked for again each time the
 * network changes or the app comes to the front.
 */
export function followDriver(store: StayStore): void {
  const session = inject(SessionService);
  const userData = inject(UserData);
  userData.forgetWithSession(() => store.clear());
  userData.forgetAtSignOut(() => store.checkOutUnsubscribeTimeCount());
  inject(ConnectivityState).onStatus(() => {
    if (session.isSignedIn()) void store.getActiveStay();
  });
}
