/*
 * Turns the stays that ended during this run into the records that the history and the savings
 * summary are read from. StubState collects the FinishedStay entries; pastStayOf converts one of
 * them, and summaryOf adds up the whole list. The timestamps are in milliseconds.
 */
import { Park } from '../../parks/records/park';
import { StayType } from '../../stays/records/stay-type';
import { PastStayApiRecord } from '../../subscription/wire/stay-history-item';
import { StaysSummaryApiRecord } from '../../subscription/wire/stays-summary-from-api';

/** A stay of this run that is over. */
export interface FinishedStay {
  readonly type: StayType;
  readonly id: string;
  readonly park: Park;
  readonly checkinTimestamp: number;
  readonly checkoutTimestamp: number;
  /**
   * For a plan stay its subscriptionSavingsValue, for a single stay the discount on its price.
   */
  readonly savedInCents: number;
}

export function pastStayOf({
  id,
  park,
  checkinTimestamp,
  checkoutTimestamp,
}: FinishedStay): PastStayApiRecord {
  const description = `${park.code} - ${park.name}`;
  return { _id: id, parkId: park.id, park: { description }, checkinTimestamp, checkoutTimestamp };
}

export function summaryOf(stays: readonly FinishedStay[]): StaysSummaryApiRecord {
  const sum = (amountOf: (stay: FinishedStay) => number): number =>
    stays.reduce((total, stay) => total + amountOf(stay), 0);
  // The current time is among the candidates, so an empty list gives now. Without it the minimum
  // would be Infinity, and toISOString throws on such a date.
  const firstUse = Math.min(Date.now(), ...stays.map(({ checkinTimestamp }) => checkinTimestamp));
  return {
    totalValue: sum(({ savedInCents }) => savedInCents),
    totalHoursSpent: sum(({ checkinTimestamp, checkoutTimestamp }) => checkoutTimestamp - checkinTimestamp),
    totalStaysQty: stays.length,
    firstUseDate: new Date(firstUse).toISOString(),
  };
}
