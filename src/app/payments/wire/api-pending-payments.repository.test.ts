/*
 * Checks how the pending payments are read and paid, with a fake HTTP client in place of the real
 * one. The reading tests feed answers with gaps and look at the records that come out. The paying
 * tests look at the addresses and bodies that went out, then at the failure each kind of refusal
 * turns into.
 */
import { TestBed } from '@angular/core/testing';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { PendingPaymentFailureType } from '../records/pending-payment.failure';
import { ApiPendingPaymentsRepository } from './api-pending-payments.repository';

describe('ApiPendingPaymentsRepository', () => {
  const http = { get: vi.fn(), post: vi.fn() };
  let repository: ApiPendingPaymentsRepository;

  beforeEach(() => {
    http.get.mockReset();
    http.post.mockReset().mockResolvedValue({ status: 200, data: undefined });
    TestBed.configureTestingModule({ providers: [{ provide: CustomHttpClient, useValue: http }] });
    repository = TestBed.inject(ApiPendingPaymentsRepository);
  });

  it('reads what is owed, also where the backend leaves things out', async () => {
    // Wraps records the way the backend sends a group that has entries.
    const results = (...data: object[]): object => ({ status: 'RESULTS', data });
    // The unpaid stays try the sources of a ticket in turn: 'a' has it on the stay; 'b' has an
    // empty one there, so the number '2' from the charge is used; 'c' has neither and gets null.
    // The last group has no `data` at all and must come out as an empty list.
    const data = {
      subscription: { status: 'RESULTS', data: { _id: 'plan', cardID: 'card' } },
      unpaidStays: results(
        { _id: 'a', value: 2450, stay: { _id: 's', externalReferences: { ticket: '1' } } },
        {
          _id: 'b',
          value: 1,
          stay: { externalReferences: { ticket: '' } },
          chargeData: { ticket: { number: '2' } },
        },
        { _id: 'c', value: 1 },
      ),
      overdueStays: results(
        { _id: 'd', value: 1, type: 'subscription' },
        { _id: 'e', value: 1, type: 'single' },
      ),
      corvaneTickets: { status: 'NO_RESULTS' },
    };
    http.get.mockResolvedValue({ status: 200, data: { data } });

    const owed = (await repository.getPendingPayments()).extract();
    // The value 2450 moves into `chargeData`, and the overdue types are renamed: 'subscription'
    // becomes 'overdue-subscription-stays', 'single' becomes 'overdue-single-stays'.
    expect(owed).toMatchObject({
      subscription: { data: { id: 'plan', cardId: 'card' } },
      unpaidStays: {
        data: [
          { _id: 'a', stay: { _id: 's', ticket: '1' }, chargeData: { value: 2450 } },
          { stay: { ticket: '2' } },
          { stay: { ticket: null } },
        ],
      },
      overdueStays: { data: [{ type: 'overdue-subscription-stays' }, { type: 'overdue-single-stays' }] },
      corvaneTickets: { status: 'NO_RESULTS', data: [] },
    });
  });

  it('never takes an unreadable answer for "nothing owed"', async () => {
    // The request succeeds but the groups are missing; this must be a failure, since an empty
    // result would tell the user that there is no debt.
    http.get.mockResolvedValue({ status: 200, data: { data: {} } });
    const answer = await repository.getPendingPayments();
    expect(answer.extract()).toMatchObject({
      type: PendingPaymentFailureType.failToCommunicateWithTheServer,
    });
  });

  // The card id has a space in it, so the test also shows that it survives being put into an
  // address.
  it('sends the card in the address for excess time, else in the body', async () => {
    await repository.payUnpaidStay({ cardId: 'c 1', stayId: 's' });
    await repository.payOverdueStay({ cardId: 'c 1', stayOverdueId: 'o' });
    await repository.payCorvaneOverdueStay({ cardId: 'c 1', corvaneTicketOverdueId: 't' });

    const sent = http.post.mock.calls.map(([{ url, data }]) => {
      const { pathname, searchParams } = new URL(url as string);
      // Keeps the last two segments of the path, the card id from the query and the body; `get`
      // gives null when the address has no card id.
      return [pathname.split('/').slice(-2).join('/'), searchParams.get('cardId'), data as object];
    });
    // `toEqual` passes over undefined properties, so the referral code and trigger that weren't
    // given needn't be listed.
    expect(sent).toEqual([
      ['charge/manually', null, { cardId: 'c 1', stayId: 's' }],
      ['overdue/stays', 'c 1', { stayOverdueId: 'o' }],
      ['corvane/stays', null, { cardId: 'c 1', corvaneTicketOverdueId: 't' }],
    ]);
  });

  it.each([
    ['no card', undefined, undefined, PendingPaymentFailureType.noCardSelected],
    ['an empty fuel card', 'c', 825, PendingPaymentFailureType.prepaidCardWithoutCredit],
    ['any other refusal', 'c', 79, PendingPaymentFailureType.paymentFailure],
  ])('tells why a payment failed: %s', async (_, cardId, internalCode, type) => {
    // Set for the case without a card too, where it goes unused: that call ends before any
    // request, hence the count of 0.
    http.post.mockRejectedValue({ status: 400, data: { error: { internalCode } } });
    const answer = await repository.payOverdueStay({ cardId, stayOverdueId: 'o' });
    expect(answer.extract()).toMatchObject({ type });
    expect(http.post).toHaveBeenCalledTimes(cardId ? 1 : 0);
  });
});
