import { Injectable, computed } from '@angular/core';
import { SignalStore } from '../../core/store/signal-store';
import { AppNotification } from '../records/app-notification';

interface NotificationsState {
  readonly notifications: readonly AppNotification[];
  /** A push asked for an action since the start. */
  readonly openNotification: boolean;
}

/** What needs the user's attention, shown behind the bell. */
@Injectable({ providedIn: 'root' })
export class NotificationsService extends SignalStore<NotificationsState> {
  readonly hasNotifications = computed(() => this.state().notifications.length > 0);

  protected override getInitialState(): NotificationsState {
    return { notifications: [], openNotification: false };
  }
}
