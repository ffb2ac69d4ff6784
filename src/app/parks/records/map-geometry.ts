import { MapBounds, MapPoint } from '../../core/device/map/map-point';
import { Position } from './position';

const TILE_PX = 256;
const CLOSEST_ZOOM = 18;
const FARTHEST_ZOOM = 12;

export const positionMatch = (one: Position, other: Position): boolean =>
  one.latitude === other.latitude && one.longitude === other.longitude;

export function getBoundsOfPositions(positions: readonly Position[]): MapBounds {
  const latitudes = positions.map(({ latitude }) => latitude);
  const longitudes = positions.map(({ longitude }) => longitude);
  return {
    southwest: { lat: Math.min(...latitudes), lng: Math.min(...longitudes) },
    northeast: { lat: Math.max(...latitudes), lng: Math.max(...longitudes) },
  };
}

export const getCenterOfPositions = ({ southwest, northeast }: MapBounds): MapPoint => ({
  lat: (southwest.lat + northeast.lat) / 2,
  lng: (southwest.lng + northeast.lng) / 2,
});

/** How far north a latitude is drawn (Web Mercator): a quarter turn up or down is the map's edge. */
function mercator(latitude: number): number {
  const sine = Math.sin((latitude * Math.PI) / 180);
  const y = Math.log((1 + sine) / (1 - sine)) / 2;
  return Math.max(-Math.PI, Math.min(y, Math.PI)) / 2;
}

/**
 * The closest whole zoom at which a map of this size, in pixels, shows it all; each side moves out by the padding,
 * a part of the whole.
 */
export function getBoundsZoomLevel(
  { southwest, northeast }: MapBounds,
  { width, height }: { readonly width: number; readonly height: number },
  padding = 0,
): number {
  const margin = (northeast.lat - southwest.lat) * padding;
  const partOfHeight = (mercator(northeast.lat + margin) - mercator(southwest.lat - margin)) / Math.PI;
  const eastward = (northeast.lng - southwest.lng + 360) % 360; // also across the date line
  const partOfWidth = (eastward * (1 + 2 * padding)) / 360;
  const zoomFor = (pixels: number, part: number): number => Math.floor(Math.log2(pixels / TILE_PX / part));
  const zoom = Math.min(zoomFor(height, partOfHeight), zoomFor(width, partOfWidth), CLOSEST_ZOOM);
  return Math.max(zoom, FARTHEST_ZOOM);
}
