/**
 * Wraps a length in metres, so the unit travels with it.
 */
export class Distance {
  constructor(readonly distanceInMeters: number) {}

  inMeters(): number {
    return this.distanceInMeters;
  }
}
