/*
 * Builds the coupons that the stub backend hands out. Two constants, partners and own, hold what
 * differs between the two kinds; aCoupon joins one of them with a title, a description and rules
 * into a coupon with its nested discount and promotion. The list is built once, when the module
 * loads, and cannedCoupons clones it for each call.
 */
import {
  Coupon,
  CouponDiscount,
  DiscountBanner,
  DiscountProvider,
  Promotion,
} from '../../promotions/records/coupon';

// The backend sends more than the app reads; so do these.

const PARTNER_DISCOUNT_ID = 'desconto-do-parceiro';
/**
 * Partner coupons name this id as the next one, while the app's own coupon has null there and so
 * ends the chain.
 */
const OWN_DISCOUNT_ID = 'desconto-do-zibpass';
const OWN_RULE = 'Válido uma vez por conta.';
const PARTNER_LOGO = '/assets/icons/ds/short-logo.svg';

/**
 * Spread first into the records at several levels, so a record could still replace these values
 * with its own.
 */
const written = {
  internalEtlId: null,
  createdAt: '2025-10-06T19:41:12.632Z',
  updatedAt: '2025-10-06T19:41:12.632Z',
};

const provider: DiscountProvider = {
  ...written,
  id: 1,
  name: 'Provider de Teste',
  logo: null,
  color: null,
  animation: null,
  logoHeight: null,
  externalAuthenticator: null,
};

const banner: DiscountBanner = {
  ...written,
  id: 1,
  active: true,
  logo: PARTNER_LOGO,
  logoHeight: '16px',
  bgColor: '#FFFFFF',
  titleColor: '#D90819',
  title: 'Ative seus benefícios de parceiro',
  description: 'Dois meses de zibPass grátis ou desconto nas suas estadias avulsas.',
  descriptionColor: '#000000',
  redirectRoute: '/benefits-specific-partner',
  border: '1.5px solid #D90819',
  event: null,
  hasAction: true,
  isPublic: false,
};

/**
 * The styles are inline, but the colours come from CSS variables that must be defined wherever
 * this markup is inserted.
 */
const label = `
  <div style="display: flex; align-items: center; gap: 8px; padding: 8px 16px; border-radius: 999px; background: var(--v2-primary-20)">
    <img src="/assets/icons/gift-in-hand.svg" alt="Ícone de presente na mão" width="20" height="20" />
    <span style="overflow: hidden; color: var(--v2-primary-100); text-overflow: ellipsis; white-space: nowrap">Explorou ganhou, sua estadia sairá de graça!</span>
  </div>`;

/** The fields in which a partner's coupons differ from the app's own. */
const partners = {
  discountId: PARTNER_DISCOUNT_ID,
  nextId: OWN_DISCOUNT_ID,
  productType: 'SINGLE',
  limits: {
    minValue: 200,
    cycles: 3,
    useLimit: 10,
    monthsToCanCancel: 10,
    isGlobal: false,
    notifyDaysBeforeEnd: 1,
  },
  granted: { providerId: 1, provider, bannerId: 1, banner },
  blockedBy: ['1'],
  customContent: { '/single-payment-active-stay-details': label },
  ruleSetId: 1,
  products: [
    { id: '2', type: 'SINGLE' },
    { id: '1', type: 'SUBSCRIPTION' },
  ],
  ruleDescription: [],
} as const;

/**
 * Has the same keys as partners, because the functions below read them from either kind without
 * asking which one it is. A key added to one has to be added to the other.
 */
const own = {
  discountId: OWN_DISCOUNT_ID,
  nextId: null,
  productType: 'SUBSCRIPTION',
  limits: {
    minValue: null,
    cycles: 1,
    useLimit: 1,
    monthsToCanCancel: 0,
    isGlobal: true,
    notifyDaysBeforeEnd: 0,
  },
  granted: { providerId: null, provider: null, bannerId: null, banner: null },
  blockedBy: [],
  customContent: {},
  ruleSetId: 3,
  products: [{ id: '1', type: 'SUBSCRIPTION' }],
  ruleDescription: [
    {
      ...written,
      id: 22,
      description: OWN_RULE,
      promotionId: OWN_DISCOUNT_ID,
      default: false,
      type: null,
      priority: 1,
    },
  ],
} as const;

/**
 * A union of the two constants, so their literal values, such as 'SINGLE', stay known to the type
 * checker.
 */
type Kind = typeof partners | typeof own;
type Text = Pick<CouponDiscount, 'title' | 'description'>;

/**
 * Shared by the rule set of a promotion and by the discount, which therefore agree on these
 * fields.
 */
const everyRule = {
  active: true,
  canDuplicate: true,
  isAutoApplyDiscount: true,
  expirationType: 'DEFAULT',
  onlyForNewParks: false,
  isAllowedForFirstPark: true,
  daysToUseBeforeExpires: null,
  daysUntilCyclesEndToCancel: null,
};

/**
 * The position in the list makes the id of the link, not that of the product: for partners the
 * first entry gets id 1 and productTypeId '2', the second id 2 and productTypeId '1'.
 */
