/** A past stay under the plan, written out in the phone's time zone. */
export interface StayHistoryItem {
  readonly id: string;
  readonly parkId: string;
  readonly descriptionPark: string;
  readonly dateStay: string;
  readonly hourCheckin: string;
  readonly hourCheckout: string;
  readonly stayDuration: string;
}

export interface StayHistoryPage {
  /** There are more pages. */
  readonly nextPage: boolean;
  readonly stays: readonly StayHistoryItem[];
}
