import { PlacePrediction } from '../../../parks/records/place-prediction';

const PLACES_KNOWN_BY_NAME = ['establishment', 'airport'];

/** How the search field names a place that was found: a shopping centre by its name, an address by its street. */
export function getDisplayAddressByPrediction(prediction?: PlacePrediction): string {
  if (!prediction) return '';
  const { types = [], title, street, address } = prediction;
  const isKnownByName = PLACES_KNOWN_BY_NAME.some((type) => types.includes(type));
  return isKnownByName ? title || street || address : street || address || title;
}
