/*
 * Supplies the subscription pages of a canned start with a plan in use, a stay history and a
 * summary. The subscription and the summary are functions because they hold the current time,
 * while the history is constant. Within the subscription, the start, validity and pause move with
 * the clock, and the next cycle and the invoices are fixed.
 */
import { addMonths } from 'date-fns/addMonths';
import { StayHistoryItem } from '../../subscription/records/stay-history';
import { StaysSummary } from '../../subscription/records/stays-summary';
import { SubscriptionInfo } from '../../subscription/records/subscription-info';
import { SubscriptionPlan } from '../../subscription/records/subscription-plan';

/**
 * Separate from the plans on offer, none of which has its id. Its single instalment option repeats
 * the plan's id.
 */
const plan: SubscriptionPlan = {
  id: 'sdfgfdgfdgdfgfdg',
  name: 'Assinatura mensal',
  months: 1,
  value: 5000,
  maxStayTimeMinutes: 120,
  averageSavings: 190,
  averageSavingsPlanPercentage: 0,
  rules: 'Teste agora, cancele sem pagar nada',
  canBePaused: true,
  installments: 1,
  subscriptionPlanInstallments: [
    { id: 'sdfgfdgfdgdfgfdg', installments: 10, installmentValue: 5000, discountPercentage: 50 },
  ],
  subscriptionPlanBonus: [{ howMuchTime: 1000, periodType: 'DAY', planBonusType: 'FREE_TRIAL' }],
};

/** The plan of a canned start: active and paused at once, so that the pages of both can be looked at. */
export function cannedSubscription(): SubscriptionInfo {
  // One instant serves as start, validity and beginning of the pause, which lasts a calendar
  // month. Where the next month is shorter, addMonths takes its last day, so 31 January gives 28
  // or 29 February.
  const now = new Date();
  return {
    id: 'Subscription123',
    productId: 'productId123',
    cardId: 'cardId123',
    status: 'active',
    monthlyPaymentStatus: 'processed',
    value: 5990,
    valueWithDiscount: 4466,
    startedAt: now.toISOString(),
    validUntil: now,
    paused: true,
    dateToPause: now,
    pauseUntilDate: addMonths(now, 1).toISOString(),
    isFreeTrial: false,
    isScheduledUpgrade: false,
    dateToBeAbleToCancel: null,
    nextCycleDate: '2024-11-25T03:00:00Z',
    invoices: [
      { date: '2024-10-25T03:00:00Z', value: 5990, paid: true },
      { date: '2024-11-25T03:00:00Z', value: 5990, paid: false },
    ],
    pendingInstallmentsProgress: [{ date: now.toISOString(), value: 10000, paid: true }],
    subscriptionPlan: plan,
  };
}

/**
 * The ids come from the index and run from 001 to 004, so they stay distinct although day 07
 * occurs twice.
 */
export const cannedStayHistory: readonly StayHistoryItem[] = ['08', '07', '07', '09'].map((day, index) => ({
  id: `00${index + 1}`,
  parkId: `00${index + 1}`,
  descriptionPark: '178 - Estacionamento Alameda',
  dateStay: `${day} de julho de 2022`,
  hourCheckin: '11:51',
  hourCheckout: '11:59',
  stayDuration: '00h07',
}));

export function cannedStaysSummary(): StaysSummary {
  return {
    value: 15794,
    hoursSpent: 111468758,
    hoursSpentFormatted: '10 horas',
    totalStaysQty: 30,
    firstUseDate: new Date(),
  };
}
