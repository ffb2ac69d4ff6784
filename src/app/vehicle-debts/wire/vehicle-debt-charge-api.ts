/*
 * Describes a vehicle debts payment in the backend's format and converts it to the app's record.
 * The wire types reuse the record types and replace just the fields that differ, so a field added
 * to the records is expected from the backend too, but it must also be copied in the functions
 * below.
 */
import { VehicleDebtCharge, VehicleDebtChargeItem } from '../records/vehicle-debt-charge';

type ApiDate = string | number;

export interface VehicleDebtChargeItemApiRecord extends Omit<
  VehicleDebtChargeItem,
  'dueDate' | 'infractionDate'
> {
  /**
   * Text or a number, since the Date constructor takes both; it reads a number as milliseconds
   * since 1970.
   */
  readonly dueDate: ApiDate;
  readonly infractionDate?: ApiDate | null;
}

/** A payment of vehicle debts as the backend sends it. */
export interface VehicleDebtChargeApiRecord extends Omit<
  VehicleDebtCharge,
  'requestDate' | 'plate' | 'paymentMethod' | 'card' | 'items'
> {
  readonly payDate: ApiDate;
  readonly licensePlate: string;
  readonly paymentMethod: string;
  readonly card?: VehicleDebtCharge['card'] | null;
  readonly items: readonly VehicleDebtChargeItemApiRecord[];
}

/**
 * A null or absent infractionDate leaves the key out. Passing null to Date would give 1 January
 * 1970 instead of no date.
 */
const toItem = (item: VehicleDebtChargeItemApiRecord): VehicleDebtChargeItem => ({
  title: item.title,
  description: item.description,
  dueDate: new Date(item.dueDate),
  ...(item.infractionDate ? { infractionDate: new Date(item.infractionDate) } : {}),
  detranInfo: item.detranInfo,
  paymentStatus: item.paymentStatus,
  value: item.value,
  interest: item.interest,
  errorMessage: item.errorMessage,
  expectedProcessingLimitInHours: item.expectedProcessingLimitInHours,
});

/**
 * Renames payDate to requestDate and licensePlate to plate. Only 'credit_card' becomes 'card', any
 * other method becomes 'pix', and a null card becomes undefined to fit the optional field.
 */
export function toVehicleDebtCharge(record: VehicleDebtChargeApiRecord): VehicleDebtCharge {
  return {
    requestDate: new Date(record.payDate),
    plate: record.licensePlate,
    status: record.status,
    failureDetails: record.failureDetails,
    expectedProcessingLimitInHours: record.expectedProcessingLimitInHours,
    value: record.value,
    installments: record.installments,
    paymentMethod: record.paymentMethod === 'credit_card' ? 'card' : 'pix',
    card: record.card ?? undefined,
    items: record.items.map(toItem),
  };
}
