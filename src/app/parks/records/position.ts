import { MapPoint } from '../../core/device/map/map-point';

/** A point on the map, in degrees. */
export class Position {
  readonly latitude: number;
  readonly longitude: number;

  constructor({ latitude, longitude }: { latitude: number; longitude: number }) {
    this.latitude = latitude;
    this.longitude = longitude;
  }
}

/** The same point by the names that maps use. */
export const pointOf = ({ latitude, longitude }: Position): MapPoint => ({ lat: latitude, lng: longitude });
