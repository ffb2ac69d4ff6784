/*
 * Keeps one subscription, which is bought, changed and cancelled through the routes. `buy` writes
 * a whole new record into `held`, and the other changes go through `change`, which lays a few
 * fields over it and refuses when nothing was bought. The record is shared by all callers of one
 * `subscription()` and is never removed: cancelling just marks it. The plans are constants, shaped
 * once when the module loads.
 */
import type { Answers } from '../answers.ts';
import { Refusal, callerOf } from '../answers.ts';

interface Purchase {
  readonly productId: string;
  readonly cardId: string;
}

/**
 * A month counts as 30 days, whatever the calendar says.
 */
const MONTH_MS = 30 * 24 * 60 * 60 * 1000;

/**
 * The short entries are widened by the `map` below, which moves `installmentValue` into a nested
 * payment option and gives the 12-month plan a savings percentage of 17 and the other 0.
 */
const plans = [
  {
    id: 'monthly',
    name: 'Assinatura mensal',
    months: 1,
    value: 7990,
    installments: 1,
    installmentValue: 7990,
  },
  {
    id: 'annual',
    name: 'Assinatura anual',
    months: 12,
    value: 6658,
    installments: 12,
    installmentValue: 6658,
  },
].map(({ installmentValue, ...plan }) => ({
  ...plan,
  averageSavings: 12000,
  averageSavingsPlanPercentage: plan.months === 12 ? 17 : 0,
  subscriptionPlanInstallments: [
    { id: `${plan.id}-option`, installments: plan.installments, installmentValue, discountPercentage: 0 },
  ],
  subscriptionPlanBonus: [],
}));

/** The driver's plan, which is bought, paused and cancelled as asked. */
export const subscription = (): Answers => {
  let held: Record<string, unknown> | undefined;

  // Gives back the merged record, so a route can answer with it or read a field from it, as the
  // cancellation does with `validUntil`. An empty change still checks that a subscription exists.
  // A field set to undefined, such as `dateToPause` on resuming, is left out of the JSON.
  const change = (changes: object): Record<string, unknown> => {
    if (!held) throw new Refusal(404, 23, 'Assinatura não encontrada');
    return (held = { ...held, ...changes });
  };
  // Serves both the first purchase and a change of plan. Since it replaces the record instead of
  // merging, an earlier pause or cancellation is gone afterwards and the period starts again from
  // now.
  const buy = ({ cardId, productId }: Purchase): void => {
    // An unknown product falls back to the monthly plan, while `productId` in the record stays as
    // it was sent.
    const subscriptionPlan = plans.find(({ id }) => id === productId) ?? plans[0];
    const validUntil = new Date(Date.now() + MONTH_MS).toISOString();
    held = {
      id: 'subscription-1',
      cardId,
      productId,
      subscriptionPlan,
      validUntil,
      nextCycleDate: validUntil,
      value: subscriptionPlan?.value,
      valueWithDiscount: subscriptionPlan?.value,
      invoices: [],
      active: true,
      canceled: false,
      paused: false,
      currentPaymentStatus: 'PAID',
      startAt: new Date().toISOString(),
    };
  };

  return {
    'GET /subscriptions': (call) => {
      callerOf(call);
      return held ?? {};
    },
    'GET /subscriptions/plans': () => plans,
    'POST /subscriptions': ({ body }) => buy(body as Purchase),
    'PATCH /subscriptions/plans': ({ body }) => buy(body as Purchase),
    'PATCH /subscriptions/react': ({ body }) =>
      change({ cardId: (body as Purchase).cardId, canceled: false }),
    'PATCH /subscriptions/card': ({ body }) => change({ cardId: (body as Purchase).cardId }),
    'PATCH /subscriptions/:id/pause': () => change({ paused: true, dateToPause: new Date().toISOString() }),
    'PATCH /subscriptions/:id/resume': () => change({ paused: false, dateToPause: undefined }),
    'PATCH /subscriptions/:id/discount': () => change({}),
    'DELETE /subscriptions': () => ({ inactivationDueDate: change({ canceled: true })['validUntil'] }),
    'GET /invoice/charge/value': () => ({ installmentValue: 7990, subscriptionPlanValue: 7990, total: 7990 }),
    'POST /invoice/charge': () => change({ currentPaymentStatus: 'PAID' }),
  };
};
