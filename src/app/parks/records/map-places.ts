import { metresBetween } from './metres-between';
import { Position } from './position';

/** Where a map opens. */
export interface MapStartupLocation {
  readonly center: Position;
}

/** A region offered by name. */
export interface MapRegion {
  readonly label: string;
  readonly position: Position;
}

const at = (latitude: number, longitude: number): Position => new Position({ latitude, longitude });

/** São Paulo: stands in wherever no position is known. */
export const DEFAULT_MAP_CENTER = at(-23.5996779, -46.6826414);

export const MAP_START_CITIES: readonly MapRegion[] = [
  { label: 'Belo Horizonte', position: at(-19.919452392635407, -43.938373485667796) },
  { label: 'Brasília', position: at(-15.822684002310403, -47.91249797987418) },
  { label: 'Rio de Janeiro', position: at(-22.950197276223896, -43.18853521970257) },
  { label: 'São Paulo', position: DEFAULT_MAP_CENTER },
];
const CITY_RADIUS_M = 20_000;

export const SAO_PAULO_QUICK_REGIONS: readonly MapRegion[] = [
  { label: 'Av. Faria Lima', position: at(-23.585855, -46.682601) },
  { label: 'Av. Paulista', position: at(-23.5613495, -46.6611077) },
  { label: 'Vila Olímpia', position: at(-23.5991862, -46.6933703) },
  { label: 'Pinheiros', position: at(-23.564171, -46.692569) },
];
const SAO_PAULO_REFERENCE = at(-23.6814346, -46.9249631);
const SAO_PAULO_RADIUS_M = 250_000;

/** The centre of the driver's city, if they are in one that has parks; else where they are. */
export function mapStartupLocation(lastKnown: Position | undefined): MapStartupLocation {
  if (!lastKnown) return { center: DEFAULT_MAP_CENTER };
  const city = MAP_START_CITIES.find(({ position }) => metresBetween(position, lastKnown) < CITY_RADIUS_M);
  return { center: city?.position ?? lastKnown };
}

export function regionsAround(position: Position): readonly MapRegion[] {
  return metresBetween(SAO_PAULO_REFERENCE, position) <= SAO_PAULO_RADIUS_M ? SAO_PAULO_QUICK_REGIONS : [];
}
