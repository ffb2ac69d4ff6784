import { MapMarkerOptions } from '../../../parks/records/map-markers';
import { MapBounds, MapPoint } from './map-point';

export interface MapCamera {
  readonly coordinate?: MapPoint;
  readonly zoom?: number;
  readonly animate?: boolean;
}

export interface MapPolyline {
  readonly path: readonly MapPoint[];
  readonly strokeWeight: number;
  readonly strokeColor: string;
}

/** A name on the ground of a map that has no streets. */
export interface PlaceName {
  readonly name: string;
  readonly point: MapPoint;
  readonly kind: 'city' | 'district' | 'street';
}

export interface MapOptions {
  /** A map with the same id is replaced. */
  readonly id: string;
  /** The map fills it. */
  readonly element: HTMLElement;
  readonly center: MapPoint;
  readonly zoom: number;
}

export interface LabelledMarker extends MapMarkerOptions {
  /** What a screen reader says. */
  readonly label: string;
}

/** What each kind of map must be able to draw; `MapView` does the rest. */
export interface MapCanvas {
  /** Gives their ids, in order. */
  addMarkers(markers: readonly LabelledMarker[]): Promise<readonly string[]>;
  removeMarkers(ids: readonly string[]): Promise<void>;
  addPolyline(line: MapPolyline): Promise<string>;
  removePolyline(id: string): Promise<void>;
  setCamera(camera: MapCamera): Promise<void>;
  /** The padding is in pixels. */
  fitBounds(bounds: MapBounds, padding: number): Promise<void>;
  getBounds(): Promise<MapBounds>;
  showUserLocation(): Promise<void>;
  /** Maps that show streets have names of their own. */
  showPlaceNames(names: readonly PlaceName[]): void;
  /** Where there are no streets to tell them. */
  showDistancesFrom(point: MapPoint): void;
  onMarkerTap(listener: (id: string) => void): Promise<void>;
  onCameraIdle(listener: (bounds: MapBounds) => void): Promise<void>;
  destroy(): Promise<void>;
}
