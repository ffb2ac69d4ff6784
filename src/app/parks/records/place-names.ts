import { PlaceName } from '../../core/device/map/map-canvas';
import { KNOWN_PLACES } from './known-places';
import { Park } from './park';
import { pointOf } from './position';

type Area = 'city' | 'district';

const mean = (values: readonly number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

const named: Readonly<Record<Area, (park: Park) => string | undefined>> = {
  city: ({ city }) => city,
  district: ({ county }) => county,
};

/** In the midst of their parks, those with most parks first. */
function areas(kind: Area, parks: readonly Park[]): PlaceName[] {
  const places = new Map<string, { readonly name: string; readonly parks: Park[] }>();
  for (const park of parks) {
    const name = named[kind](park);
    if (!name) continue;
    const key = `${name}, ${park.city}`; // every city has its "Centro"
    const place = places.get(key) ?? { name, parks: [] };
    place.parks.push(park);
    places.set(key, place);
  }
  return [...places.values()]
    .sort((one, other) => other.parks.length - one.parks.length)
    .map(({ name, parks: there }) => ({
      name,
      kind,
      point: {
        lat: mean(there.map(({ position }) => position.latitude)),
        lng: mean(there.map(({ position }) => position.longitude)),
      },
    }));
}

/** At each park, for it tells where the street runs. */
const streets = (parks: readonly Park[]): PlaceName[] =>
  parks.flatMap(({ street, position }) => {
    const [name] = street?.split(',') ?? [];
    return name ? [{ name, kind: 'street', point: pointOf(position) }] : [];
  });

/** The names on the ground, the most telling first: what the parks tell, and what is known anyway. */
export function placeNames(parks: readonly Park[]): readonly PlaceName[] {
  const placed = parks.filter(({ position }) => Number.isFinite(position?.latitude));
  return [...areas('city', placed), ...areas('district', placed), ...KNOWN_PLACES, ...streets(placed)];
}
