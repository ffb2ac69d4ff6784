import { PlacePrediction } from './place-prediction';

/** A place that the user searched for, or a park that they went to by a search. */
export interface RecentSearchEntry {
  /** The maps provider's id of the place, or the park's id. */
  readonly id: string;
  readonly parkId?: string;
  readonly address: string;
  readonly name: string;
  /** What a tap on the entry searches again. */
  readonly searchData: { readonly prediction: PlacePrediction };
}

const POSTCODE_AND_COUNTRY = /, \d{5}-\d{3},? Bra[sz]il$/;

export function withoutPostcodeAndCountry(address: string): string {
  return address.replace(POSTCODE_AND_COUNTRY, '').trim();
}
