export interface SubscriptionPlanInstallment {
  readonly id: string;
  readonly installments: number;
  /** In cents. */
  readonly installmentValue: number;
  /** A fraction: 0.1 is ten percent. */
  readonly discountPercentage?: number | null;
}

/** A free period that comes with a plan. */
export interface SubscriptionPlanBonus {
  readonly id?: string;
  /** "FREE_TRIAL" is the one that the app acts on. */
  readonly planBonusType: string;
  readonly howMuchTime: number;
  readonly periodType: 'MONTH' | 'YEAR' | 'DAY';
}

/** A plan on offer, as the backend sends it. Money is cents. */
export interface SubscriptionPlan {
  readonly id: string;
  readonly name?: string;
  /** 1 for the monthly plan, 12 for the annual one. */
  readonly months: number;
  readonly value: number;
  readonly averageSavings: number;
  /** What the annual plan saves over the monthly one, in percent. */
  readonly averageSavingsPlanPercentage: number;
  /** In how many parts the subscription is paid. */
  readonly installments: number;
  readonly subscriptionPlanInstallments?: readonly SubscriptionPlanInstallment[] | null;
  readonly subscriptionPlanBonus?: readonly SubscriptionPlanBonus[] | null;
  readonly maxStayTimeMinutes?: number;
  /** HTML. */
  readonly rules?: string;
  readonly canBePaused?: boolean;
}
