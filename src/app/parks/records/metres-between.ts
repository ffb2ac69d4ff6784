import { Position } from './position';

const EARTH_DIAMETER_M = 12_742_000;
const RADIANS_PER_DEGREE = Math.PI / 180;

const cosine = (degrees: number): number => Math.cos(degrees * RADIANS_PER_DEGREE);

/** The straight way along the earth's surface (haversine); infinite where a coordinate is missing. */
export function metresBetween(one: Position, other: Position): number {
  const a =
    0.5 -
    cosine(one.latitude - other.latitude) / 2 +
    (cosine(one.latitude) * cosine(other.latitude) * (1 - cosine(one.longitude - other.longitude))) / 2;
  const metres = EARTH_DIAMETER_M * Math.asin(Math.sqrt(a));
  return Number.isNaN(metres) ? Infinity : metres;
}
