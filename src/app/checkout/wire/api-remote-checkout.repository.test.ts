/*
 * Tests the repository for check-outs from afar against a fake HTTP client and the storage that
 * TestBed provides. Most cases look at two things: what a call returns, and which status remains
 * under remoteCheckoutStatus afterwards. The two can differ, since some answers are told to the
 * driver but not stored.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';
import { RemoteCheckoutStatus } from '../records/remote-checkout-status';
import { ApiRemoteCheckoutRepository } from './api-remote-checkout.repository';

/**
 * own is spread last, so a case can replace the stay or startedBy as well as add a status.
 */
const aRequest = (_id: string, own: object): object => ({
  _id,
  stay: { _id: `stay-${_id}` },
  startedBy: 'USER',
  ...own,
});

describe('ApiRemoteCheckoutRepository', () => {
  const http = fakeHttp();
  let repository: ApiRemoteCheckoutRepository;
  let storage: StorageRepository;
  // A Left from the storage is turned into undefined, so a status that isn't there can be compared
  // like a value.
  const storedStatus = async (): Promise<unknown> =>
    (await storage.getStorage('remoteCheckoutStatus')).caseOf({ Left: () => undefined, Right: (it) => it });

  beforeEach(() => {
    // The fake is shared by all the tests; without this, calls of an earlier test would break the
    // check that nobody was asked.
    http.get.mockClear();
    TestBed.configureTestingModule({ providers: [{ provide: CustomHttpClient, useValue: http }] });
    repository = TestBed.inject(ApiRemoteCheckoutRepository);
    storage = TestBed.inject(StorageRepository);
  });

  // The cases fix an order of precedence that doesn't follow the list. In the first, request 2
  // wins although request 1 stands before it and has a ticket: STARTED beats CS. Next, an exit
  // started by customer service comes before one started by the user, then a request with a ticket
  // before one without. When none of these fits, the answer is pending with empty ids.
  it.each([
    {
      open: [
        aRequest('1', { status: 'CS', customerServiceTicket: 't' }),
        aRequest('2', { status: 'STARTED' }),
      ],
      tells: { status: 'finished_with_payment', stayId: 'stay-2', remoteCheckoutId: '2' },
      keeps: 'finished_with_payment',
    },
    {
      open: [aRequest('1', { status: 'STARTED', startedBy: 'CS' }), aRequest('2', { status: 'STARTED' })],
      tells: { status: 'confirm_cs_checkout', stayId: 'stay-1', remoteCheckoutId: '1' },
      keeps: 'confirm_cs_checkout',
    },
    {
      open: [aRequest('1', { status: 'CS' }), aRequest('2', { status: 'CS', customerServiceTicket: 't' })],
      tells: { status: 'help_requested', stayId: 'stay-2', remoteCheckoutId: '2' },
      keeps: 'not_confirmed',
    },
    {
      open: [aRequest('1', { status: 'CS' }), aRequest('2', { status: 'STILL_PARKED' })],
      tells: { status: 'pending', stayId: '', remoteCheckoutId: '' },
      keeps: 'not_confirmed',
    },
    { open: [], tells: undefined, keeps: undefined },
  ])('tells first what waits for the driver: $tells.status', async ({ open, tells, keeps }) => {
    // A status is stored beforehand to show what each answer does to it: a STARTED request
    // overwrites it, help_requested and pending leave not_confirmed in place, and an empty list
    // clears it.
    await storage.setStorage('remoteCheckoutStatus', RemoteCheckoutStatus.notConfirmed);
    http.get.mockResolvedValueOnce(answer({ pageData: open }));

    const notification = await repository.getRemoteCheckoutNotification();
    expect(notification.isRight() ? notification.extract() : undefined).toEqual(tells);
    expect(await storedStatus()).toBe(keeps);
  });

  // The stored prolongedStay is answered from the device, without ids and without a request to the
  // backend.
  it('asks nobody about a stay that has become long', async () => {
    await storage.setStorage('remoteCheckoutStatus', RemoteCheckoutStatus.prolongedStay);
    expect((await repository.getRemoteCheckoutNotification()).extract()).toEqual({ status: 'prolongedStay' });
    expect(http.get).not.toHaveBeenCalled();
  });

  it('remembers a request until it is paid, and nothing of one that was refused', async () => {
    http.post.mockRejectedValueOnce(refusal(1));
    expect((await repository.remoteCheckoutCreateByUser({ stayId: '7' })).isLeft()).toBe(true);
    expect(await storedStatus()).toBeUndefined();

    // No answer is queued for this call, so the fake's default one has to count as success.
    await repository.remoteCheckoutCreateByUser({ stayId: '7' });
    expect(await storedStatus()).toBe('pending');

    // An answer without content makes the payment a Left, yet the stored status is gone
    // afterwards.
    http.post.mockResolvedValueOnce(answer(undefined));
    expect((await repository.paymentCheckout('1', 'card')).isLeft()).toBe(true);
    expect(await storedStatus()).toBeUndefined();
  });

  it.each([
    { filter: undefined, path: '/remote-checkouts/user' },
    { filter: { stayId: '7' }, path: '/remote-checkouts/user?stayId=7' },
  ])('lists the requests of $path', async ({ filter, path }) => {
    // Neither this stay nor its request has a corrected check-in, so updateCheckIn falls back to
    // checkinTimestamp: 5 becomes new Date(5).
    const stay = { _id: 'stay-1', checkinTimestamp: 5, park: { name: 'Ipê', street: 'Rua 1' } };
    http.get.mockResolvedValueOnce(answer({ pageData: [aRequest('1', { status: 'CLOSED', stay })] }));
    expect((await repository.getRemoteCheckOutRequests(filter)).extract()).toMatchObject([
      { id: '1', stayId: 'stay-1', title: 'Ipê', updateCheckIn: new Date(5), requestStatus: 'CLOSED' },
    ]);
    // Comparing the end leaves the server's address out, and also shows that a call without a
    // filter adds no query.
    expect(http.get.mock.lastCall?.[0].url.endsWith(path)).toBe(true);
  });
});
