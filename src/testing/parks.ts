/*
 * Builds parks for tests, either as the backend's record or converted by the app's own
 * parkFromApi, plus positions at a known distance from them. One degree of latitude is taken as
 * 111,194.93 metres, so 500 metres is about 0.0045 degrees. Those positions start from the default
 * latitude -23.5 and longitude -46.6, so they do not follow a test that overrides lat or lng.
 */
import { Park } from '../app/parks/records/park';
import { Position } from '../app/parks/records/position';
import { ParkApiRecord, parkFromApi } from '../app/parks/wire/park-api-record';

/** A park as the backend sends it. */
export const aParkApiRecord = (own: Partial<ParkApiRecord> = {}): ParkApiRecord => ({
  id: 'p1',
  name: 'Garagem Central',
  code: '77',
  lat: '-23.5',
  lng: '-46.6',
  full: 'Rua das Flores, 10 - Centro, São Paulo - SP',
  street: 'Rua das Flores, 10',
  county: 'Centro',
  city: 'São Paulo',
  state: 'SP',
  partnerParkingId: 'rede',
  showInTheMap: true,
  logoUrl: '',
  locationInstruction: '',
  motorcycleEnabled: false,
  singleStayPaymentEnabled: true,
  vantroSubscriptionEnabled: false,
  ...own,
});

/**
 * Overrides are given in the backend's format, so lat is text here, and they pass through the real
 * conversion.
 */
export const aPark = (own: Partial<ParkApiRecord> = {}): Park => parkFromApi(aParkApiRecord(own));

/** So many metres north of the park of `aPark`. */
export const metresNorth = (metres: number): Position =>
  new Position({ latitude: -23.5 + metres / 111_194.93, longitude: -46.6 });
