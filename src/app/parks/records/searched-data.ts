/*
 * Reduces the parameters of a map move to the place it went to, copying the coordinates as they
 * come.
 */
import { MapUpdateParams } from './map-update-params';
import { PlacePrediction } from './place-prediction';

/** The place that the map was last sent to. */
export interface SearchedData {
  /**
   * Either coordinate may be absent or a string, so check and convert before calculating with it.
   */
  readonly position: {
    readonly latitude?: number | string;
    readonly longitude?: number | string;
  };
  /**
   * The prediction's street, or the address when there is no prediction or its street is empty.
   */
  readonly title?: string;
  readonly address?: string;
  readonly prediction?: PlacePrediction;
}

export const searchedDataOf = ({
  goToLocationLat,
  goToLocationLng,
  address,
  prediction,
}: MapUpdateParams): SearchedData => ({
  position: { latitude: goToLocationLat, longitude: goToLocationLng },
  title: prediction?.street || address,
  address,
  prediction,
});
