import { PlacePrediction } from './place-prediction';

const PLACES_KNOWN_BY_NAME = ['establishment', 'airport'];

/** Shopping centres, airports and the like: people know their name, not their street. */
export const isKnownByName = ({ types = [] }: Pick<PlacePrediction, 'types'>): boolean =>
  PLACES_KNOWN_BY_NAME.some((type) => types.includes(type));

/** How the search field names a place that was found: a shopping centre by its name, an address by its street. */
export function getDisplayAddressByPrediction(prediction?: PlacePrediction): string {
  if (!prediction) return '';
  const { title, street, address } = prediction;
  return isKnownByName(prediction) ? title || street || address : street || address || title;
}
