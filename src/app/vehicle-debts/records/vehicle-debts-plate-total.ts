/** One plate of the user with the sum of its open debts. */
export interface VehicleDebtsPlateTotal {
  readonly id: string;
  readonly plate: string;
  readonly brandModel: string;
  /** In cents. */
  readonly total: number;
}
