import { Park } from './park';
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

const MOST_RECENT = 20;

const isEstablishment = ({ types }: PlacePrediction): boolean => types.includes('establishment');

/**
 * The searches with this one first, newest first. Of one address, an establishment tells more than the street. A park
 * that the user went to from this place stays: the place's page tells them that they know it.
 */
export function recentSearchesWith(
  prediction: PlacePrediction,
  entries: readonly RecentSearchEntry[],
): readonly RecentSearchEntry[] {
  const { placeId: id, title: name } = prediction;
  const address = withoutPostcodeAndCountry(prediction.address);
  const former = entries.find(
    (entry) => entry.id === id || withoutPostcodeAndCountry(entry.address) === address,
  );
  const staysAsItWas =
    former && isEstablishment(former.searchData.prediction) && !isEstablishment(prediction);
  const first = staysAsItWas ? former : { id, address, name, searchData: { prediction } };
  return [first, ...entries.filter((entry) => entry !== former)].slice(0, MOST_RECENT);
}

/** The searches with the park that the user went to first, in place of the one that led to it. */
export function recentSearchesWithPark(
  park: Park,
  prediction: PlacePrediction,
  entries: readonly RecentSearchEntry[],
): readonly RecentSearchEntry[] {
  const others = entries.filter(
    ({ id, parkId, address }) =>
      id !== park.id &&
      parkId !== park.id &&
      id !== prediction.placeId &&
      withoutPostcodeAndCountry(address) !== withoutPostcodeAndCountry(park.fullAddress),
  );
  const entry = { id: park.id, address: park.street, name: park.name, searchData: { prediction } };
  return [entry, ...others.slice(0, MOST_RECENT)];
}
