import { Position } from './position';

/** The light record behind a pin of the map. The device keeps it with all that the backend sends. */
export interface ParkMapInfo {
  readonly id: string;
  readonly lat: string;
  readonly lng: string;
  readonly position: Position;
  readonly showInTheMap?: boolean;
  /** False once the park has left the network. */
  readonly active: boolean;
  /** "VALET" for valet parks. */
  readonly physicalParking?: string;
}

/** The map's parks by id, as the device keeps them. */
export interface StoredParksForMap {
  readonly parks: Readonly<Record<string, ParkMapInfo>>;
  /** The last fetch, in milliseconds since the epoch. */
  readonly updatedDate: number;
}

/** How many partner parks there are. */
export interface ParksCount {
  readonly exactParkCount: number;
}
