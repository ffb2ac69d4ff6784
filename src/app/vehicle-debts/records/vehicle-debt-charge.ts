export type VehicleDebtChargeStatus = 'PENDING' | 'PROCESSING' | 'PAID' | 'FAILURE';
export type VehicleDebtItemPaymentStatus = 'PENDING' | 'PROCESSING' | 'FINISHED' | 'ERROR';

export interface VehicleDebtChargeItem {
  readonly title: string;
  readonly description: string;
  readonly dueDate: Date;
  readonly infractionDate?: Date;
  /** The state traffic department's proof of payment. */
  readonly detranInfo?: { readonly nsu?: string; readonly detranAuthentication?: string };
  readonly paymentStatus: VehicleDebtItemPaymentStatus;
  /** In cents. */
  readonly value: number;
  /** In cents. */
  readonly interest: number;
  readonly errorMessage?: string;
  readonly expectedProcessingLimitInHours: number;
}

/** One payment of vehicle debts, as its receipt shows it. */
export interface VehicleDebtCharge {
  readonly requestDate: Date;
  readonly plate: string;
  readonly status: VehicleDebtChargeStatus;
  readonly failureDetails?: string;
  readonly expectedProcessingLimitInHours: number;
  /** In cents. */
  readonly value: number;
  readonly installments: number;
  readonly paymentMethod: 'card' | 'pix';
  readonly card?: { readonly flag: string; readonly lastFourDigits: string };
  readonly items: readonly VehicleDebtChargeItem[];
}
