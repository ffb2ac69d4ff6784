/*
 * Describes the backend's price tables and converts them into the app's `PriceList`, renaming
 * fields so that the unit shows in the name.
 */
import { PriceList } from '../records/price-list';

/** A price table as the backend sends it; amounts are in cents. */
export interface PriceListApiRecord {
  readonly id: string;
  readonly parkId: string;
  readonly yardId: string;
  /**
   * Null and missing both become undefined; the title ends up as the list's `description`.
   */
  readonly accessInstructionTitle?: string | null;
  readonly accessInstructionDescription?: string | null;
  readonly priceList: readonly {
    readonly description: string;
    readonly value: number;
    readonly discountList?: readonly {
      readonly description: string;
      readonly discountAmount: number;
      readonly finalValue: number;
    }[];
  }[];
  readonly discount?: { readonly type: string; readonly value: number };
}

/**
 * Amounts aren't recalculated: a `value` of 1500 becomes `valueInCents` 1500. Without a
 * `discountList` an entry gets an empty array, so readers can loop over it unchecked. `parkId` and
 * `yardId` are dropped.
 */
export function priceListsFromApi(answer: { readonly data: readonly PriceListApiRecord[] }): PriceList[] {
  return answer.data.map((table) => ({
    id: table.id,
    description: table.accessInstructionTitle ?? undefined,
    detailedDescription: table.accessInstructionDescription ?? undefined,
    priceList: table.priceList.map(({ description, value, discountList }) => ({
      description,
      valueInCents: value,
      discount: (discountList ?? []).map((discount) => ({
        description: discount.description,
        discountAmountInCents: discount.discountAmount,
        finalValueInCents: discount.finalValue,
      })),
    })),
    discount: table.discount ?? undefined,
  }));
}
