/*
 * Three subscription plans are on offer, for 1, 3 and 12 months, each with its own instalment
 * options. Just the monthly plan can be paused and brings a bonus, a free trial of one month. The
 * options are spread from a shared base, so they all show the same instalment value, which does
 * not follow from the plan's price or the number of instalments.
 */
import { SubscriptionPlan } from '../../subscription/records/subscription-plan';

/**
 * Each option adds its own id, and no id recurs across the plans.
 */
const option = { installmentValue: 1234 };
const TRY_NOW = 'Teste agora, cancele sem pagar nada';

/** The plans on offer. */
export const fakePlans: readonly SubscriptionPlan[] = [
  {
    id: '1',
    name: 'Assinatura mensal',
    months: 1,
    value: 10000,
    maxStayTimeMinutes: 180,
    averageSavings: 190,
    averageSavingsPlanPercentage: 0,
    rules: TRY_NOW,
    canBePaused: true,
    installments: 1,
    subscriptionPlanInstallments: [
      { ...option, id: '1', installments: 1, discountPercentage: 0.05 },
      { ...option, id: '2', installments: 5, discountPercentage: 0 },
    ],
    subscriptionPlanBonus: [{ howMuchTime: 1, periodType: 'MONTH', planBonusType: 'FREE_TRIAL' }],
  },
  {
    id: '2',
    name: 'Assinatura trimestral',
    months: 3,
    value: 12000,
    maxStayTimeMinutes: 60,
    averageSavings: 2280,
    averageSavingsPlanPercentage: 0,
    rules: TRY_NOW,
    canBePaused: false,
    installments: 1,
    subscriptionPlanInstallments: [
      { ...option, id: '4', installments: 4, discountPercentage: 0.05 },
      { ...option, id: '5', installments: 4, discountPercentage: 0 },
    ],
    subscriptionPlanBonus: [],
  },
  {
    id: '3',
    name: 'Assinatura Anual',
    months: 12,
    value: 10000,
    maxStayTimeMinutes: 10,
    averageSavings: 190,
    averageSavingsPlanPercentage: 0,
    rules: 'maluco',
    canBePaused: false,
    installments: 1,
    subscriptionPlanInstallments: [{ ...option, id: '3', installments: 1, discountPercentage: 0.05 }],
    subscriptionPlanBonus: [],
  },
];
