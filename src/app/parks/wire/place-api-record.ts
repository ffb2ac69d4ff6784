import { Park } from '../records/park';
import { PlacePrediction } from '../records/place-prediction';
import { Position } from '../records/position';

/** An entry of the maps provider's autocompletion. */
export interface PredictionApiRecord {
  readonly place_id: string;
  readonly description: string;
  readonly types: readonly string[];
  readonly terms: readonly { readonly value: string }[];
  readonly structured_formatting: {
    readonly main_text: string;
    /** A country has none, and stands among the cities whose names begin like its own. */
    readonly secondary_text?: string;
  };
}

/** The maps provider's details of a place. */
export interface PlaceApiRecord {
  readonly place_id: string;
  readonly name: string;
  readonly formatted_address: string;
  readonly types: readonly string[];
  readonly geometry: { readonly location: { readonly lat: number; readonly lng: number } };
}

/** Throws for an entry that lacks a part. */
export function predictionFromApi(
  {
    place_id,
    description,
    types,
    terms,
    structured_formatting: { main_text, secondary_text = '' },
  }: PredictionApiRecord,
  parkAt: (address: string) => Park | undefined,
): PlacePrediction {
  const street = terms[types.includes('establishment') ? 1 : 0];
  if (!street) throw new Error('The place has no street');
  return {
    title: main_text,
    description: secondary_text.replace(',Brasil', '').replace(', Brasil', '').trim(),
    placeId: place_id,
    address: description,
    types,
    street: street.value,
    park: parkAt(description),
  };
}

export function placeFromApi(place: PlaceApiRecord): PlacePrediction {
  const { lat, lng } = place.geometry.location;
  const address = place.formatted_address;
  return {
    address,
    street: address,
    placeId: place.place_id,
    types: place.types,
    title: place.name,
    // The blank after the dropped comma stays.
    description: address.split(',').slice(0, 2).join('').trim(),
    position: new Position({ latitude: lat, longitude: lng }),
  };
}
