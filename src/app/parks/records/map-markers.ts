import { Position } from './position';

/** A marker as the map draws it. */
export interface MapMarkerOptions {
  readonly coordinate: { readonly lat: number; readonly lng: number };
  readonly iconUrl: string;
  readonly iconSize: { readonly width: number; readonly height: number };
  /** The point of the image that sits on the coordinate. */
  readonly iconAnchor: { readonly x: number; readonly y: number };
  /** Pins only. */
  readonly tintColor?: { readonly r: number; readonly g: number; readonly b: number; readonly a: number };
  /** Higher lies over lower. */
  readonly zIndex: number;
}

export function buildParkPin({
  position: { latitude, longitude },
  isSelected,
  isValet,
}: {
  readonly position: Position;
  readonly isSelected: boolean;
  readonly isValet: boolean;
}): MapMarkerOptions {
  const selectedIcon = isValet ? 'vantro-pin-vallet' : 'vantro-pin';
  return {
    coordinate: { lat: latitude, lng: longitude },
    iconUrl: isSelected ? `assets/illustrations/${selectedIcon}.png` : 'assets/icons/pin-unselected.png',
    iconSize: { width: 38, height: 43 },
    iconAnchor: { x: 20, y: 37 },
    tintColor: { r: 250, g: 223, b: 75, a: 255 },
    zIndex: 1,
  };
}
