/*
 * Checks how a backend record becomes a park: its defaults, its distance from a position, and what
 * happens when a coordinate is missing.
 */
import { aParkApiRecord } from '../../../testing/parks';
import { Position } from '../records/position';
import { parkFromApi } from './park-api-record';

const record = aParkApiRecord();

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
    // With -1 digits the tolerance is 5 metres. One degree along a meridian is about 111,194 m on
    // a sphere of 6,371 km radius.
    expect(parkFromApi(record).distanceFromPosition(oneDegreeNorth).inMeters()).toBeCloseTo(111_194, -1);
  });

  it('is near nothing without coordinates', () => {
    const distance = parkFromApi({ ...record, lat: undefined }).distanceFromPosition(
      new Position({ latitude: 0, longitude: 0 }),
    );
    // Compared this way because NaN fails every comparison.
    expect(distance.inMeters() < Infinity).toBe(false);
  });
});
