/** The products that a discount applies to; "NONE" is the universal coupon, good for any of them. */
export type DiscountProductType =
  'SUBSCRIPTION' | 'SINGLE' | 'NONE' | 'DEBTS' | 'FEE' | 'IPVA' | 'LICENCIAMENTO' | 'MULTA';

export type DiscountValueType = 'percentage' | 'amount';

/** The partner that grants a discount. */
export interface DiscountProvider {
  readonly id: number;
  readonly name: string;
  readonly logo: string | null;
  /** Hex digits without "#". */
  readonly color: string | null;
  readonly animation?: string | null;
  readonly logoHeight?: string | null;
  readonly externalAuthenticator?: string | null;
}

export interface DiscountBanner {
  readonly id: number;
  readonly active: boolean;
  readonly logo: string;
  readonly logoHeight?: string | null;
  readonly bgColor: string;
  readonly titleColor: string;
  readonly title: string;
  readonly description: string;
  readonly descriptionColor: string;
  readonly redirectRoute: string;
  readonly border: string;
  readonly event?: string | null;
  readonly hasAction: boolean;
  readonly isPublic: boolean;
}

/** HTML fragments of the backend by the page, or the place on a page, that shows them. */
export type CustomContent = Readonly<Record<string, string>>;

/** What a coupon grants. Records of discounts are the backend's own, passed on unchanged. */
export interface CouponDiscount {
  readonly id: string;
  readonly title: string;
  readonly description: string;
  readonly rules: readonly string[];
  readonly productType: DiscountProductType;
  readonly type: DiscountValueType;
  /** 0 to 100. */
  readonly percentage: number | null;
  /** In cents. */
  readonly amount: number | null;
  /** Months of the plan that it covers. */
  readonly cycles: number | null;
  readonly monthsToCanCancel: number | null;
  /** The campaign it belongs to; free text of the backend. */
  readonly flow: string | null;
  /** The app chooses it by itself while it is valid. */
  readonly autoChoose: boolean;
  readonly termsUrl?: string | null;
  readonly provider?: DiscountProvider | null;
  readonly banner?: DiscountBanner | null;
  readonly customContent?: CustomContent | null;
}

/** A discount bound to the user. */
export interface Coupon {
  readonly id: number;
  readonly discountId: string;
  readonly promotionId?: string;
  readonly status: string;
  /** ISO text; null never ends. */
  readonly expiresAt: string | null;
  readonly usedAt?: string | null;
  readonly bindedAt?: string | null;
  readonly createdAt: string | null;
  readonly updatedAt: string | null;
  readonly discount: CouponDiscount;
  readonly promotion?: Promotion;
  /** False: listed, but not to be used now. */
  readonly valid: boolean;
}

/** An offer not yet bound to the user; the backend turns it into a coupon on request. */
export interface Promotion {
  readonly id: string;
  readonly active: boolean;
  readonly title: string;
  readonly description: string;
  readonly whatIsGenerated: 'COUPON';
  readonly flow: string | null;
  readonly autoRedeem: boolean;
  readonly autoChoose: boolean;
  readonly termsUrl?: string | null;
  readonly discountId: string;
  readonly discount: Pick<CouponDiscount, 'id' | 'productType' | 'type' | 'percentage' | 'amount'>;
  readonly provider?: DiscountProvider | null;
  readonly banner?: DiscountBanner | null;
  readonly customContent?: CustomContent | null;
  readonly ruleDescription: readonly { readonly description: string }[];
  readonly nextPromotionId?: string | null;
}

/** The coupons that one partner grants. */
export interface CouponGroup {
  /** The partner's name; "vantro" for the app's own coupons. */
  readonly partner: string;
  readonly logo: string;
  /** The address of the animation that welcomes to the partner's benefits. */
  readonly animation: string;
  readonly userDiscounts: readonly Coupon[];
}

/** What the coupons of one campaign are worth, in cents. */
export interface CouponValueSum {
  /** Still to be used. */
  readonly availableValue: number;
  /** Earned since the start. */
  readonly historicalValue: number;
}
