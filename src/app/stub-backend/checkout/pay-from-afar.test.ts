/*
 * Takes one pay-per-stay stay from check-in through the remote request, the park's confirmation
 * and the payment to the statement. The three repositories share their state, so what one does is
 * checked through the others. The clock is moved by hand between the steps.
 */
import { TestBed } from '@angular/core/testing';
import { RemoteCheckoutRequest } from '../../checkout/records/remote-checkout-request';
import { ExtractRepository } from '../../checkout/repositories/extract.repository';
import { RemoteCheckoutRepository } from '../../checkout/repositories/remote-checkout.repository';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { fakeCards } from '../canned/fake-cards';
import { fakeParks } from '../canned/fake-parks';
import { fakeVehicles } from '../canned/fake-vehicles';

describe('Without a backend, a check-out from afar', () => {
  afterEach(() => vi.useRealTimers());

  it('waits for the park, is paid once, and shows in the statement', async () => {
    // Date alone is faked, so promises and timers run as usual. The stay begins at 12:00 UTC.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2027, 4, 4, 12) });
    const single = TestBed.inject(SinglePaymentRepository);
    const remote = TestBed.inject(RemoteCheckoutRepository);
    const extract = TestBed.inject(ExtractRepository);
    const notice = async (): Promise<unknown> => {
      const answer = await remote.getRemoteCheckoutNotification();
      return answer.isRight() ? answer.extract().status : undefined;
    };
    const { id: parkId, name, street: address } = fakeParks.secondOnMap;
    await single.checkIn({ parkId, qrCodeId: 'board', vehicleId: fakeVehicles[0]!.id });
    const stay = (await single.getActiveStay()).extract() as { id: string };
    expect(await notice()).toBeUndefined();

    vi.setSystemTime(Date.now() + 90 * 60_000);
    await remote.remoteCheckoutCreateByUser({ stayId: stay.id });
    expect(await notice()).toBe('pending');
    // One minute exceeds the 10,000 ms the park takes, so the request now reads STARTED.
    vi.setSystemTime(Date.now() + 60_000);
    expect(await notice()).toBe('finished_with_payment');

    const requests = await remote.getRemoteCheckOutRequests({ stayId: stay.id });
    const [request] = requests.extract() as readonly RemoteCheckoutRequest[];
    await remote.paymentCheckout(request!.id, fakeCards[0]!.id);
    // Repeated on purpose: the request is closed by now, so this must add no second charge.
    await remote.paymentCheckout(request!.id, fakeCards[0]!.id);
    expect(await notice()).toBeUndefined();
    expect((await single.getActiveStay()).isLeft()).toBe(true);
    // The times follow from the two clock steps: 90 and 1 minutes make 1 hour 31, and 13:31 UTC is
    // 10:31 three hours behind UTC. toMatchObject also compares the length of the list, so a
    // second charge would fail here.
    expect((await extract.getTransactions()).extract()).toMatchObject({
      isThereNextPage: false,
      extract: [
        {
          type: 'single-stay',
          value: 1400,
          park: { name, address },
          stayedTime: '1 hora e 31 minutos',
          paymentDateTime: '04/05/2027 - 10:31',
          paymentType: { visibleInfo: 'Final 0010', flag: 'visa' },
        },
      ],
    });
  });
});
