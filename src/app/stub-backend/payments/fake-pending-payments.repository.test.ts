/*
 * Checks the pending payments stub together with the store that reads it: a fresh start owes
 * nothing, and paid debts disappear while the refused one stays. The debts are placed straight
 * into StubState, after the first check.
 */
import { TestBed } from '@angular/core/testing';
import { PendingPaymentService } from '../../payments/stores/pending-payment.service';
import { cannedPendingPayments } from '../canned/fake-pending-payments';
import { StubState } from '../stub-state';
import { FakePendingPaymentsRepository } from './fake-pending-payments.repository';

it('owes nothing at a new start, and no longer owes what was paid', async () => {
  const repository = TestBed.inject(FakePendingPaymentsRepository);
  const store = TestBed.inject(PendingPaymentService);
  await store.getPendingPayment();
  expect(store.areTherePendingPayments()).toBe(false);

  const { corvaneTickets, overdueStays, unpaidStays } = cannedPendingPayments;
  TestBed.inject(StubState).pendingPayments = { ...cannedPendingPayments };
  // This is the id of a stay, not of the debt. The first canned debt is expected to remain, so the
  // id must belong to another one.
  await repository.payUnpaidStay({ stayId: '55555555' });
  await repository.payOverdueStay({ stayOverdueId: overdueStays.data[0]?._id ?? '' });
  expect((await repository.payCorvaneOverdueStay()).isLeft()).toBe(true);

  // The store is asked again because the payments went through the repository.
  expect(await store.getPendingPayment()).toMatchObject({
    unpaidStays: { status: 'RESULTS', data: [unpaidStays.data[0]] },
    overdueStays: { status: 'NO_RESULTS', data: [] },
    corvaneTickets,
  });
  expect(store.areTherePendingPayments()).toBe(true);
});
