/*
 * Reads a campaign page from remote config as JSON, looks for a coupon of the user whose discount
 * has the same flow, and signs the monthly plan with it. The page and the coupon are kept in this
 * store, and the coupon is handed to DiscountStateService as well. Both must be there before
 * contractPromotionalZibPass can sign anything; verifyIfHasCampaignDynamic loads them in the right
 * order. A purchase goes through plan, card, coupon and signature, and the first one missing ends
 * it. Signing out clears the store.
 */
import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { Just } from '../../core/either/maybe';
import { valueOf } from '../../core/either/value-of';
import { ErrorHandle } from '../../core/errors/error-handle';
import { getRemoteConfigValue } from '../../core/remote-config/get-remote-config-value';
import { RouteNames } from '../../core/routes/route-names';
import { UserData } from '../../core/session/user-data';
import { SignalStore } from '../../core/store/signal-store';
import { CardRepository } from '../../payments/repositories/card.repository';
import { WalletSignalsStateService } from '../../payments/stores/wallet-signals-state.service';
import { SubscriptionPlan } from '../../subscription/records/subscription-plan';
import { ZibPassFailure } from '../../subscription/records/zib-pass.failure';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { LoadingController } from '../../ui/loading/loading-controller';
import { whileLoading } from '../../ui/loading/while-loading';
import { ToastController } from '../../ui/toast/toast-controller';
import { Coupon } from '../records/coupon';
import { DynamicPage } from '../records/dynamic-page';
import { DiscountsRepository } from '../repositories/discounts.repository';
import { DiscountStateService } from '../stores/discount-state.service';

interface DynamicCampaignState {
  /** As it was last published. */
  readonly dynamicPage?: DynamicPage;
  /** The user's coupon of that campaign. */
  readonly coupon?: Coupon;
}

/** The published campaign, and its offer: the monthly plan with the campaign's coupon in one tap. */
@Injectable({ providedIn: 'root' })
export class DynamicCampaignService extends SignalStore<DynamicCampaignState> {
  private readonly cards = inject(CardRepository);
  private readonly discounts = inject(DiscountStateService);
  private readonly discountsRepository = inject(DiscountsRepository);
  private readonly errorHandle = inject(ErrorHandle);
  private readonly loading = inject(LoadingController);
  private readonly router = inject(Router);
  private readonly toasts = inject(ToastController);
  private readonly wallet = inject(WalletSignalsStateService);
  private readonly zibPass = inject(ZibPassStateService);
  private readonly zibPassRepository = inject(ZibPassRepository);

  /**
   * Set before the first await, so two calls in a row can't both get through, and cleared in
   * finally, so a purchase that throws doesn't lock out the next one.
   */
  private isContractingPromotionalZibPass = false;

  readonly dynamicPage = this.select('dynamicPage');
  readonly coupon = this.select('coupon');

  constructor() {
    super();
    inject(UserData).forgetAtSignOut(() => this.clear());
  }

  /** Reads what is published now; a text that is no page counts as none. */
  async getDynamicPage(): Promise<DynamicPage | undefined> {
    const dynamicPage = this.parse(await getRemoteConfigValue('dynamicPage', ''));
    // Set even when there is no page, so one read earlier doesn't outlast its withdrawal.
    this.set('dynamicPage', dynamicPage);
    return dynamicPage;
  }

  /**
   * When this gives true, the page and the coupon that contract compares are both in the store.
   * Without a page no coupons are asked for.
   */
  async verifyIfHasCampaignDynamic(): Promise<boolean> {
    const page = await this.getDynamicPage();
    return page !== undefined && this.hasPromotionCoupon(page.flow);
  }

  /** Finds the user's first coupon of a campaign and chooses it for the plan. */
  async hasPromotionCoupon(flow: string): Promise<boolean> {
    // A failed request gives undefined and ends as false, just like having no matching coupon.
    // Either way the coupon chosen before stays.
    const coupons = await valueOf(() => this.discountsRepository.getCoupons());
    // The order of the answer decides: for flow 'b' and coupons of the flows 'a', 'b', 'b', the
    // second one is taken.
    const coupon = coupons?.find(({ discount }) => discount.flow === flow);
    if (!coupon) return false;
    // The coupon goes to two stores. The one kept here is what contract signs with, so another
    // choice made in DiscountStateService doesn't change this purchase.
    this.discounts.setSelectedZibPassCoupon(coupon);
    this.set('coupon', coupon);
    return true;
  }

  /**
   * Undoes in both stores what hasPromotionCoupon set. The page stays, but contract then stops at
   * its coupon check.
   */
  cleanDiscounts(): void {
    this.discounts.setSelectedZibPassCoupon();
    this.set('coupon', undefined);
  }

