/*
 * Two vehicles with distinct ids and plates.
 */
import { Vehicle } from '../../accounts/records/vehicle';

export const fakeVehicles: readonly Vehicle[] = [
  { id: '001', brandModel: 'hyundai', plate: 'ABC-1234' },
  { id: '002', brandModel: 'Fiat', plate: 'DEF-5678' },
];
