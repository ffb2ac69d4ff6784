/*
 * Gathers the state of several stores into one list of warnings, draws those that are due, and
 * publishes the list for others through `WarningsService`. The stores are signals, so a change in
 * any that was read rebuilds the list, and with it the rows, the host's class and what is
 * published. On creation, and again when the app becomes active, it loads the message about a
 * remote check-out. A tap on a row navigates, opens a modal or checks the plan payment again.
 */
import { Component, DestroyRef, computed, effect, inject } from '@angular/core';
import { NavigationExtras, Router } from '@angular/router';
import { Capacitor } from '@capacitor/core';
import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import { RemoteCheckoutStatus } from '../../../checkout/records/remote-checkout-status';
import { AppLifecycle } from '../../../core/device/app-lifecycle';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { sleep } from '../../../core/time/sleep';
import { PendingPaymentService } from '../../../payments/stores/pending-payment.service';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { ViewContainerHolder } from '../../../ui/overlay/view-container-holder';
import { HomeWarning } from '../../records/home-warning';
import { PlanPaymentCountdown } from '../../services/plan-payment-countdown';
import { RemoteCheckoutStateService } from '../../stores/remote-checkout-state.service';
import { SingleStayTravelingStateService } from '../../stores/single-stay-traveling-state.service';
import { WarningsService } from '../../stores/warnings.service';
import { WarningDsComponent } from '../warning-ds/warning-ds.component';

/** A browser knows who is signed in a moment after the page is there. */
const BROWSER_START_MS = 2000;

