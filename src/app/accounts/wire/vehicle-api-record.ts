import { Vehicle } from '../records/vehicle';

/** A plate as the backend sends it. */
export interface VehicleApiRecord {
  readonly _id: string;
  readonly plate: string;
  readonly brandModel: string;
}

export function vehicleFromApi(plates: readonly VehicleApiRecord[]): Vehicle[] {
  return plates.map(({ _id, plate, brandModel }) => ({ id: _id, plate, brandModel }));
}
