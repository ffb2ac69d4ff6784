/** A park that a driver would like to see in the network. */
export interface ParkSuggestion {
  readonly address: string;
  readonly state: string;
  readonly city: string;
  readonly county: string;
  readonly lat: number;
  readonly lon: number;
  readonly placeId: string;
}
