/*
 * Plays a Pix payment from request to confirmation against the stubs, on a fake clock. The first
 * test checks in, asks for a code and compares at three moments which events have arrived, which
 * code is waiting and whether the stay is still open. The second pays a pending item instead and
 * reads the result straight from the shared StubState.
 */
import { TestBed } from '@angular/core/testing';
import { Nothing } from '../../core/either/maybe';
import { SocketRepository } from '../../core/socket/socket.repository';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { PixSocketMessage } from '../../payments/records/pix-socket-message';
import { PixRepository } from '../../payments/repositories/pix.repository';
import { cannedPendingPayments } from '../canned/fake-pending-payments';
import { StubState } from '../stub-state';

describe('Without a backend, a stay paid by Pix', () => {
  // The fake clock replaces setTimeout and Date together, so the seconds between request and
  // payment pass at once and expiry dates follow the same time.
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  const board = { parkId: '123', qrCodeId: '321', isReferralQrCode: false };

  it('gets its code, waits for the payment and is over with it', async () => {
    const [pix, socket] = [TestBed.inject(PixRepository), TestBed.inject(SocketRepository)];
    const stays = TestBed.inject(SinglePaymentRepository);
    // Both events are collected in one list, so their order is checked as well as their arrival.
    const told: [string, PixSocketMessage][] = [];
    await socket.connect();
    // The listeners are in place before the code is asked for, so the test does not depend on
    // messages being kept for late subscribers.
    for (const event of ['CLIENT_PIX_CREATED', 'CLIENT_PIX_PAID']) {
      socket
        .listenToEvent<PixSocketMessage>(event)
        .ifRight((messages) => messages.subscribe((message) => told.push([event, message])));
    }
    // A function, because the state moves on between the expectations and has to be read anew each
    // time.
    const story = async (): Promise<object> => ({
      told: told.map(([event]) => event),
      waiting: (await pix.getQRCodePix()).extract(),
      isParked: (await stays.getActiveStay({})).isRight(),
    });

    await stays.checkIn({ ...board, vehicleId: '1' });
    const stay = (await stays.getActiveStay({})).extract() as { id: string; currentValueToPay: number };
    await pix.requestQrCodeGeneration({
      pixPaymentRequest: {
        parkId: board.parkId,
        type: 'single-stay',
        chargeItemId: stay.id,
        checkoutQrCode: board,
      },
      discount: Nothing,
    });
    expect(await story()).toEqual({ told: [], waiting: [], isParked: true });

    // Two seconds lie after the code is created (1000 ms) and before it is paid (10 000 ms).
    await vi.advanceTimersByTimeAsync(2000);
    expect(await story()).toEqual({
      told: ['CLIENT_PIX_CREATED'],
      waiting: [expect.objectContaining({ value: stay.currentValueToPay, status: 'pending' })],
      isParked: true,
    });
    const code = told[0]![1];
    expect(code).toMatchObject({ messageType: 'success', type: 'single-stay', qrCode: expect.any(String) });
    expect(code.expirationDate).toBeGreaterThan(Date.now());

    await vi.advanceTimersByTimeAsync(30_000);
    expect(await story()).toEqual({
      told: ['CLIENT_PIX_CREATED', 'CLIENT_PIX_PAID'],
      waiting: [],
      isParked: false,
    });
    expect(told[1]![1].type).toBe('single-stay');
  });

  it('pays what is pending, too', async () => {
    const state = TestBed.inject(StubState);
    state.pendingPayments = cannedPendingPayments;
    const [item] = cannedPendingPayments.overdueStays.data;
    await TestBed.inject(PixRepository).requestQrCodeGeneration({
      pixPaymentRequest: { parkId: board.parkId, type: 'overdue-single-stays', chargeItemId: item!._id },
      discount: Nothing,
    });

    // Eleven seconds cover both timers, the creation and the payment.
    await vi.advanceTimersByTimeAsync(11_000);
    expect(state.pendingPayments.overdueStays.data).not.toContainEqual(item);
    // Settling rebuilds each group, but only the one that holds the id loses an item.
    expect(state.pendingPayments.unpaidStays).toEqual(cannedPendingPayments.unpaidStays);
  });
});
