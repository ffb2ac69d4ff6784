/*
 * Loads the notifications twice from the real stores, once with all three reasons present and once
 * with none of them.
 */
import { TestBed } from '@angular/core/testing';
import { User } from '../../accounts/records/user';
import { Just } from '../../core/either/maybe';
import { PendingPaymentService } from '../../payments/stores/pending-payment.service';
import { cannedSubscription } from '../../stub-backend/canned/fake-subscription';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { NotificationsService } from './notifications.service';

it('tells the user of what needs them, until it is settled', () => {
  const store = TestBed.inject(NotificationsService);
  const types = (): string[] => store.notifications().map(({ type }) => type);

  TestBed.inject(ZibPassStateService).set(
    'subscriptionInfo',
    Just({ ...cannedSubscription(), monthlyPaymentStatus: 'failed' }),
  );
  TestBed.inject(PendingPaymentService).set('areTherePendingPayments', true);
  // The stores are set before this call because it looks at them only once. The expected order is
  // that of the checks in the service, not that in which the stores were set.
  store.loadNotifications(new User({ accountVerified: false }));
  expect(types()).toEqual(['subscription', 'email-validation', 'pending-payment']);

  // Clearing these stores doesn't touch the list by itself; the second load replaces it.
  TestBed.inject(ZibPassStateService).clear();
  TestBed.inject(PendingPaymentService).clear();
  store.loadNotifications(new User({ accountVerified: true }));
  expect([types(), store.hasNotifications()]).toEqual([[], false]);
});
