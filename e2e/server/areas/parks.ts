/*
 * Makes up a network of parks by pure arithmetic on an index, and answers searches, prices, maps
 * and favourite places from it. The same count gives the same parks, so ids, addresses and prices
 * can be foretold. The network is built once per call of `parks` and then only read; the
 * favourites are the one thing that changes, in a list shared by all callers. Place ids made by
 * `predictions` end in a park id, which `placeBeside` takes off again to find the park.
 */
import type { Answers } from '../answers.ts';
import { Refusal } from '../answers.ts';

interface Favorite {
  readonly id: string;
  readonly type: string;
  readonly referenceId: string;
  readonly nickname: string;
}

const PER_STREET = 10;
/**
 * Turning by this angle from one park to the next keeps them from lining up in spokes.
 */
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

/**
 * One array serves every park, so changing it in place would change the hours of all of them.
 */
const everyDay = [0, 1, 2, 3, 4, 5, 6].map((dayOfWeek) => ({
  dayOfWeek,
  start: 0,
  end: 1439,
  enabled: true,
}));

/** The parks lie some 300 m apart, as the seeds of a sunflower, around the first one in São Paulo. */
function aPark(index: number) {
  // The square root keeps the density even as the network grows: index 0 sits on the centre, index
  // 4 is 0.0036 degrees away and index 100 is 0.018.
  const away = 0.0018 * Math.sqrt(index);
  // Ten house numbers go to a street, from 10 to 100: index 23 gives "Rua das Garagens 3, 40".
  const street = `Rua das Garagens ${Math.floor(index / PER_STREET) + 1}, ${(index % PER_STREET) * 10 + 10}`;
  return {
    id: String(213 + index),
    code: String(213 + index),
    name: `Estacionamento ${index + 1}`,
    lat: String(-23.569796 + away * Math.sin(index * GOLDEN_ANGLE)),
    lng: String(-46.6922052 + away * Math.cos(index * GOLDEN_ANGLE)),
    full: `${street} - Pinheiros, São Paulo - SP, 05427-000, Brasil`,
    street,
    county: 'Pinheiros',
    city: 'São Paulo',
    state: 'SP',
    partnerParkingId: '1',
    partnerParkingName: 'Corvane',
    showInTheMap: true,
    logoUrl: '',
    locationInstruction: 'Entrada pela rua lateral',
    features: [],
    motorcycleEnabled: index % 2 === 0,
    singleStayPaymentEnabled: true,
    vantroSubscriptionEnabled: true,
    businessHours: everyDay,
    parkingFeature: { softwareType: 'INFORMATIZADA', hasTicketIntegration: false },
  };
}

type Park = ReturnType<typeof aPark>;

/** The park that stays run at, under any id. */
export const parkWithId = (id: string): Park => ({ ...aPark(0), id });

/**
 * Rounds the price after the discount and gets the discount by subtraction, so the two add up to
 * `value` again: 1000 gives 700 and 300, 500 gives 350 and 150.
 */
const price = (value: number) => {
  const finalValue = Math.round(value * 0.7);
  return { value, discountList: [{ description: '30%', discountAmount: value - finalValue, finalValue }] };
};

/**
 * Derives the price from the id alone, so the price list and the first-hour table agree without
 * shared state. Park 213 leaves 3 when divided by 7 and costs 1300; whole ids from 0 up range from
 * 1000 to 1600.
 */
const firstHourPrice = (parkId: string): number => 1000 + (Number(parkId) % 7) * 100;

const point = (lat: string | undefined, lng: string | undefined) => ({ lat: Number(lat), lng: Number(lng) });

/** An address search finds a park's own address, and a shopping centre beside it. */
function predictions(searchText = '', { id, full, street }: Park) {
  const secondary_text = 'São Paulo - SP, Brasil';
  // The park id must stay the last part of `place_id` after a hyphen, because `placeBeside` reads
  // it from there.
  const place = (
    place_id: string,
    main_text: string,
    types: readonly string[],
    terms: readonly string[],
  ) => ({
    place_id,
    description: types.includes('establishment') ? `${main_text}, ${full}` : full,
    types,
    terms: terms.map((value) => ({ value })),
    structured_formatting: { main_text, secondary_text },
  });
  return [
    place(`street-${id}`, street, ['street_address'], [street, 'São Paulo']),
    place(`shopping-${id}`, `Shopping ${searchText}`, ['establishment'], [searchText, street]),
  ];
}