/** What the driver must act on, at the very top of the home page. Each row needs a network. */
@Component({
  selector: 'app-warnings-manager',
  imports: [WarningDsComponent],
  providers: [PlanPaymentCountdown],
  template: `
    @for (warning of warnings(); track $index) {
      @if (warning.isShown) {
        <app-warning-ds
          [variant]="warning.variant"
          [title]="warning.title"
          [description]="warning.description"
          (click)="warning.onClick()"
        />
      }
    }
  `,
  styleUrl: './warnings-manager.component.scss',
  host: { '[class]': 'firstShown()?.variant' },
})
export class WarningsManagerComponent {
  private readonly connectivity = inject(ConnectivityState);
  private readonly container = inject(ViewContainerHolder);
  /**
   * Provided by this component itself, so each instance has its own countdown, which ends with it.
   */
  private readonly countdown = inject(PlanPaymentCountdown);
  private readonly pendingPayments = inject(PendingPaymentService);
  private readonly remoteCheckout = inject(RemoteCheckoutStateService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly traveling = inject(SingleStayTravelingStateService);
  private readonly zibPass = inject(ZibPassStateService);

  /** Always the same six, in the order in which they are drawn. */
  protected readonly warnings = computed((): readonly HomeWarning[] => {
    const isConnected = this.connectivity.isConnected();
    const user = this.session.currentUser();
    const message = this.remoteCheckout.remoteCheckoutMessage();
    // Being due isn't enough to be shown: every row goes through here, so all of them vanish
    // together when the connection is lost.
    const warning = (
      isDue: boolean,
      row: Pick<HomeWarning, 'title' | 'description' | 'onClick'>,
    ): HomeWarning => ({ ...row, variant: 'brand', isShown: isConnected && isDue });

    // Rows are built even when they aren't due, so their texts must cope with missing data, as the
    // `?.` and `??` on the message do.
    return [
      warning(this.countdown.isPaymentPending(), {
        title: 'Pagamento em processamento',
        description: `Aguarde enquanto validamos seu pagamento... (${this.countdown.zibPassPendingCurrentTime()})`,
        // Lets the driver look at once instead of waiting for the countdown.
        onClick: () => void this.countdown.recheckSubscriptionStatus(),
      }),
      warning(this.zibPass.showPausedZibPassBanner(), {
        title: `O seu zibPass ficará pausado ${this.pauseEnd()}.`,
        description: 'Toque para saber mais sobre a pausa',
        onClick: () => this.open(RouteNames.zibPass.central),
      }),
      warning(this.traveling.showBannerTraveling(), {
        description: 'Seu carro continua estacionado?',
        onClick: () => void this.askWhetherIsParked(),
      }),
      warning(user !== undefined && !user.accountVerified, {
        description:
          'Para realizar pagamentos com desconto e melhorar sua seguranca, sua conta precisa ser validada.',
        // This row and the next exclude each other: an unverified account hides the pending
        // payments, and with nobody signed in neither is due.
        onClick: () => this.open(RouteNames.auth.validateAccount),
      }),
      warning(user?.accountVerified === true && this.pendingPayments.areTherePendingPayments(), {
        title: 'Existem algumas pendências a serem regularizadas.',
        description: 'Clique aqui para verificar',
        onClick: () => this.open(RouteNames.pendings.pendingPayments),
      }),
      warning(message !== undefined, {
        title: message?.title,
        description: message?.description ?? '',
        onClick: () => this.goToRemoteCheckout(),
      }),
    ];
  });

  /**
   * Gives the host the variant of the topmost drawn row as its class. With none shown it is
   * undefined and the host gets no class from it.
   */
  protected readonly firstShown = computed(() => this.warnings().find(({ isShown }) => isShown));

  /**
   * The day is taken in São Paulo's time, whatever zone the device is in: 2027-02-10T03:00Z is
   * midnight there and gives "até 10/02", where a device at UTC-5 would say 09/02. Standing below
   * `warnings` does no harm, as a computed runs only when read.
   */
  private readonly pauseEnd = computed(() => {
    const date = this.zibPass.pauseUntilDate();
    return date ? `até ${format(new TZDate(date, 'America/Sao_Paulo'), 'dd/MM')}` : 'temporariamente';
  });

  constructor() {
    const published = inject(WarningsService);
    // Publishes the whole list, hidden rows included, so readers have to look at `isShown`.
    effect(() => published.setWarnings(this.warnings()));

    const stopListening = inject(AppLifecycle).onActive(() => void this.loadRemoteCheckoutMessage());
    // `onActive` returns the function that ends the listening. Without this call, a destroyed
    // component would go on loading each time the app came back.
    inject(DestroyRef).onDestroy(stopListening);
    void this.loadWarningsState();
  }

  private async loadWarningsState(): Promise<void> {
    // Only a browser waits; on a device the load starts right away.
    if (Capacitor.getPlatform() === 'web') await sleep(BROWSER_START_MS);
    await this.loadRemoteCheckoutMessage();
    await this.traveling.loadTravelingData();
  }

  /**
   * While the traveling banner is up, it already asks about the parked car, so the message on a
   * prolonged stay is held back to avoid asking twice.
   */
  private loadRemoteCheckoutMessage(): Promise<void> {
    return this.remoteCheckout.loadRemoteCheckoutStatusMessage({
      hidesProlongedStay: this.traveling.showBannerTraveling(),
    });
  }

  private goToRemoteCheckout(): void {
    const notification = this.remoteCheckout.remoteCheckoutNotification();
    // The row depends on the message, not on the notification, so a tap may come without one; it
    // then does nothing.
    if (!notification) return;
    // The record and the query parameter spell the id differently, and parameter names are
    // case-sensitive, hence the renaming.
    const { remoteCheckoutId: remoteCheckOutId, status, stayId } = notification;
    const { helpYou, home, monitoring } = RouteNames.remoteCheckOut;

    // The status picks both page and parameters. For a stay "stay-7" with check-out "1",
    // `finishedWithPayment` opens the home route with `stayIdToPay=stay-7&remoteCheckOutId=1`,
    // while `confirmCsCheckout` passes the stay as `stayIdToRequest`. A status without a case
    // leaves the tap without effect.
    switch (status) {
      case RemoteCheckoutStatus.prolongedStay:
        return this.open(home);
      case RemoteCheckoutStatus.finishedWithPayment:
        return this.open(home, { queryParams: { stayIdToPay: stayId, remoteCheckOutId } });
      case RemoteCheckoutStatus.confirmCsCheckout:
        return this.open(home, {
          queryParams: { isConfirmation: true, stayIdToRequest: stayId, remoteCheckOutId },
        });
      case RemoteCheckoutStatus.notConfirmed:
      case RemoteCheckoutStatus.helpRequested:
        return this.open(helpYou);
      case RemoteCheckoutStatus.pending:
        return this.open(monitoring);
    }
  }

  /**
   * The modal's code is imported inside the callback, so it isn't loaded along with the home page.
   * The text is the key under which the modal is opened.
   */
  private async askWhetherIsParked(): Promise<void> {
    await this.container.openOnce('is the car still parked', () =>
      import('../../../stays/components/is-parked-modal/is-parked-modal.component').then(
        ({ IsParkedModalComponent }) => IsParkedModalComponent,
      ),
    );
  }

  /**
   * The promise is dropped because the rows' handlers return nothing; `options` carries the query
   * parameters where a route needs them.
   */
  private open(route: string, options?: NavigationExtras): void {
    void this.router.navigate([route], options);
  }
}
