/**
 * Plain coordinates in degrees, and a box given by two opposite corners, for passing places
 * between map code without a map library's own classes.
 */
export interface MapPoint {
  readonly lat: number;
  readonly lng: number;
}

export interface MapBounds {
  readonly southwest: MapPoint;
  readonly northeast: MapPoint;
}
