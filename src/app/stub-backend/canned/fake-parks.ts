/*
 * Builds a fixed set of parks and finds them by id or code. One factory supplies the values that
 * are the same for all of them, and each entry adds its own; the operator's name and logo, and the
 * address used by two stays, are fragments spread into several entries. The parks are made once,
 * when the module loads, so the stubs that import them work with the same objects.
 */
import { Park, ParkRecord, ParkSoftwareType } from '../../parks/records/park';
import { Position } from '../../parks/records/position';

/** An operator's logo that needs no network. */
function monogram(letters: string, colour: string): string {
  // Letters and colour go into the markup as they are, so they must be plain text without
  // characters such as < or &.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" rx="12" fill="${colour}"/><text x="24" y="31" text-anchor="middle" font-family="sans-serif" font-size="19" font-weight="700" fill="#fff">${letters}</text></svg>`;
  // The encoding is needed because the # of a colour would otherwise start the URL's fragment and
  // cut the image short.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

const corvane = {
  partnerParkingName: 'Corvane',
  logoUrl: monogram('C', '#1d4f91'),
} as const;

/**
 * What each park has to state for itself. It is picked from the record type, so a field renamed
 * there stops this from compiling.
 */
type OwnFields = Pick<
  ParkRecord,
  | 'id'
  | 'code'
  | 'name'
  | 'street'
  | 'county'
  | 'city'
  | 'fullAddress'
  | 'partnerParkingName'
  | 'logoUrl'
  | 'integration'
>;

/**
 * Latitude comes first, then longitude. Both are plain numbers, so swapped arguments would compile
 * and move the park.
 */
function aPark(latitude: number, longitude: number, own: OwnFields): Park {
  return new Park({
    position: new Position({ latitude, longitude }),
    rate: { stars: 4, reviewsCount: 2, reviewsCountByPeriod: [{ periodInDays: 90, reviewsCount: 5 }] },
    openingHours: ['13:00'],
    softwareType: ParkSoftwareType.automatizada,
    isOpen: true,
    partnerParkingId: '1',
    showInTheMap: true,
    motorcycleEnabled: true,
    zibPassEnabled: true,
    singleTicketPaymentEnabled: true,
    locationInstruction: 'Estacione na Torre D no sexto subsolo',
    features: [],
    state: 'SP',
    ...own,
  });
}

/**
 * Shared by planStay and singleStay, which have the same coordinates too, so the two differ just
 * in partner name and integration.
 */
const stayPark = {
  id: 'aaf61b7f-044c-4337-a5f0-747dd94867ce',
  code: '214',
  name: 'Estacionamento 2',
  street: 'Rua das Palmeiras, 200',
  county: 'Centro',
  city: 'Rolândia',
  fullAddress: 'Rua das Palmeiras, 200 - Centro, Rolândia - SP',
} as const;

/** The parks of the app without a backend; several stubs share them. */
export const fakeParks = {
  operator: aPark(-23.569796, -46.6922052, {
    ...corvane,
    id: '213',
    code: '213',
    name: 'Estacionamento Jacarandá',
    street: 'Rua dos Jacarandás, 213',
    county: 'Pinheiros',
    city: 'São Paulo',
    fullAddress: 'Rua dos Jacarandás, 213 - Pinheiros, São Paulo - SP',
    integration: { active: true, type: 'CORVANE' },
  }),
  secondOnMap: aPark(-23.570108, -46.6932902, {
    id: '1002',
    code: '1',
    name: 'Garagem Ipê Amarelo',
    partnerParkingName: 'Garagem Ipê Amarelo',
    logoUrl: monogram('IA', '#8a5a00'),
    street: 'Rua dos Ipês, 48',
    county: 'Pinheiros',
    city: 'São Paulo',
    fullAddress: 'Rua dos Ipês, 48 - Pinheiros, São Paulo - SP',
    integration: { active: false },
  }),
  thirdOnMap: aPark(-23.5697875, -46.6506869, {
    id: '1003',
    code: '1',
    name: 'Estacionamento Alameda',
    partnerParkingName: 'Estacionamento Alameda',
    logoUrl: '',
    street: 'Alameda das Tipuanas, 305',
    county: 'Jardins',
    city: 'São Paulo',
    fullAddress: 'Alameda das Tipuanas, 305 - Jardins, São Paulo - SP',
    integration: { active: false },
  }),
  /** The park of every scanned ticket. */
  ticket: aPark(-23.3078918, -50.0788001, {
    ...corvane,
    id: '213',
    code: '213',
    name: 'Estacionamento 1',
    street: 'Rua das Palmeiras, 100',
    county: 'Centro',
    city: 'Rolândia',
    fullAddress: 'Rua das Palmeiras, 100 - Centro, Rolândia - SP',
    integration: { active: false },
  }),
  /** Where the canned stay of the plan runs. */
  planStay: aPark(-23.3089918, -50.0898001, {
    ...stayPark,
    ...corvane,
    integration: { active: true, type: 'CORVANE' },
  }),
  /** Where the canned pay-per-stay stay runs. */
  singleStay: aPark(-23.3089918, -50.0898001, {
    ...stayPark,
    ...corvane,
    partnerParkingName: 'vt',
    integration: { active: false },
  }),
} satisfies Record<string, Park>;

/** By id or code. Some of them share theirs; whatever no park has is the operator's. */
export function findFakePark(idOrCode: string): Park {
  // The values come in the order in which the keys are written, and the first match wins where
  // parks share an id or code: '213' gives operator and not ticket, '1' gives secondOnMap and not
  // thirdOnMap, '214' gives planStay and not singleStay. Reordering the entries changes these
  // answers.
  const parks = Object.values(fakeParks);
  return parks.find(({ id, code }) => [id, code].includes(idOrCode)) ?? fakeParks.operator;
}
