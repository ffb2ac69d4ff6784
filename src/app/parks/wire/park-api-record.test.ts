import { Position } from '../records/position';
import { ParkApiRecord, parkFromApi } from './park-api-record';

const record: ParkApiRecord = {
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
};

describe('A park from the backend', () => {
  it('gets its defaults where the backend tells little', () => {
    expect(parkFromApi(record)).toMatchObject({
      logoUrl: '/assets/icons/ds/short-logo.svg',
      partnerParkingName: 'Vantro',
      softwareType: 'INFORMATIZADA',
      singleTicketPaymentEnabled: true,
      zibPassEnabled: false,
      isOpen: false,
      features: [],
    });
  });

  it('measures its distance along the earth’s surface', () => {
    const oneDegreeNorth = new Position({ latitude: -22.5, longitude: -46.6 });
    expect(parkFromApi(record).distanceFromPosition(oneDegreeNorth).inMeters()).toBeCloseTo(111_194, -1);
  });

  it('is near nothing without coordinates', () => {
    const distance = parkFromApi({ ...record, lat: undefined }).distanceFromPosition(
      new Position({ latitude: 0, longitude: 0 }),
    );
    expect(distance.inMeters() < Infinity).toBe(false);
  });
});
