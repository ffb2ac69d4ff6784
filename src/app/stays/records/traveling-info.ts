/** When the driver of a running stay said that they would be back. */
export interface TravelingInfo {
  readonly stayId: string;
  /** Milliseconds since the epoch; absent when they would rather not say. */
  readonly arrivalDate?: number;
}
