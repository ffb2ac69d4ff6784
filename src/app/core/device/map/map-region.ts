import { MapBounds } from './map-point';

/** Brazil: the camera stays inside. */
export const MAP_REGION: MapBounds = {
  southwest: { lat: -36.84385979620521, lng: -69.07699842096183 },
  northeast: { lat: 4.566778123311534, lng: -33.43156521818538 },
};
