/*
 * Holds the user's coupons and the coupon or promotion chosen for each product, and sets off what
 * a choice brings with it. setGroupedCoupons loads the groups, lets chooseAutomatically pick from
 * them and then drops a stay coupon that is no longer valid. The setters of the stay's coupon, its
 * promotion and the universal coupon also hand on celebration content or have running stays priced
 * again. removeCoupon writes to the store directly and has no such effect. Signing out resets
 * everything.
 */
import { Injectable, computed, inject } from '@angular/core';
import { valueOf } from '../../core/either/value-of';
import { appInjector } from '../../core/injector/app-injector';
import { UserData } from '../../core/session/user-data';
import { SignalStore } from '../../core/store/signal-store';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { Coupon, CouponGroup, CustomContent, DiscountProductType, Promotion } from '../records/coupon';
import { DiscountsRepository } from '../repositories/discounts.repository';
import { EmotionalStateService } from './emotional-state.service';

interface DiscountState {
  readonly coupons: readonly Coupon[];
  /** By partner, the best group first. */
  readonly groupedCoupons: readonly CouponGroup[];
  readonly selectedZibPassCoupon?: Coupon;
  readonly selectedZibMovingCoupon?: Coupon;
  readonly selectedUniversalCoupon?: Coupon;
  readonly selectedVehicleDebtsCoupon?: Coupon;
  readonly selectedZibPassPromotion?: Promotion;
  readonly selectedZibMovingPromotion?: Promotion;
  /** What the last chosen pay-per-stay coupon shows once the stay is paid. */
  readonly customContentsAfterCheckout?: CustomContent;
}

/**
 * Leads from a product type to the field that holds its choice. It is partial, so a type without
 * an entry is possible, and removeCoupon then does nothing.
 */
const SELECTIONS: Partial<Record<DiscountProductType, keyof DiscountState>> = {
  SUBSCRIPTION: 'selectedZibPassCoupon',
  SINGLE: 'selectedZibMovingCoupon',
  NONE: 'selectedUniversalCoupon',
  DEBTS: 'selectedVehicleDebtsCoupon',
};

/** The user's coupons, and the one chosen for each product, for this run of the app. */
@Injectable({ providedIn: 'root' })
export class DiscountStateService extends SignalStore<DiscountState> {
  private readonly celebration = inject(EmotionalStateService);
  private readonly repository = inject(DiscountsRepository);

  readonly coupons = this.select('coupons');
  readonly groupedCoupons = this.select('groupedCoupons');
  /**
   * Keeps the order of the groups: from 'vantro', 'a', 'b' it gives 'a', 'b', which makes 'a' the
   * best one below.
   */
  readonly providerCoupons = computed(() =>
    this.groupedCoupons().filter(({ partner }) => partner !== 'vantro'),
  );
  /**
   * Undefined when no group is left after the filter.
   */
  readonly bestProviderCoupons = computed(() => this.providerCoupons().at(0));

  readonly selectedZibPassCoupon = this.select('selectedZibPassCoupon');
  readonly selectedZibMovingCoupon = this.select('selectedZibMovingCoupon');
  readonly selectedUniversalCoupon = this.select('selectedUniversalCoupon');
  readonly selectedVehicleDebtsCoupon = this.select('selectedVehicleDebtsCoupon');
  readonly selectedZibPassPromotion = this.select('selectedZibPassPromotion');
  readonly selectedZibMovingPromotion = this.select('selectedZibMovingPromotion');
  readonly customContentsAfterCheckout = this.select('customContentsAfterCheckout');

  constructor() {
    super();
    inject(UserData).forgetAtSignOut(() => this.resetState());
  }

  async setCoupons(): Promise<void> {
    // A failed request empties the list, and hasCouponWithFlow then answers false for every flow.
    this.set('coupons', (await valueOf(() => this.repository.getCoupons())) ?? []);
  }

  async setGroupedCoupons(onlyProvider = false): Promise<void> {
    const groups = await valueOf(() => this.repository.getBestCouponsGrouped(onlyProvider));
    // The groups are replaced even after a failure; only the choices below depend on having an
    // answer.
    this.set('groupedCoupons', groups ?? []);
    if (!groups) return; // a lost request takes nobody's discount away

    // Flattening keeps the order, so the coupons of the best group are considered first.
    const coupons = groups.flatMap(({ userDiscounts }) => userDiscounts);
    this.chooseAutomatically(coupons);
    // Read after the automatic choice, so the coupon looked up is the new one and not the one it
    // replaced.
    const selected = this.selectedZibMovingCoupon();
    // Covers a coupon that is gone from the answer as well as one that is listed as not valid. An
    // empty list is still an answer, so it takes the choice back too.
    if (selected && !coupons.find(({ id }) => id === selected.id)?.valid) this.removeCoupon('SINGLE');
  }

