/*
 * Turns the backend's card record into the app's own card, with plain defaults for what may be
 * absent.
 */
import { CARD_FLAGS, Card } from '../records/card';

/** A card as the backend sends it. */
export interface CardApiRecord {
  readonly id: string;
  readonly holderName?: string;
  readonly type: string;
  readonly favorite: boolean;
  readonly lastFourdigits: string;
  /** MM/YYYY */
  readonly validity: string;
  readonly flag?: string;
}

export function cardFromApi(record: CardApiRecord): Card {
  // "03/2027" gives month 3 and year 2027; without a slash the year stays empty and parses to NaN.
  const [month = '', year = ''] = record.validity.split('/');
  return {
    id: record.id,
    holderName: record.holderName ?? '',
    type: record.type,
    favorite: record.favorite,
    lastFourDigits: record.lastFourdigits,
    expiryMonth: Number.parseInt(month, 10),
    expiryYear: Number.parseInt(year, 10),
    flag: CARD_FLAGS.find((flag) => flag === record.flag?.toLowerCase()) ?? 'generic',
  };
}
