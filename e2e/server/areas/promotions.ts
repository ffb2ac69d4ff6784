/*
 * Hands out coupons and remembers who holds them, next to fixed answers for campaigns and referral
 * codes. A typed code or an offer id is looked up in a constant table, and `give` turns the
 * discount found into a coupon added to the caller's list. The coupon GETs then filter, group or
 * sum that list. Coupons are kept per caller, while the notification preferences are one list for
 * everybody; both start afresh when `promotions` is called again.
 */
import type { Answers, Call } from '../answers.ts';
import { Refusal, callerOf } from '../answers.ts';

interface Discount {
  readonly id: string;
  readonly title: string;
  readonly productType: 'SINGLE' | 'SUBSCRIPTION';
  readonly flow: string | null;
  /**
   * In the discounts here either `percentage` or `amount` is set and the other is null; `couponOf`
   * relies on this to name the type.
   */
  readonly percentage: number | null;
  readonly amount: number | null;
}

interface Coupon {
  readonly id: number;
  readonly valid: boolean;
  readonly discount: Discount;
}

interface Preference {
  readonly notificationGroupId: string;
  readonly notificationType: string;
  readonly enabled: boolean;
}

const offers: readonly Discount[] = [
  {
    id: 'month-free',
    title: 'Um mês grátis de zibPass',
    productType: 'SUBSCRIPTION',
    flow: 'SUBSCRIPTION_RETENTION',
    percentage: 100,
    amount: null,
  },
];

/** What a typed code brings. */
const byCode: Readonly<Record<string, Discount>> = {
  BEMVINDO: {
    id: 'welcome',
    title: 'R$ 10,00 na primeira estadia',
    productType: 'SINGLE',
    flow: 'MGM',
    percentage: null,
    amount: 1000,
  },
};

/**
 * Wraps a discount as a coupon: the discount gains the fields that are the same for all coupons,
 * and its id serves as both discount and promotion id. The 1000 of BEMVINDO makes the type
 * "amount", while the null amount of the free month makes it "percentage".
 */
function couponOf(discount: Discount, id: number): Coupon {
  const granted = {
    ...discount,
    description: discount.title,
    rules: ['Um uso por conta.'],
    type: discount.amount ? 'amount' : 'percentage',
    cycles: 1,
    monthsToCanCancel: 0,
    autoChoose: false,
    customContent: {},
  };
  const origin = { discountId: discount.id, promotionId: discount.id, status: 'NONE', expiresAt: null };
  return { ...origin, id, valid: true, discount: granted };
}

/** Coupons, which a code or an offer brings; campaigns, the loyalty programme and notification preferences. */
export const promotions = (): Answers => {
  const coupons = new Map<string, readonly Coupon[]>();
  // Setting preferences changes `enabled` in these two entries and never adds or removes one.
  let preferences: readonly (Preference & { readonly notificationTypeName: string })[] = [
    {
      notificationGroupId: 'stay',
      notificationType: 'push',
      notificationTypeName: 'Notificações no celular',
      enabled: true,
    },
    {
      notificationGroupId: 'stay',
      notificationType: 'email',
      notificationTypeName: 'E-mails',
      enabled: false,
    },
  ];

  // A caller who was given nothing yet gets an empty list, so the readers need no case of their
  // own for it.
  const couponsOf = (call: Call): readonly Coupon[] => coupons.get(callerOf(call).id) ?? [];
  // Without a `productType` in the query the whole list passes.
  const fitting = (call: Call): readonly Coupon[] =>
    couponsOf(call).filter(
      ({ discount }) => !call.query['productType'] || call.query['productType'] === discount.productType,
    );
  // Takes `undefined` for a failed lookup, so both routes share one refusal. Ids count up from 1
  // for each caller, which holds because coupons are never taken away. Nothing stops a repeat:
  // typing BEMVINDO twice gives coupons 1 and 2.
  const give = (call: Call, discount: Discount | undefined): Coupon => {
    if (!discount) throw new Refusal(404, 404, 'Cupom não encontrado');
    const held = couponsOf(call);
    const coupon = couponOf(discount, held.length + 1);
    coupons.set(callerOf(call).id, [...held, coupon]);
    return coupon;
  };

  return {
    'GET /coupon/valid': fitting,
    'GET /coupon/best-discount': fitting,
    'GET /coupon/best-discount-grouping': (call) => {
      const userDiscounts = couponsOf(call);
      // Query values are strings, hence the comparison with 'true'. A caller without coupons gets
      // no group at all instead of an empty one.
      const isWanted = userDiscounts.length > 0 && call.query['onlyProvider'] !== 'true';
      return isWanted ? [{ partner: 'vantro', logo: '', animation: '', userDiscounts }] : [];
    },
    'GET /coupon/sum-value': (call) => {
      const ofFlow = couponsOf(call).filter(({ discount }) => discount.flow === call.query['flow']);
      // A discount by percentage has a null amount and adds 0. Two BEMVINDO coupons asked for with
      // the flow "MGM" give 2000.
      const value = ofFlow.reduce((sum, { discount }) => sum + (discount.amount ?? 0), 0);
      return { availableValue: value, historicalValue: value };
    },
    'POST /coupon/code': (call) => void give(call, byCode[(call.body as { code: string }).code]),
    'POST /coupon': (call) => {
      // An id that no offer has makes `find` give undefined, which `give` refuses.
      const { discountId } = call.body as { discountId: string };
      return give(
        call,
        offers.find(({ id }) => id === discountId),
      );
    },
    'GET /promotion': ({ query }) =>
      offers
        .filter(({ flow }) => !query['flow'] || flow === query['flow'])
        .map((discount) => ({
          id: discount.id,
          title: discount.title,
          description: discount.title,
          active: true,
          whatIsGenerated: 'COUPON',
          flow: discount.flow,
          autoRedeem: false,
          autoChoose: false,
          discountId: discount.id,
          discount,
          ruleDescription: [],
        })),

    'GET /campaigns/reward-rules/values': () => ({ rewardValue: 1000 }),
    'GET /referral-codes': (call) => ({
      userId: callerOf(call).id,
      code: 'ANA12345',
      fullName: 'Ana Souza',
      type: 'user',
      active: true,
    }),

    'GET /discount/banner/kmv': () => ({ showBanner: false, name: null, discountId: '' }),
    'GET /discount/promotion/partner/kmv': () => '',
    'POST /user/register-user-informed-promotion': () => ({ userWasInformed: true }),

    'GET /notifications/preferences': () => [{ name: 'Estadias', userNotificationSettings: preferences }],
    'POST /notifications/preferences': ({ body }) => {
      // Entries are matched by `notificationType` alone. Sending just push with `enabled` false
      // turns push off and leaves e-mail as it was; the `??` lets a sent false count, where `||`
      // would drop it.
      const wanted = body as readonly Preference[];
      preferences = preferences.map((preference) => ({
        ...preference,
        enabled:
          wanted.find(({ notificationType }) => notificationType === preference.notificationType)?.enabled ??
          preference.enabled,
      }));
    },
  };
};
