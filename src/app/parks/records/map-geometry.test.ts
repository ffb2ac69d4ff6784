/*
 * Pins the zoom for boxes on a 390 by 600 pixel screen, including both limits, 18 and 12.
 */
import { getBoundsZoomLevel } from './map-geometry';

const screen = { width: 390, height: 600 };
const box = (
  south: number,
  west: number,
  north: number,
  east: number,
): Parameters<typeof getBoundsZoomLevel>[0] => ({
  southwest: { lat: south, lng: west },
  northeast: { lat: north, lng: east },
});

// Across the date line, -179.99 - 179.99 + 360 leaves 0.02 degrees; padded to 0.026, the width
// allows zoom 14.
describe('the zoom that shows a region', () => {
  it.each([
    ['one point', box(-23.55, -46.63, -23.55, -46.63), 18],
    ['a part of a city', box(-23.6, -46.68, -23.55, -46.63), 13],
    ['a region too large for the closest view', box(-24, -47, -23, -46), 12],
    ['the short way across the date line', box(-23.55, 179.99, -23.54, -179.99), 14],
  ])('for %s', (_name, bounds, zoom) => {
    expect(getBoundsZoomLevel(bounds, screen, 0.15)).toBe(zoom);
  });
});