const ruleSetOf = ({ limits, products, ruleSetId: id }: Kind): object => ({
  ...written,
  ...everyRule,
  ...limits,
  id,
  startDate: null,
  endDate: null,
  productTypeForPromotion: products.map((productType, index) => ({
    ...written,
    id: index + 1,
    productTypeId: productType.id,
    ruleSetId: id,
    productType: { ...written, ...productType },
  })),
});

/**
 * The nested discount is the same for both kinds, 100 per cent on a subscription; the kind decides
 * the ids, limits, provider, banner and blocking entries around it.
 */
function promotionOf(kind: Kind, text: Text): Promotion {
  const discount = {
    id: '1',
    active: true,
    type: 'percentage',
    productType: 'SUBSCRIPTION',
    percentage: 100,
    amount: null,
    standard: true,
  } as const;
  // TypeScript does not report surplus properties that arrive through a spread, so fields the
  // record type does not declare can be carried in here.
  const more = {
    ...written,
    ruleSetId: kind.ruleSetId,
    ruleSet: ruleSetOf(kind),
    promotionBlocked: kind.blockedBy.map((id) => ({ promotionId: kind.discountId, blockedById: id })),
    discountSubscriptionPlansAllowed: [],
  };
  return {
    ...more,
    ...kind.granted,
    ...text,
    id: kind.discountId,
    active: true,
    whatIsGenerated: 'COUPON',
    flow: null,
    autoRedeem: true,
    autoChoose: true,
    termsUrl: null,
    discountId: discount.id,
    discount,
    customContent: kind.customContent,
    ruleDescription: kind.ruleDescription,
    nextPromotionId: kind.nextId,
  };
}

function discountOf(kind: Kind, text: Text, rules: readonly string[]): CouponDiscount {
  // Blocking entries come from the kind: partners yields one, with blockedById '1', and own yields
  // an empty list.
  const more = {
    ...written,
    ...everyRule,
    ...kind.limits,
    autoRedeem: true,
    productId: null,
    fixedDayToExpire: null,
    startFixedDayToExpire: null,
    userGroups: [],
    discountSubscriptionPlans: [],
    discountBlocked: kind.blockedBy.map((id) => ({ discountId: kind.discountId, blockedById: id })),
    nextDiscountId: kind.nextId,
  };
  // Later entries win over the spreads before them, so the fields written out here hold even if a
  // spread brings the same name.
  return {
    ...more,
    ...kind.granted,
    ...text,
    id: kind.discountId,
    rules,
    productType: kind.productType,
    type: 'percentage',
    percentage: 100,
    amount: null,
    flow: null,
    autoChoose: true,
    termsUrl: null,
    customContent: kind.customContent,
  };
}

/**
 * The rules are split from the text, so that they reach the discount alone. Partner coupons are
 * valid and the app's own are not; the kind is recognised by identity, so a copy of partners would
 * count as the other kind. A partner's promotion carries the test2 text, whatever title its
 * discount has.
 */
function aCoupon(
  id: number,
  kind: Kind,
  { rules = [], ...text }: Text & Partial<Pick<CouponDiscount, 'rules'>>,
): Coupon {
  const more = { userId: 'conta-de-exemplo', userRewardId: null, cpf: null };
  return {
    ...written,
    ...more,
    id,
    discountId: kind.discountId,
    promotionId: kind.discountId,
    status: 'NONE',
    valid: kind === partners,
    expiresAt: null,
    bindedAt: null,
    usedAt: null,
    discount: discountOf(kind, text, rules),
    promotion: promotionOf(kind, kind === partners ? test2 : text),
  };
}

/**
 * Has to stand above the first aCoupon call for a partner: the call reads it, and reading a const
 * before its declaration throws.
 */
const test2 = { title: 'test2', description: 'test2' };
const named = aCoupon(10301, partners, {
  title: 'Nome do cupom de parceria',
  description: 'Dois meses de zibPass grátis. Depois, R$ 79,90 por mês.',
  rules: ['Válido para novos assinantes.', 'Um uso por conta.', 'Cancele quando quiser.'],
});
/**
 * Its one rule is the same text as the description in the promotion's ruleDescription, both taken
 * from OWN_RULE.
 */
const ofThePlan = aCoupon(10276, own, {
  title: 'Primeiro mês grátis',
  description: 'O primeiro mês do zibPass por nossa conta.',
  rules: [OWN_RULE],
});

/**
 * Six entries with five different ids, since ofThePlan is in the list twice; structuredClone keeps
 * these two as one object within each copy. The first entry gets its expiry date and provider logo
 * through new objects, which leaves the provider shared by the other coupons unchanged.
 */
const coupons: readonly Coupon[] = [
  {
    ...named,
    expiresAt: '2025-10-13T19:41:12.632Z',
    discount: { ...named.discount, provider: { ...provider, logo: PARTNER_LOGO } },
  },
  ofThePlan,
  aCoupon(10326, partners, test2),
  aCoupon(10327, partners, test2),
  aCoupon(10328, partners, test2),
  ofThePlan,
];

/** A copy for each caller. */
export const cannedCoupons = (): readonly Coupon[] => structuredClone(coupons);
