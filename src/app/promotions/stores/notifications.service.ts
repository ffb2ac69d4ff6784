/*
 * Builds the list of notifications from three conditions: a failed subscription payment, an
 * unverified account and pending payments. loadNotifications tests them in that order and replaces
 * the whole list, so a change in the stores shows only after the next call. Each condition has a
 * constant with its texts and target page, which notificationOf turns into a notification with an
 * id, a date and an action.
 */
import { Injectable, computed, inject } from '@angular/core';
import { Router } from '@angular/router';
import { User } from '../../accounts/records/user';
import { RouteNames } from '../../core/routes/route-names';
import { UserData } from '../../core/session/user-data';
import { SignalStore } from '../../core/store/signal-store';
import { PendingPaymentService } from '../../payments/stores/pending-payment.service';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { AppNotification } from '../records/app-notification';

interface NotificationsState {
  readonly notifications: readonly AppNotification[];
  /** A push asked for an action since the start. */
  readonly openNotification: boolean;
}

/**
 * The fixed part of a notification. idPrefix and page are only used to build its id and its
 * action.
 */
interface Kind extends Pick<AppNotification, 'type' | 'title' | 'description' | 'actionTitle'> {
  readonly idPrefix: string;
  readonly page: string;
}

const failedSubscription: Kind = {
  type: 'subscription',
  idPrefix: 'subscription-',
  title: 'Regularizar pagamento (zibPass)',
  description: 'Infelizmente não foi possível realizar o pagamento do seu zibPass',
  actionTitle: 'Clique aqui e regularize agora mesmo',
  page: RouteNames.zibPass.retryFailedPayment,
};
const unverifiedAccount: Kind = {
  type: 'email-validation',
  idPrefix: 'validate-email-',
  title: 'Valide sua conta',
  description: 'Valide sua conta para tornar sua conta mais segura e evitar fraudes',
  actionTitle: 'Clique aqui para validar sua conta',
  page: RouteNames.auth.validateAccount,
};
const pendingPayments: Kind = {
  type: 'pending-payment',
  idPrefix: 'pending-payment-',
  title: 'Regularizar pagamento',
  description: 'Existem algumas pendências a serem regularizadas',
  actionTitle: 'Clique aqui para verificar',
  page: RouteNames.pendings.pendingPayments,
};

/** What needs the user's attention, shown behind the bell. */
@Injectable({ providedIn: 'root' })
export class NotificationsService extends SignalStore<NotificationsState> {
  private readonly pending = inject(PendingPaymentService);
  private readonly router = inject(Router);
  private readonly zibPass = inject(ZibPassStateService);

  readonly notifications = this.select('notifications');
  /**
   * Derived from the list, so it can't disagree with it.
   */
  readonly hasNotifications = computed(() => this.notifications().length > 0);

  constructor() {
    super();
    inject(UserData).forgetWithSession(() => this.clear());
  }

  /** Looks at the stores as they are now. */
  loadNotifications({ accountVerified }: User): void {
    // Each entry is either false or a kind, and the false ones are filtered out below. The account
    // is compared with false itself, so an unknown value raises no notification.
    const kinds = [
      this.zibPass.isNeededToRetryTheSubscriptionPayment() && failedSubscription,
      accountVerified === false && unverifiedAccount,
      this.pending.areTherePendingPayments() && pendingPayments,
    ];
    this.set(
      'notifications',
      kinds.filter((kind) => kind !== false).map((kind) => this.notificationOf(kind)),
    );
  }

  protected override getInitialState(): NotificationsState {
    return { notifications: [], openNotification: false };
  }

  /**
   * Taking idPrefix and page out here keeps them from being spread into the result.
   */
  private notificationOf({ idPrefix, page, ...kind }: Kind): AppNotification {
    // One date serves the id and the date field, so they agree: 5000 milliseconds give
    // 'subscription-5000'. The prefix keeps ids apart when several are made in the same
    // millisecond, and a later load gives new ids.
    const date = new Date();
    return {
      ...kind,
      id: `${idPrefix}${date.getTime()}`,
      date,
      // Navigation starts only when the action is called, and its promise is dropped.
      action: () => void this.router.navigateByUrl(page),
    };
  }
}