  /** The first coupon of each plan that wants to be chosen by itself replaces the user's choice. */
  chooseAutomatically(coupons: readonly Coupon[]): void {
    // Validity is tested along with the rest, so an invalid coupon doesn't block the one after it:
    // of 2 (not valid), 3 and 4, all for 'SINGLE', 3 is chosen.
    const firstFor = (product: DiscountProductType): Coupon | undefined =>
      coupons.find(({ discount, valid }) => valid && discount.autoChoose && discount.productType === product);
    const zibPass = firstFor('SUBSCRIPTION');
    const zibMoving = firstFor('SINGLE');
    // Called only with a coupon found, because the setters take undefined as an order to clear the
    // choice.
    if (zibPass) this.setSelectedZibPassCoupon(zibPass);
    if (zibMoving) this.setSelectedZibMovingCoupon(zibMoving);
  }

  setSelectedZibPassCoupon(coupon?: Coupon): void {
    this.set('selectedZibPassCoupon', coupon);
  }

  setSelectedZibPassPromotion(promotion?: Promotion): void {
    this.set('selectedZibPassPromotion', promotion);
  }

  /** Chooses the coupon of the running pay-per-stay stay, or none; the stay's value follows. */
  setSelectedZibMovingCoupon(coupon?: Coupon): void {
    this.set('selectedZibMovingCoupon', coupon);
    // Without a coupon the content is empty, which leaves the celebration and the checkout
    // contents as they are.
    this.takeCustomContent(coupon?.discount.customContent ?? {});
    this.priceSingleStay(coupon);
  }

  setSelectedZibMovingPromotion(promotion?: Promotion): void {
    this.set('selectedZibMovingPromotion', promotion);
    this.celebrateWith(promotion?.customContent?.['/emotional#promotion']);
  }

  /** Good for either plan, so the running stay of either follows. */
  setSelectedUniversalCoupon(coupon?: Coupon): void {
    // Stored before either stay is asked, as the plan's stay gets no coupon passed to it.
    this.set('selectedUniversalCoupon', coupon);
    this.priceSingleStay(coupon);
    void this.pricePlanStay();
  }

  setSelectedVehicleDebtsCoupon(coupon?: Coupon): void {
    this.set('selectedVehicleDebtsCoupon', coupon);
  }

  setCustomContentsAfterCheckout(contents?: CustomContent): void {
    this.set('customContentsAfterCheckout', contents);
  }

  /** Takes the choice for a product back, and nothing else. */
  removeCoupon(product: DiscountProductType): void {
    const selection = SELECTIONS[product];
    if (selection) this.set(selection, undefined);
  }

  /**
   * Looks at what setCoupons loaded, not at the groups, so it is false until that has run.
   */
  hasCouponWithFlow({ flow }: { readonly flow: string }): boolean {
    return this.coupons().some(({ discount }) => discount.flow === flow);
  }

  resetState(): void {
    this.clear();
  }

  protected override getInitialState(): DiscountState {
    return { coupons: [], groupedCoupons: [] };
  }

  /** What a coupon doesn't bring stays as the one before it left it. */
  private takeCustomContent(content: CustomContent): void {
    this.celebrateWith(content['/emotional#coupon']);
    // Keeps a place such as '/stays-common-checkout#after-checkout' and leaves out
    // '/emotional#coupon'.
    const afterCheckout = Object.entries(content).filter(([place]) => place.endsWith('#after-checkout'));
    // Without this test an empty object would overwrite the contents of the coupon before.
    if (afterCheckout.length) this.setCustomContentsAfterCheckout(Object.fromEntries(afterCheckout));
  }

  private celebrateWith(html: string | undefined): void {
    // Only undefined counts as not brought; an empty text is passed on and replaces the earlier
    // one.
    if (html !== undefined) this.celebration.setCustomContent(html);
  }

  // Both stays are told with the coupon; their repositories and stores lead back here.

  private priceSingleStay(coupon?: Coupon): void {
    // Looked up when it is needed and not injected in a field, since the repository leads back to
    // this service and the two would wait for each other. The answer isn't awaited, so choosing a
    // coupon doesn't wait for the network.
    void appInjector.get(SinglePaymentRepository).getActiveStay({ couponId: coupon?.id });
  }

  private async pricePlanStay(): Promise<void> {
    // Imported on first use, which keeps the two modules from importing each other while they
    // load.
    const { ZibPassStayStateService } = await import('../../stays/stores/zib-pass-stay-state.service');
    await appInjector.get(ZibPassStayStateService).getActiveStay();
  }
}
