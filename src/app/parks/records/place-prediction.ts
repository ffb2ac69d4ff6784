import { Park } from './park';
import { Position } from './position';

/** An address or place that the search offers, or the details of one. */
export interface PlacePrediction {
  readonly address: string;
  readonly placeId: string;
  readonly street: string;
  /** The maps provider's own words: "establishment", "airport", … */
  readonly types: readonly string[];
  /** The main text shown. */
  readonly title: string;
  /** The secondary text shown. */
  readonly description: string;
  /** The partner park at that address. */
  readonly park?: Park;
  /** What the user typed to find it. */
  readonly userSearchInput?: string;
  /** Known once the place's details were asked for. */
  readonly position?: Position;
}
