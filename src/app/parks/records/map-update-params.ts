import { PlacePrediction } from './place-prediction';

/** Where a search wants the map to go. Without coordinates the map just shows. */
export interface MapUpdateParams {
  /** In degrees; some callers have them as text. */
  readonly goToLocationLat?: number | string;
  readonly goToLocationLng?: number | string;
  readonly address?: string;
  /** What the user chose; it carries the park when the place is one. */
  readonly prediction?: PlacePrediction;
  /** The search finds the zoom that fits by itself. */
  readonly zoom?: number;
  /** No overlay while the search runs. */
  readonly noLoading?: boolean;
}
