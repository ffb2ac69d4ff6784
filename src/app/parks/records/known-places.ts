/*
 * Builds one flat list of named points for the map from three sources: the start cities, São
 * Paulo's quick regions and the table of districts below. Cities keep their own kind, while the
 * quick regions, avenues included, count as districts. The list is put together once, when the
 * module loads.
 */
import { PlaceName } from '../../core/device/map/map-canvas';
import { MAP_START_CITIES, MapRegion, SAO_PAULO_QUICK_REGIONS } from './map-places';
import { pointOf } from './position';

/**
 * Latitude comes before longitude. Both are plain numbers, so a swapped pair would compile and put
 * the name in the wrong spot.
 */
type District = readonly [name: string, latitude: number, longitude: number];

/**
 * Names are not unique: "Centro" stands once at -22.904 for Rio de Janeiro and once at -19.919 for
 * Belo Horizonte, so a name alone can't serve as a key.
 */
const DISTRICTS: readonly District[] = [
  // São Paulo
  ['Sé', -23.5503, -46.6339],
  ['República', -23.544, -46.6427],
  ['Liberdade', -23.5589, -46.6352],
  ['Bela Vista', -23.5588, -46.647],
  ['Consolação', -23.5533, -46.656],
  ['Higienópolis', -23.5462, -46.6576],
  ['Jardins', -23.568, -46.665],
  ['Parque Ibirapuera', -23.5874, -46.6576],
  ['Vila Mariana', -23.5893, -46.6345],
  ['Moema', -23.601, -46.663],
  ['Vila Madalena', -23.5465, -46.6909],
  ['Perdizes', -23.5368, -46.6743],
  ['Barra Funda', -23.5255, -46.666],
  ['Lapa', -23.522, -46.704],
  ['Butantã', -23.571, -46.708],
  ['Morumbi', -23.6, -46.72],
  ['Brooklin', -23.619, -46.685],
  ['Aeroporto de Congonhas', -23.6273, -46.6566],
  ['Santo Amaro', -23.652, -46.708],
  ['Ipiranga', -23.589, -46.606],
  ['Mooca', -23.56, -46.598],
  ['Tatuapé', -23.54, -46.576],
  ['Santana', -23.502, -46.625],
  // Rio de Janeiro
  ['Centro', -22.904, -43.18],
  ['Flamengo', -22.933, -43.175],
  ['Botafogo', -22.95, -43.184],
  ['Copacabana', -22.971, -43.184],
  ['Ipanema', -22.984, -43.204],
  ['Leblon', -22.984, -43.223],
  ['Maracanã', -22.912, -43.23],
  ['Tijuca', -22.925, -43.235],
  ['Barra da Tijuca', -23.0, -43.365],
  // Belo Horizonte
  ['Centro', -19.919, -43.938],
  ['Savassi', -19.938, -43.934],
  ['Lourdes', -19.931, -43.944],
  ['Pampulha', -19.855, -43.971],
  // Brasília
  ['Asa Norte', -15.768, -47.885],
  ['Asa Sul', -15.812, -47.901],
  ['Lago Sul', -15.837, -47.87],
];

/**
 * Takes the kind first and returns the function that map() calls for each region.
 */
const named =
  (kind: PlaceName['kind']) =>
  ({ label, position }: MapRegion): PlaceName => ({ name: label, kind, point: pointOf(position) });

/** What drivers in the large cities find their way by, also where there are no parks to name the ground. */
export const KNOWN_PLACES: readonly PlaceName[] = [
  ...MAP_START_CITIES.map(named('city')),
  ...SAO_PAULO_QUICK_REGIONS.map(named('district')),
  ...DISTRICTS.map(([name, lat, lng]) => ({ name, kind: 'district' as const, point: { lat, lng } })),
];
