import { CardFlag } from '../../payments/records/card';

/** What a charge of the statement was for. */
export enum ExtractChargeType {
  singlePayment = 'single-stay',
  zibPass = 'subscription',
  vantroPassOverdueSinglePayment = 'overdue-subscription-stays',
  corvaneStay = 'corvane-stay',
  vehicleDebt = 'vehicle-debt',
  overdueSingleStays = 'overdue-single-stays',
  corvaneTicketOverdue = 'corvane-ticket-overdue',
}

export enum ExtractDiscountType {
  percentage = 'percentage',
  amount = 'amount',
}

export enum ChargeStatus {
  canceled = 'CANCELED',
  paid = 'PAID',
  failed = 'FAILED',
}

export enum ChargeItemType {
  VEHICLE_DEBT = 'VEHICLE_DEBT',
  VEHICLE_DEBT_PROCESSING_FEE = 'VEHICLE_DEBT_PROCESSING_FEE',
  VEHICLE_CRLV = 'VEHICLE_CRLV',
  ACTIVE_SINGLE_STAY = 'ACTIVE_SINGLE_STAY',
  FAILURE_SINGLE_STAY = 'FAILURE_SINGLE_STAY',
  SUBSCRIPTION = 'SUBSCRIPTION',
  FAILURE_SUBSCRIPTION = 'FAILURE_SUBSCRIPTION',
  OVERDUE_SUBSCRIPTION_STAYS = 'OVERDUE_SUBSCRIPTION_STAYS',
  OVERDUE_SINGLE_STAYS = 'OVERDUE_SINGLE_STAYS',
  CORVANE_STAY = 'CORVANE_STAY',
  CORVANE_TICKET_OVERDUE = 'CORVANE_TICKET_OVERDUE',
}

export interface ExtractItem {
  readonly id: string;
  readonly title: string;
  readonly description: string;
  readonly type: `${ChargeItemType}`;
  readonly value: number;
  readonly interest: number;
}

/** The card that paid. */
export interface ExtractCard {
  readonly flag?: CardFlag;
  readonly lastFourDigits?: string;
}

/** What the backend sends of a charge and the statement takes as it is. */
export interface ExtractDetails {
  /** A `ChargeStatus`; vehicle debts know further ones, such as "PENDING". */
  readonly status: string;
  readonly type: `${ExtractChargeType}`;
  /** In cents. */
  readonly value: number;
  /** The invoice; absent until it is issued. */
  readonly paymentReceiptUrl?: string;
  readonly title?: string;
  readonly description?: string;
  readonly licensePlate?: string;
  readonly installments?: number;
  /** Within so many hours after the payment a vehicle debt should be settled. */
  readonly expectedProcessingLimitInHours?: number;
  /** How many payments of vehicle debts have come how far. */
  readonly paymentRequestProgress?: {
    readonly success: number;
    readonly error: number;
    readonly inProgress: number;
  };
  readonly items?: readonly ExtractItem[];
  readonly card?: ExtractCard;
}

/** One charge as the statement shows it. */
export interface ExtractEntry extends ExtractDetails {
  /** Also where the next page of the statement begins. */
  readonly id: string;
  readonly park: { readonly name: string; readonly address: string };
  readonly ticket?: string;
  /** "dd/MM/yyyy - HH:mm" on the clock of São Paulo. */
  readonly paymentDateTime: string;
  /** "04 de Maio de 2022": the same for all entries of a day, which are grouped by it. */
  readonly paymentDateFormatted: string;
  readonly stayedTime?: string;
  /** The means of payment in words, and its icon. */
  readonly paymentType: { readonly visibleInfo: string; readonly flag?: CardFlag | 'chip' };
  readonly discount?: {
    readonly description: string;
    readonly discountType: `${ExtractDiscountType}`;
    readonly percentValue?: number;
    /** In cents. */
    readonly currencyValue?: number;
  };
}

export interface ExtractPage {
  readonly isThereNextPage: boolean;
  readonly extract: readonly ExtractEntry[];
}

const STAYS: readonly ExtractEntry['type'][] = ['single-stay', 'overdue-subscription-stays', 'corvane-stay'];

export function lastStaysOf(extract: readonly ExtractEntry[], numberOfItems: number): ExtractEntry[] {
  return extract.filter(({ type }) => STAYS.includes(type)).slice(0, numberOfItems);
}
