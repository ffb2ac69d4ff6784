/*
 * Picks the page that follows an offer of the plan, and turns an offer into a coupon. loadParams
 * keeps what the offer page showed; starting the flow then loads the cards, chooses a destination
 * by variation and navigates to it. The cards have to come first, because several branches depend
 * on whether there is one. The coupon path is separate: it looks up offers, keeps the first one's
 * title and, if asked, creates the coupon. The service outlives a user's session, so it registers
 * its own clean-up for sign-out.
 */
import { Injectable, inject, signal } from '@angular/core';
import { NavigationExtras, Router } from '@angular/router';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { valueOf } from '../../core/either/value-of';
import { isFeatureEnabled } from '../../core/remote-config/is-feature-enabled';
import { RouteNames } from '../../core/routes/route-names';
import { SessionService } from '../../core/session/session.service';
import { UserData } from '../../core/session/user-data';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Card } from '../../payments/records/card';
import { CardRepository } from '../../payments/repositories/card.repository';
import { Coupon, Promotion } from '../../promotions/records/coupon';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';
import { LoadingController } from '../../ui/loading/loading-controller';
import { whileLoading } from '../../ui/loading/while-loading';
import { ZibPassStateService } from '../stores/zib-pass-state.service';

/**
 * Turned into text before it is compared, so 2 and '2' lead to the same page.
 */
type Variation = number | string;

/**
 * page and parameters become the router's commands; queryParams and state are passed on beside
 * them as extras.
 */
interface Destination extends Pick<NavigationExtras, 'queryParams' | 'state'> {
  readonly page: string;
  readonly parameters?: Readonly<Record<string, string | number | boolean>>;
}

interface OfferOptions {
  /** The campaign to look in. */
  readonly flow?: string;
  /** Without it the offer is only looked up. */
  readonly create?: boolean;
  readonly showLoading?: boolean;
}

const { signUp } = RouteNames.zibPass;
/**
 * These destinations are shared between calls, so treat them as fixed; a branch that needs other
 * parameters builds its own object.
 */
const loyaltySignUp: Destination = { page: signUp, parameters: { kmvFlow: true } };
const loyaltySignUpFromBanner: Destination = { page: signUp, parameters: { kmvFlow: true, from: 'banner' } };
const loyaltyAccount: Destination = { page: RouteNames.auth.signUp.form, parameters: { kmvFlow: true } };

/** Leads a driver who takes an offer of the plan to the page that comes next for them. */
@Injectable({ providedIn: 'root' })
export class ZibPassPromotionService {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly cardRepository = inject(CardRepository);
  private readonly discounts = inject(DiscountsRepository);
  private readonly loading = inject(LoadingController);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly zibPass = inject(ZibPassStateService);

  // What the loyalty programme's page showed.
  variation?: Variation;
  buttonsVariation = 1;
  from = '';

  // What the page about the free period leaves for the pages after it.
  state?: object;
  isGrowthCampaign?: boolean;

  readonly cards = signal<readonly Card[]>([]);
  readonly retentionPromotionTitle = signal('');
  readonly couponSelected = signal<Coupon | undefined>(undefined);
  /**
   * The other store's own signal, not a copy: a coupon chosen there is seen here at once, and
   * forgetUser does not touch it.
   */
  readonly couponZibPass = inject(DiscountStateService).selectedZibPassCoupon;
  readonly subscriptionPlanBonusSelected = this.zibPass.planBonusSelected;

  constructor() {
    inject(UserData).forgetAtSignOut(() => this.forgetUser());
  }

  loadParams(shown: {
    readonly variation?: Variation;
    readonly buttonsVariation?: number;
    readonly from?: string;
  }): void {
    // Each call sets all three, so nothing of an earlier offer lingers. A variation of 0 or an
    // empty one counts as missing and becomes 1.
    this.variation = shown.variation || 1;
    this.buttonsVariation = shown.buttonsVariation || 1;
    this.from = shown.from ?? '';
  }

  /**
   * When the cards can't be fetched, the list from the last success stays in use.
   */
  async loadCards(): Promise<void> {
    const cards = await this.cardRepository.getCards();
    if (cards.isRight()) this.cards.set(cards.extract());
  }

  /** By the offer that was shown last, unless another is named. */
  async startZibPassPromotionFlow(variation?: Variation): Promise<void> {
    await this.loadCards();
    // A variation named by the caller only picks the branch; the stored one stays as it was. With
    // neither, the text 'undefined' falls to the default branch.
    const { page, parameters, ...extras } = await this.nextPage(String(variation || this.variation));
    // An object after the page becomes matrix parameters in the address, as in page;kmvFlow=true,
    // and not query parameters.
    await this.router.navigate(parameters ? [page, parameters] : [page], extras);
  }

