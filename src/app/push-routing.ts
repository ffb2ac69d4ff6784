/*
 * Takes a push message apart and acts on up to three things in it: an inner route, a web address
 * and a named action. Inner routes and actions meet in `handleRedirect`, which either navigates or
 * stores the request in `RouteRedirectService` for the splash page. Actions come from a table
 * keyed by the name in the message, and they get their ids from `additionalInfo`. Some of them
 * also leave a value in the storage or in a store before their page opens.
 */
import { Injectable, inject } from '@angular/core';
import { NavigationExtras, Router } from '@angular/router';
import { RemoteCheckoutStatus } from './checkout/records/remote-checkout-status';
import { PushMessage } from './core/device/push-messages';
import { WebPage } from './core/device/web-page';
import { ErrorHandle } from './core/errors/error-handle';
import { isSplashAddress } from './core/routes/is-splash-address';
import { PageAddresses } from './core/routes/page-addresses';
import { RouteNames } from './core/routes/route-names';
import { RedirectRequest, RouteRedirectService } from './core/routes/route-redirect.service';
import { SessionService } from './core/session/session.service';
import { StorageRepository } from './core/storage/storage.repository';
import { NotificationsService } from './promotions/stores/notifications.service';
import { VehicleDebtsService } from './vehicle-debts/stores/vehicle-debts.service';

/** The ids that an action is about. */
interface ActionIds {
  readonly stayId?: string;
  readonly parkId?: string;
  readonly remoteCheckOutId?: string;
  readonly chargeId?: string;
  readonly plateId?: string;
}

function isWebAddress(address: unknown): address is string {
  return typeof address === 'string' && /^https?:\/\/[^/]/i.test(address);
}

