export interface PriceDiscount {
  readonly description: string;
  readonly discountAmountInCents: number;
  readonly finalValueInCents: number;
}

/** One row: a period and its price, without and with the Vantro discount. */
export interface PriceListEntry {
  readonly description: string;
  readonly valueInCents: number;
  readonly discount: readonly PriceDiscount[];
}

/** One price table of a park. A park with several yards has several; screens show the first. */
export interface PriceList {
  readonly id: string;
  /** Title and text of how to get into the yard. */
  readonly description?: string;
  readonly detailedDescription?: string;
  readonly priceList: readonly PriceListEntry[];
  /** The park's discount; `value` is a percentage. */
  readonly discount?: { readonly type: string; readonly value: number };
}

/** As the device keeps it: with the park that it was asked for. */
export interface OfflinePriceList extends PriceList {
  readonly parkId?: string;
}

/** What the first hour costs, by park id. */
export type FirstHourPrices = Readonly<Record<string, number>>;
