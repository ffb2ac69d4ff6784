import { PlacePrediction } from './place-prediction';
import { Position } from './position';

/** Where the map is to go. */
export interface MapUpdateParams {
  /** Degrees. */
  readonly goToLocationLat: number | string;
  readonly goToLocationLng: number | string;
  readonly address: string;
  readonly prediction: PlacePrediction;
  readonly zoom?: number;
  /** Goes there without a loading overlay. */
  readonly noLoading?: boolean;
}

/** Where the map last went. */
export interface SearchedData {
  readonly position: Position;
  readonly title: string;
  readonly address: string;
  readonly prediction: PlacePrediction;
}