  /** Looks for an offer to this user and makes it their coupon; false when there is none, or none could be made. */
  async setCouponSelected({
    flow = 'SUBSCRIPTION_RETENTION',
    create = true,
    showLoading = true,
  }: OfferOptions = {}): Promise<boolean> {
    const subscriptionPlanId = this.zibPass.zibPassSubscriptionPlan()?.id;
    // valueOf turns a failed lookup into undefined. It is wrapped in a function so that the same
    // lookup can run with or without the loading display.
    const findOffers = (): Promise<readonly Promotion[] | undefined> =>
      valueOf(() => this.discounts.getPromotions({ flow, isGlobal: false, subscriptionPlanId }));
    const offers = await (showLoading ? whileLoading(this.loading, 'Carregando', findOffers) : findOffers());

    // Only the first offer counts; an empty list and a failed lookup both end in false.
    const offer = offers?.at(0);
    if (!offer) return false;
    // Set before the create check, since a caller who only looks the offer up still gets its
    // title.
    this.retentionPromotionTitle.set(offer.title ?? '');
    if (!create) return true;
    if (!offer.id) return false;

    const coupon = await valueOf(() => this.discounts.createCouponFromPromotion({ promotionId: offer.id }));
    // A failed creation leaves an earlier coupon alone, so the result below tells about this call
    // and not about couponSelected.
    if (coupon) this.couponSelected.set(coupon);
    return coupon !== undefined;
  }

  /** For the next user. */
  forgetUser(): void {
    this.state = undefined;
    this.isGrowthCampaign = undefined;
    this.cards.set([]);
    this.retentionPromotionTitle.set('');
    this.couponSelected.set(undefined);
  }

  private async nextPage(variation: string): Promise<Destination> {
    switch (variation) {
      case '1':
        if (this.isFrom('sidebar', 'banner')) return this.activation();
        return this.buttonsVariation === 1 ? loyaltyAccount : loyaltySignUpFromBanner;
      case '2':
        if (this.buttonsVariation === 1) return this.fuelBenefit();
        this.track('[zibPassUpgradeModal]_Button_Opt_In');
        return loyaltySignUp;
      case '3':
        if (this.isFrom('couponPage')) return { page: RouteNames.couponSuccess };
        this.track('[zibMovingSignUpModal]_Button_Continue');
        return {
          page: RouteNames.auth.signUp.newSuccess,
          parameters: { kmvFlow: true, flowType: 'zibMoving' },
        };
      case '4':
        return this.isFrom('unloggedBanner') ? loyaltyAccount : loyaltySignUpFromBanner;
      default:
        return this.planItself();
    }
  }

  /** The free period that comes with fuel: its first pass explains it, the later ones go on. */
  private async fuelBenefit(): Promise<Destination> {
    // Returns before the stored mark is read or written, so coming from these places does not use
    // up the one explanation.
    if (this.isFrom('couponPage', 'banner')) {
      return { page: signUp, parameters: { kmvFlow: true, from: 'sidebar' } };
    }
    this.track('[zibPassSignUpModal]_Button_Continue');
    // Only the presence of the entry counts: the false written below already makes the next pass a
    // later one.
    if ((await this.storage.getStorage('kmvZibPassCouponFinishedFlow')).isLeft()) {
      await this.storage.setStorage('kmvZibPassCouponFinishedFlow', false);
      return this.activation();
    }
    // So the card form is left for verified accounts without a card; the others go through
    // activation, which sends card holders to the sign-up.
    if (this.hasCards() || !this.session.isAccountVerified()) return this.activation();
    return { page: RouteNames.wallet.cards.add, parameters: { kmvFlow: true } };
  }

  /**
   * Any known origin is reduced to 'newUser', and the variation doubles as the number of months:
   * variation 2 without an origin gives from '' and months 2.
   */
  private activation(): Destination {
    if (this.hasCards()) return loyaltySignUp;
    const parameters = { from: this.from ? 'newUser' : '', months: this.variation ?? 1 };
    return { page: RouteNames.kmv.activate, parameters };
  }

  /** Without a partner's offer: to the plan, by way of a card where nothing makes the start free. */
  private async planItself(): Promise<Destination> {
    const startsFree = this.couponZibPass() || this.subscriptionPlanBonusSelected().length > 0;
    if (!this.hasCards() && !startsFree) {
      // redirectTo carries the sign-up page along, so the card pages can tell where the driver was
      // heading.
      const queryParams = { redirectTo: signUp };
      return (await isFeatureEnabled('TicketCar'))
        ? { page: RouteNames.wallet.cards.selectCardType, queryParams }
        : { page: RouteNames.wallet.cards.add, queryParams, state: { isOpenedInModal: false } };
    }
    // Spreading an undefined state adds nothing. campaign comes last and wins over a key of that
    // name in the state.
    const state = { ...this.state, campaign: this.isGrowthCampaign };
    // Without a card this point is reached only when a coupon or a bonus makes the start free,
    // hence the free-trial page.
    return this.hasCards()
      ? { page: signUp, state }
      : { page: RouteNames.zibPass.activateFreeTrial, parameters: { zibPassFlow: true }, state };
  }

  private hasCards(): boolean {
    return this.cards().length > 0;
  }

  private isFrom(...places: string[]): boolean {
    return places.includes(this.from);
  }

  /**
   * Not awaited, so the way to the next page doesn't wait for analytics.
   */
  private track(event: string): void {
    void this.analytics.trackEvent(event);
  }
}
