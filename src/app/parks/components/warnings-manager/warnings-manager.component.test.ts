/*
 * Checks which warnings the home page draws, in what circumstances, and where a tap leads. The
 * tests put state straight into the real stores, mock what would load or navigate, and read the
 * text of the drawn rows. Time is faked throughout, so the countdown can be moved by hand.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { User } from '../../../accounts/records/user';
import { RemoteCheckoutStatus } from '../../../checkout/records/remote-checkout-status';
import { RemoteCheckoutRepository } from '../../../checkout/repositories/remote-checkout.repository';
import { Right } from '../../../core/either/either';
import { Just } from '../../../core/either/maybe';
import { SessionService } from '../../../core/session/session.service';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { PendingPaymentService } from '../../../payments/stores/pending-payment.service';
import { SingleActiveStay } from '../../../stays/records/single-active-stay';
import { SingleStayStateService } from '../../../stays/stores/single-stay-state.service';
import { SubscriptionInfo } from '../../../subscription/records/subscription-info';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { RemoteCheckoutStateService } from '../../stores/remote-checkout-state.service';
import { SingleStayTravelingStateService } from '../../stores/single-stay-traveling-state.service';
import { WarningsService } from '../../stores/warnings.service';
import { WarningsManagerComponent } from './warnings-manager.component';

describe('The home page’s warnings', () => {
  let fixture: ComponentFixture<WarningsManagerComponent>;
  // Change detection runs first, so the result reflects the stores as they are now. It also runs
  // the component's effects, which is why the published warnings can be checked right after a
  // call.
  const rows = (): string[] => {
    fixture.detectChanges();
    return [...fixture.nativeElement.querySelectorAll('app-warning-ds')].map((row: Element) =>
      row.textContent.trim(),
    );
  };
  // The cast allows a test to give only the fields it is about.
  const subscribe = (info: Partial<SubscriptionInfo>): void =>
    TestBed.inject(ZibPassStateService).set('subscriptionInfo', Just(info as SubscriptionInfo));
  const goOnline = (isConnected: boolean): void =>
    TestBed.inject(ConnectivityState).setState({ isConnected });

  beforeEach(() => {
    // Before the component is created, so that the timers it starts belong to the fake clock.
    vi.useFakeTimers();
    // A verified account keeps the validation warning away unless a test asks for it.
    TestBed.inject(SessionService).set('currentUser', new User({ id: '7', accountVerified: true }));
    fixture = TestBed.createComponent(WarningsManagerComponent);
  });

  afterEach(() => {
    // While the clock is still fake, so that timers are torn down on the clock they were set on.
    fixture.destroy();
    vi.useRealTimers();
  });

  it('ask for the account’s validation before what is owed, and need a network', () => {
    const published = TestBed.inject(WarningsService);
    TestBed.inject(PendingPaymentService).set('areTherePendingPayments', true);
    expect(rows()).toEqual([expect.stringContaining('Existem algumas pendências')]);
    expect(published.hasWarnings()).toBe(true);

    // The pending payments are still set; they give way because their row requires a verified
    // account.
    TestBed.inject(SessionService).set('currentUser', new User({ id: '7', accountVerified: false }));
    expect(rows()).toEqual([expect.stringContaining('sua conta precisa ser validada')]);

    // The unverified account remains, yet without a network no row is shown or counted.
    goOnline(false);
    expect(rows()).toEqual([]);
    expect(published.hasWarnings()).toBe(false);
  });

  it('count down to the next look at a plan payment that is being confirmed', async () => {
    // Resolves without touching the subscription, so the payment stays pending and a new round
    // begins after each look.
    const look = vi.spyOn(TestBed.inject(ZibPassStateService), 'loadSubscriptionStatus').mockResolvedValue();
    subscribe({ monthlyPaymentStatus: 'pending' });
    expect(rows()).toEqual([expect.stringContaining('(35)')]);

    // 34 of the 35 seconds leave 1 on display and no look yet; the next second makes the look and
    // starts again at 35.
    await vi.advanceTimersByTimeAsync(34_000);
    expect(rows()).toEqual([expect.stringContaining('(1)')]);
    expect(look).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1000);
    expect(look).toHaveBeenCalledOnce();
    expect(rows()).toEqual([expect.stringContaining('(35)')]);

    goOnline(false);
    // Called for its change detection alone: the lost connection has to be taken in before the
    // clock moves.
    rows();
    // Longer than a full round of 35 seconds, so a countdown still running would have looked
    // again.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(look).toHaveBeenCalledOnce();
    goOnline(true);
    // A full round again, not the rest of the one that was cut off.
    expect(rows()).toEqual([expect.stringContaining('(35)')]);

    subscribe({ monthlyPaymentStatus: 'processed' });
    expect(rows()).toEqual([]);
  });

  // 03:00 UTC is midnight in São Paulo, so the date sits right on the edge of 10 February;
  // formatted in a zone further west it would read 09/02.
  it.each([
    { pauseUntilDate: '2027-02-10T03:00:00.000Z', title: 'O seu zibPass ficará pausado até 10/02.' },
    { pauseUntilDate: undefined, title: 'O seu zibPass ficará pausado temporariamente.' },
  ])('tell how long the plan rests: $title', async ({ pauseUntilDate, title }) => {
    subscribe({ paused: true, pauseUntilDate });
    await TestBed.inject(ZibPassStateService).loadPausedZibPassBannerState();
    expect(rows()).toEqual([expect.stringContaining(title)]);
  });

  // The dates are computed when the cases are listed, before the clock is faked. A whole day
  // (86,400,000 ms) either way makes that small difference harmless.
  it.each([
    { arrives: 'yesterday', arrivalDate: Date.now() - 86_400_000, asks: 'Seu carro continua estacionado?' },
    { arrives: 'tomorrow', arrivalDate: Date.now() + 86_400_000, asks: 'Seu carro não está mais' },
  ])(
    'ask once about a car that stands long, whose driver arrives $arrives',
    async ({ arrivalDate, asks }) => {
      const stay = { id: 'stay-7', value: {} } as SingleActiveStay;
      TestBed.inject(SingleStayStateService).set('activeStay', Just(stay));
      const traveling = TestBed.inject(SingleStayTravelingStateService);
      traveling.set('traveling', { stayId: stay.id, arrivalDate });
      vi.spyOn(TestBed.inject(RemoteCheckoutRepository), 'getRemoteCheckoutNotification').mockResolvedValue(
        Right({ status: RemoteCheckoutStatus.prolongedStay }),
      );
      // Passes the same option as the component does. With an arrival yesterday the traveling
      // banner shows and the check-out message is held back; with one tomorrow it is the other way
      // round.
      await TestBed.inject(RemoteCheckoutStateService).loadRemoteCheckoutStatusMessage({
        hidesProlongedStay: traveling.showBannerTraveling(),
      });
      // Comparing the whole list proves that only one of the two questions is asked.
      expect(rows()).toEqual([expect.stringContaining(asks)]);
    },
  );

  it.each([
    { status: RemoteCheckoutStatus.prolongedStay, opens: '/remote-check-out' },
    {
      status: RemoteCheckoutStatus.finishedWithPayment,
      opens: '/remote-check-out?stayIdToPay=stay-7&remoteCheckOutId=1',
    },
    {
      status: RemoteCheckoutStatus.confirmCsCheckout,
      opens: '/remote-check-out?isConfirmation=true&stayIdToRequest=stay-7&remoteCheckOutId=1',
    },
    { status: RemoteCheckoutStatus.notConfirmed, opens: '/help-you-check-out' },
    { status: RemoteCheckoutStatus.helpRequested, opens: '/help-you-check-out' },
    { status: RemoteCheckoutStatus.pending, opens: '/monitoring-remote-check-out' },
  ])('lead on with a check-out from afar: $status', ({ status, opens }) => {
    const router = TestBed.inject(Router);
    // `navigate` builds a URL tree and passes it to `navigateByUrl`, so spying here catches the
    // finished address, query included, without leaving the page.
    const navigate = vi.spyOn(router, 'navigateByUrl').mockResolvedValue(true);
    // The message makes the row appear; the notification decides where a tap goes.
    TestBed.inject(RemoteCheckoutStateService).setState({
      message: { title: 'Check-out', description: '' },
      notification: { status, stayId: 'stay-7', remoteCheckoutId: '1' },
    });
    // Draws the row, which must exist before it can be clicked.
    rows();
    fixture.nativeElement.querySelector('app-warning-ds').click();
    expect(String(navigate.mock.lastCall?.[0])).toBe(opens);
  });
});