/**
 * The network of parks, its prices, the maps, and the user's favourite places. A journey that wants a large network
 * asks for it with `backend.answer(parks(1500))`; by hand it is `PARKS=1500 npm run backend`.
 */
export const parks = (count = Number(process.env['PARKS'] || 30)): Answers => {
  // Ids run without gaps from 213, so 30 parks end at 242.
  const network = Array.from({ length: count }, (_, index) => aPark(index));
  // Takes what follows the last hyphen: both "street-215" and "shopping-215" lead to park 215. An
  // empty or unknown id matches no park and is refused with 404.
  const placeBeside = (placeId = ''): Park => {
    const park = network.find(({ id }) => id === placeId.split('-').at(-1));
    if (!park) throw new Refusal(404, 404, 'Lugar não encontrado');
    return park;
  };
  let favorites: readonly Favorite[] = [];

  return {
    'GET /park': ({ query }) =>
      network.filter(({ id, code }) => id === (query['id'] ?? id) && code === (query['code'] ?? code)),
    'GET /park/count': () => ({ exactParkCount: count, approximateParkCount: count }),
    'GET /park/map-info': ({ query }) =>
      query['lastUpdateDate']
        ? []
        : network.map(({ id, lat, lng, showInTheMap }) => {
            // The coordinates go out twice, as the park's strings and as numbers in `position`.
            const position = { latitude: Number(lat), longitude: Number(lng) };
            return { id, lat, lng, position, showInTheMap, active: true, physicalParking: 'COVERED' };
          }),
    'POST /park/suggestion': () => undefined,

    'GET /price-list': ({ query: { parkId = '' } }) => [
      {
        id: `prices-${parkId}`,
        parkId,
        yardId: '1',
        priceList: [
          { description: 'Primeira hora', ...price(firstHourPrice(parkId)) },
          { description: 'Horas adicionais', ...price(500) },
        ],
        discount: { type: 'percentage', value: 30 },
      },
    ],
    'GET /price-list/first-hour': () => Object.fromEntries(network.map(({ id }) => [id, firstHourPrice(id)])),

    'GET /google/maps/directions': ({ query }) => {
      const start = point(query['startLat'], query['startLng']);
      const end = point(query['endLat'], query['endLng']);
      // Adds the differences in latitude and longitude instead of taking the straight line, at 111
      // km a degree: 0.01 degrees each way gives 2220 metres.
      const metres = Math.round((Math.abs(start.lat - end.lat) + Math.abs(start.lng - end.lng)) * 111_000);
      return {
        totalDistance: metres,
        path: { bounds: { northeast: start, southwest: end }, steps: [start, end] },
      };
    },
    'GET /google/maps/places': ({ query: { searchText } }) => ({
      predictions: network.slice(0, 3).flatMap((park) => predictions(searchText, park)),
    }),
    'GET /google/maps/places/:placeId': ({ params: { placeId } }) => {
      const { full, lat, lng, street } = placeBeside(placeId);
      return {
        result: {
          place_id: placeId,
          name: street,
          formatted_address: full,
          types: placeId?.startsWith('shopping') ? ['establishment'] : ['street_address'],
          geometry: { location: point(lat, lng) },
        },
      };
    },

    'GET /place/favorite': () => favorites,
    'POST /place/favorite': ({ body }) => {
      // The `id` comes after the spread, so one sent in the body cannot replace the one made here.
      const favorite = { ...(body as Omit<Favorite, 'id'>), id: `favorite-${favorites.length + 1}` };
      favorites = [...favorites, favorite];
      return favorite;
    },
    'PATCH /place/favorite/:id': ({ params, body }) => {
      // An unknown id changes nothing and is not refused; the same holds for the deletion below.
      favorites = favorites.map((each) =>
        each.id === params['id'] ? { ...each, ...(body as Pick<Favorite, 'nickname'>) } : each,
      );
    },
    'DELETE /place/favorite/:id': ({ params }) => {
      favorites = favorites.filter(({ id }) => id !== params['id']);
    },
    'GET /place/match': () => ({ airport: 'airport-1' }),
    'GET /place/:id/details': ({ params: { id: placeId } }) => ({
      address: 'Aeroporto de Congonhas, São Paulo - SP',
      displayPathOnApp: true,
      distanceLimitMeters: 2000,
      name: 'Aeroporto de Congonhas',
      placeId,
      position: point('-23.6273', '-46.6566'),
      recommendedParks: network.slice(-1),
    }),
  };
};
