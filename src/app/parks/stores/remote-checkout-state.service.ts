/*
 * Asks for the signed-in user's remote check-out notification and turns its status into the
 * message for the home page. The notification and its message are written in one step, so readers
 * don't see one without the other. Loads may overlap, and only the one started last may write the
 * state.
 */
import { Injectable, inject } from '@angular/core';
import { RemoteCheckoutNotification } from '../../checkout/records/remote-checkout-notification';
import { RemoteCheckoutStatus } from '../../checkout/records/remote-checkout-status';
import { RemoteCheckoutRepository } from '../../checkout/repositories/remote-checkout.repository';
import { valueOf } from '../../core/either/value-of';
import { SessionService } from '../../core/session/session.service';
import { SignalStore } from '../../core/store/signal-store';
import {
  REMOTE_CHECKOUT_HOME_MESSAGES,
  RemoteCheckoutHomeMessage,
} from '../records/remote-checkout-home-messages';

interface RemoteCheckoutState {
  readonly message?: RemoteCheckoutHomeMessage;
  readonly notification?: RemoteCheckoutNotification;
}

/** What the home page tells about a check-out asked for from afar. */
@Injectable({ providedIn: 'root' })
export class RemoteCheckoutStateService extends SignalStore<RemoteCheckoutState> {
  private readonly repository = inject(RemoteCheckoutRepository);
  private readonly session = inject(SessionService);

  private newestLoad = 0;

  readonly remoteCheckoutMessage = this.select('message');
  readonly remoteCheckoutNotification = this.select('notification');

  /** A stay that has become long isn't told of while the page asks about the same car in another way. */
  async loadRemoteCheckoutStatusMessage({
    hidesProlongedStay,
  }: {
    readonly hidesProlongedStay: boolean;
  }): Promise<void> {
    // If load 2 starts while load 1 still waits, newestLoad is 2; load 1 then comes back with 1,
    // differs, and leaves the state alone.
    const load = ++this.newestLoad;
    // Without a user nothing is asked, and the undefined result clears what an earlier user was
    // told.
    const notification = this.session.currentUser()
      ? await valueOf(() => this.repository.getRemoteCheckoutNotification())
      : undefined;
    if (load !== this.newestLoad) return;

    // Hiding concerns only the message; the notification itself is still stored.
    const isHidden = hidesProlongedStay && notification?.status === RemoteCheckoutStatus.prolongedStay;
    this.setState({
      notification,
      message: notification && !isHidden ? REMOTE_CHECKOUT_HOME_MESSAGES[notification.status] : undefined,
    });
  }

  protected override getInitialState(): RemoteCheckoutState {
    return {};
  }
}
