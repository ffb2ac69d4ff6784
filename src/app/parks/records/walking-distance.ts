import { MapBounds, MapPoint } from '../../core/device/map/map-point';
import { Position } from './position';

/** The way on foot between two points. */
export interface WalkingDistance {
  /** Metres. */
  readonly totalDistance: number;
  readonly path: {
    readonly bounds: MapBounds;
    /** The route's points in order. */
    readonly steps: readonly MapPoint[];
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
