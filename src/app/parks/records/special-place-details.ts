import { Park } from './park';
import { Position } from './position';

/** A place, such as an airport, for which the backend recommends parks. */
export interface SpecialPlaceDetails {
  readonly address: string;
  readonly displayPathOnApp: boolean;
  readonly distanceLimitMeters: number;
  readonly name: string;
  readonly placeId: string;
  readonly position: Position;
  readonly recommendedParks: readonly Park[];
}
