import { MapPoint } from '../../core/device/map/map-point';
import { Position, pointOf } from './position';

interface Point {
  readonly x: number;
  readonly y: number;
}

interface Size {
  readonly width: number;
  readonly height: number;
}

/** A marker as the map draws it. */
export interface MapMarkerOptions {
  readonly coordinate: MapPoint;
  readonly iconUrl: string;
  readonly iconSize: Size;
  /** The point of the image that sits on the coordinate. */
  readonly iconAnchor: Point;
  /** Pins only. */
  readonly tintColor?: { readonly r: number; readonly g: number; readonly b: number; readonly a: number };
  /** Higher lies over lower. */
  readonly zIndex: number;
}

const tintColor = { r: 250, g: 223, b: 75, a: 255 };
const pinShape = { iconSize: { width: 38, height: 43 }, iconAnchor: { x: 20, y: 37 } };

/** Labels lie over every pin. */
const tag = (at: Position, image: string, iconSize: Size, iconAnchor: Point): MapMarkerOptions => ({
  coordinate: pointOf(at),
  iconUrl: `assets/illustrations/map-tag-${image}.png`,
  iconSize,
  iconAnchor,
  zIndex: 3,
});

/** There is a picture for each whole hundred from 100 to 600, which also stands for all beyond. */
const distanceStep = (metres: number): number => Math.min(Math.max(Math.round(metres / 100) * 100, 100), 600);

export function buildParkPin({
  position,
  isSelected,
  isValet,
}: {
  readonly position: Position;
  readonly isSelected: boolean;
  readonly isValet: boolean;
}): MapMarkerOptions {
  const selectedIcon = isValet ? 'vantro-pin-vallet' : 'vantro-pin';
  return {
    coordinate: pointOf(position),
    iconUrl: isSelected ? `assets/illustrations/${selectedIcon}.png` : 'assets/icons/pin-unselected.png',
    ...pinShape,
    tintColor,
    zIndex: 1,
  };
}

export const buildDestinationPin = (at: Position): MapMarkerOptions => ({
  coordinate: pointOf(at),
  iconUrl: 'assets/illustrations/destiny-pin.png',
  iconSize: { width: 105, height: 88 },
  iconAnchor: { x: 54, y: 76 },
  tintColor,
  zIndex: 2,
});

/** The park at the very address that was searched. */
export const buildExactMatchPin = (at: Position): MapMarkerOptions => ({
  coordinate: pointOf(at),
  iconUrl: 'assets/illustrations/map-pin-reverse.png',
  ...pinShape,
  tintColor,
  zIndex: 3,
});

export const buildExactMatchTag = (at: Position, withPrice: boolean): MapMarkerOptions =>
  withPrice
    ? tag(at, 'exact-match-price', { width: 123, height: 135 }, { x: 62, y: 110 })
    : tag(at, 'exact-match', { width: 123, height: 112 }, { x: 62, y: 100 });

export const buildClosestParkTag = (at: Position, metres: number): MapMarkerOptions =>
  tag(at, `closest-${distanceStep(metres)}`, { width: 123, height: 93 }, { x: 62, y: 93 });

export const buildBestPriceTag = (at: Position): MapMarkerOptions =>
  tag(at, 'best-price', { width: 160, height: 75 }, { x: 80, y: 75 });

/** At once the closest and the cheapest. */
export const buildIdealParkTag = (at: Position, metres: number): MapMarkerOptions =>
  tag(at, `ideal-${distanceStep(metres)}`, { width: 185, height: 93 }, { x: 92, y: 93 });

/** Recommended for a special place. */
export const buildRecommendedParkTag = (at: Position, metres: number): MapMarkerOptions =>
  tag(at, `recommended-${distanceStep(metres)}`, { width: 139, height: 93 }, { x: 68, y: 93 });