/** Turns a push message into a page of the app, a web page or a named action. */
@Injectable({ providedIn: 'root' })
export class PushRouting {
  private readonly addresses = inject(PageAddresses);
  private readonly debts = inject(VehicleDebtsService);
  private readonly errorHandle = inject(ErrorHandle);
  private readonly notifications = inject(NotificationsService);
  private readonly redirect = inject(RouteRedirectService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly webPage = inject(WebPage);

  /**
   * The keys must match the action names in the messages letter for letter, brackets included. A
   * name without an entry does nothing.
   */
  private readonly actions: Readonly<Record<string, (ids: ActionIds) => void | Promise<void>>> = {
    '[remote_checkout]_check-if-user-has-left': () => this.open(RouteNames.remoteCheckOut.home),
    '[remote_checkout]_finished_without_payment': () => {
      void this.storage.deleteFromStorage('remoteCheckoutStatus');
      this.open(RouteNames.staysCommon.successCheckOut);
    },
    '[remote_checkout]_confirm_cs_checkout': ({ stayId, remoteCheckOutId }) => {
      // The status is kept even when the message has no `stayId`; only the page needs the id.
      this.keepRemoteCheckoutStatus(RemoteCheckoutStatus.confirmCsCheckout);
      if (!stayId) return;
      const queryParams = { isConfirmation: true, stayIdToRequest: stayId, remoteCheckOutId };
      this.open(RouteNames.remoteCheckOut.home, { replaceUrl: true, queryParams });
    },
    '[remote_checkout]_not_confirmed': () => {
      this.keepRemoteCheckoutStatus(RemoteCheckoutStatus.notConfirmed);
      this.open(RouteNames.remoteCheckOut.helpYou);
    },
    '[remote_checkout]_finished_with_payment': ({ stayId }) => {
      this.keepRemoteCheckoutStatus(RemoteCheckoutStatus.finishedWithPayment);
      if (stayId)
        this.open(RouteNames.remoteCheckOut.home, { replaceUrl: true, queryParams: { stayIdToPay: stayId } });
    },
    '[vehicle_debts]_charge_vehicle_debts': async ({ chargeId }) => {
      if (!chargeId) return;
      // The charge is fetched first, and the success page opens only for a Right. On a failure the
      // driver stays where they are.
      const charge = await this.debts.getChargeVehicleDebt(chargeId);
      if (charge.isRight()) this.open(RouteNames.vehicleDebts.debtsPaymentSuccess);
    },
    '[vehicle_debts]_vehicle_debts_received': async () => {
      // Read before it is deleted, as the value goes into the query of the list page. It serves
      // for one message: the next one finds nothing unless it has been stored again.
      const debtTypeSelected = await this.storage.read('debtTypeSearched');
      await this.storage.deleteFromStorage('debtTypeSearched');
      this.open(RouteNames.vehicleDebts.debtsList, { replaceUrl: true, queryParams: { debtTypeSelected } });
    },
    '[vehicle_debts]_crlv_ready': ({ plateId }) => {
      // The plate id travels through the store and not through the address, so it has to be set
      // before the page opens.
      this.debts.set('plateIdReceivedByNotification', plateId);
      this.open(RouteNames.vehicleDebts.downloadCrlv);
    },
    '[vehicle_debts]_crlv_generation_failed': () => this.open(RouteNames.vehicleDebts.failedCrlv),
    open_park: ({ parkId }) => {
      if (parkId) this.open(RouteNames.home.main, { queryParams: { parkId } });
    },
  };

  /** A message can open a page of the app, a web page and run an action, all at once. */
  async processPush({ data = {} }: PushMessage): Promise<void> {
    // The inner route is handled before the web page, and the web page is awaited before the
    // action starts.
    if (this.addresses.isPageOfTheApp(data['inner_route'])) {
      this.openInnerRoute(data['inner_route'], Boolean(data['login_required']));
    }
    if (isWebAddress(data['open_url'])) await this.webPage.open(data['open_url']);

    if (data['notification_type'] !== 'action') return;
    const info = this.readAdditionalInfo(data['additionalInfo']);
    // Only unreadable JSON gives undefined and stops here. A message without `additionalInfo`
    // gives `{}` and goes on, since some actions need no ids.
    if (!info) return;
    this.notifications.set('openNotification', true);
    // A `chargeId` beside the action wins over the one in `additionalInfo`: with '7' outside and
    // '8' inside, the action gets '7'.
    const chargeId = (data['chargeId'] as string | undefined) ?? info.chargeId;
    await this.actions[String(data['action'])]?.({ ...info, chargeId });
  }

  /** Opens the route now, or leaves it to the splash page while that one still decides. */
  handleRedirect(request: RedirectRequest): void {
    const [target] = request.route;
    if (isSplashAddress(this.router.url) || this.router.url === target) {
      this.redirect.setRoute(request);
    } else if (request.isInnerRoute) {
      void this.router.navigateByUrl(String(target));
    } else {
      void this.router.navigate([...request.route], request.options);
    }
  }

  /**
   * Accepts JSON text or a ready object. Null and undefined, also as the result of parsing, become
   * `{}`; a parse error is reported and gives undefined, which `processPush` tells apart from
   * having no ids.
   */
  private readAdditionalInfo(info: unknown): ActionIds | undefined {
    try {
      return ((typeof info === 'string' ? JSON.parse(info) : info) as ActionIds | null | undefined) ?? {};
    } catch (error) {
      this.errorHandle.internalErrorFromServerError(error);
      return undefined;
    }
  }

  private openInnerRoute(address: string, loginRequired: boolean): void {
    // Stored before the sign-in page opens, as that navigation no longer carries the address.
    if (loginRequired) void this.storage.setStorage('postLoginRedirect', address);
    // While the splash page shows, the sign-in isn't opened from here. The request is stored with
    // its `loginRequired` flag instead.
    const mustSignInFirst = loginRequired && !isSplashAddress(this.router.url) && !this.session.isSignedIn();
    if (mustSignInFirst) this.open(RouteNames.auth.signIn);
    else this.handleRedirect({ route: [address], isInnerRoute: true, loginRequired });
  }

  private open(routeName: string, options?: NavigationExtras): void {
    this.handleRedirect({ route: [routeName], options });
  }

  private keepRemoteCheckoutStatus(status: RemoteCheckoutStatus): void {
    void this.storage.setStorage('remoteCheckoutStatus', status);
  }
}
