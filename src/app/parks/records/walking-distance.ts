import { Position } from './position';

export interface RoutePoint {
  readonly lat: number;
  readonly lng: number;
}

/** The way on foot between two points. */
export interface WalkingDistance {
  /** Metres. */
  readonly totalDistance: number;
  readonly path: {
    readonly bounds: { readonly northeast: RoutePoint; readonly southwest: RoutePoint };
    /** The route's points in order. */
    readonly steps: readonly RoutePoint[];
  };
}

/** A park within walking reach of a destination. */
export interface NearbyPark {
  readonly id: string;
  readonly position: Position;
  /** Metres in a straight line. */
  readonly straightDistance: number;
  readonly walkingDistance: WalkingDistance;
}