  /** Buys the plan; a second tap while it runs changes nothing. */
  async contractPromotionalZibPass({ returnsHomeOnFailure = false } = {}): Promise<void> {
    if (this.isContractingPromotionalZibPass) return;
    this.isContractingPromotionalZibPass = true;
    try {
      await whileLoading(this.loading, 'Um momento', async () => {
        // Undefined stands for two endings, a signed plan and a user sent to add a card; neither
        // shows a message or leads home.
        const refusal = await this.contract();
        if (!refusal) return;
        // Not awaited, so neither the way home nor the end of the loading waits for the toast.
        void this.toasts.showErrorMessage(refusal);
        if (returnsHomeOnFailure) await this.router.navigateByUrl(RouteNames.home.main);
      });
    } finally {
      this.isContractingPromotionalZibPass = false;
    }
  }

  protected override getInitialState(): DynamicCampaignState {
    return {};
  }

  /** Gives what to tell the user when it fails. */
  private async contract(): Promise<string | undefined> {
    // The plan comes first: when there is none, no card is chosen and nobody is sent to add one.
    const plan = await this.chooseMonthlyPlan();
    if (!plan) return ZibPassFailure.noProductsFound().errorMessage;

    // A card already selected in the wallet wins, and the list of cards is asked for only without
    // one.
    const cardId = this.wallet.cardSelected()?.id ?? (await this.chooseFirstCard());
    // The purchase ends here unsigned. Undefined keeps the error toast away, as the user is
    // already on the page for cards.
    if (!cardId) {
      await this.registerCard();
      return undefined;
    }

    // Page and coupon are set by separate calls, so they can drift apart, for example when
    // getDynamicPage reads a newer page. A coupon of flow 'a' is then not signed under a page of
    // flow 'b'.
    const coupon = this.coupon();
    if (!coupon || coupon.discount.flow !== this.dynamicPage()?.flow) {
      return 'Erro ao selecionar cupom, por favor tente novamente!';
    }
    // Two ids go out for the one offer: promotionId is the discount's and couponId is that of the
    // user's own coupon.
    const signed = await this.zibPassRepository.sign({
      cardId,
      productId: plan.id,
      subscriptionInstallmentId: plan.subscriptionPlanInstallments?.[0]?.id ?? '',
      nominatedBy: '',
      promotionId: coupon.discount.id,
      couponId: coupon.id,
    });
    if (signed.isLeft()) return signed.extract().errorMessage;

    // Awaited before the success page opens, so that page doesn't start from the status held
    // before the purchase.
    await this.zibPass.loadSubscriptionStatus();
    // Replaces the current history entry, so going back doesn't return to the page that made the
    // purchase.
    await this.router.navigateByUrl(RouteNames.dynamicCampaignPage.success, { replaceUrl: true });
    return undefined;
  }

  /**
   * Reads monthlyPlan only after a load that worked, so a failed one gives undefined even if the
   * store still holds plans. The plan selected before is then left alone.
   */
  private async chooseMonthlyPlan(): Promise<SubscriptionPlan | undefined> {
    const loaded = await this.zibPass.loadPlans();
    const plan = loaded.isRight() ? this.zibPass.monthlyPlan() : undefined;
    if (plan) this.zibPass.set('subscriptionPlanSelected', Just(plan));
    return plan;
  }

  /** A fuel card is never chosen for the user. */
  private async chooseFirstCard(): Promise<string | undefined> {
    const cards = await this.cards.getCards();
    // With the flags 'ticketlog', 'a', 'b' in that order, the card flagged 'a' is taken.
    const card = cards.isRight() ? cards.extract().find(({ flag }) => flag !== 'ticketlog') : undefined;
    // Selected in the wallet too, so the card shown there is the one the plan is signed with.
    if (card) this.wallet.selectPaymentMethod('credit-card', card);
    return card?.id;
  }

  /** The page that takes the first card goes on to the plan. */
  private async registerCard(): Promise<void> {
    // The object after the path becomes a matrix parameter of that segment (;zibPassFlow=true),
    // while redirectTo goes into the query string.
    await this.router.navigate([RouteNames.zibPass.activateFreeTrial, { zibPassFlow: true }], {
      queryParams: { redirectTo: RouteNames.zibPass.signUp },
    });
  }

  private parse(published: string): DynamicPage | undefined {
    // An empty text would make JSON.parse throw, so it is sorted out first and not reported as an
    // error.
    if (!published) return undefined;
    try {
      // The text 'null' is valid JSON, and turning it into undefined leaves callers a single value
      // to test for.
      return (JSON.parse(published) as DynamicPage | null) ?? undefined;
    } catch (error) {
      // Broken JSON is reported but not thrown on, so verifyIfHasCampaignDynamic answers false.
      this.errorHandle.internalErrorFromServerError(error);
      return undefined;
    }
  }
}
