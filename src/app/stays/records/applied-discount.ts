/** A discount that the backend counted into a stay's value. */
export interface AppliedDiscount {
  /** "PARK" for the park's own discount, "COUPON" for the user's. */
  readonly type: string;
  readonly percentage: number;
  /** In cents. */
  readonly calculatedAmount: number;
  readonly description: string;
}
