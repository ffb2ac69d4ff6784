import { PlaceName } from '../../core/device/map/map-canvas';
import { KNOWN_PLACES } from './known-places';
import { Park } from './park';

type Kind = PlaceName['kind'];

const mean = (values: readonly number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

const named: Readonly<Record<Kind, (park: Park) => string | undefined>> = {
  city: ({ city }) => city,
  district: ({ county }) => county,
  street: ({ street }) => street?.split(',')[0],
};

function namesOf(kind: Kind, parks: readonly Park[]): PlaceName[] {
  const places = new Map<string, { readonly name: string; readonly parks: Park[] }>();
  for (const park of parks) {
    const name = named[kind](park);
    if (!name || !Number.isFinite(park.position?.latitude)) continue;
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

/** The names on the ground: those that the parks tell, where most parks are first, then those known anyway. */
export const placeNames = (parks: readonly Park[]): readonly PlaceName[] =>
  (['city', 'district', 'street'] as const).flatMap((kind) => [
    ...namesOf(kind, parks),
    ...KNOWN_PLACES.filter((place) => place.kind === kind),
  ]);
