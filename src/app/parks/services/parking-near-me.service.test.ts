import { TestBed } from '@angular/core/testing';
import { MockInstance } from 'vitest';
import { Left, Right } from '../../core/either/either';
import { GeolocationFailure, GeolocationFailureType } from '../records/geolocation.failure';
import { Park } from '../records/park';
import { Position } from '../records/position';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { ParkingNearMeService } from './parking-near-me.service';
import { ParkingService } from './parking.service';

const here = new Position({ latitude: -23.56, longitude: -46.65 });
const refused = Left(new GeolocationFailure(GeolocationFailureType.geolocationDisabled));

const aPark = (id: string, metresNorth: number, showInTheMap = true): Park =>
  new Park({
    id,
    street: `Rua ${id}`,
    showInTheMap,
    position: new Position({ latitude: here.latitude + metresNorth / 111_194, longitude: here.longitude }),
  } as Park);

describe('the parks near me', () => {
  let nearMe: ParkingNearMeService;
  let locate: MockInstance<GeolocationRepository['getCurrentPosition']>;

  beforeEach(() => {
    vi.useFakeTimers();
    locate = vi.spyOn(TestBed.inject(GeolocationRepository), 'getCurrentPosition');
    locate.mockResolvedValue(Right(here));
    const parks = [
      aPark('far', 600.5),
      aPark('edge', 599.5),
      aPark('near', 99.5),
      aPark('hidden', 50, false),
    ];
    vi.spyOn(TestBed.inject(ParkingService), 'parks', 'get').mockReturnValue(parks);
    nearMe = TestBed.inject(ParkingNearMeService);
  });

  afterEach(() => {
    nearMe.stopNearMeRefresh();
    vi.useRealTimers();
  });

  const expectNoMoreLooks = async (): Promise<void> => {
    locate.mockClear();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(locate).not.toHaveBeenCalled();
  };

  it('are those shown on the map within 600 m, nearest first', async () => {
    await nearMe.syncNearMeCardsWithCurrentPosition();
    expect(nearMe.nearMeCards().map(({ address, distance }) => [address, distance])).toEqual([
      ['Rua near', '100 m'],
      ['Rua edge', '600 m'],
    ]);
  });

  it('are refreshed by one timer, until the position can no longer be had', async () => {
    await nearMe.syncNearMeCardsWithCurrentPosition();
    await nearMe.syncNearMeCardsWithCurrentPosition();
    locate.mockClear();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(locate).toHaveBeenCalledTimes(2);

    locate.mockResolvedValue(refused);
    await vi.advanceTimersByTimeAsync(30_000);
    expect(nearMe.nearMeCards()).toEqual([]);
    expect(nearMe.position()?.isLeft()).toBe(true);
    await expectNoMoreLooks();
  });

  it('stay as they are when the screen closes before the phone has answered', async () => {
    const sync = nearMe.syncNearMeCardsWithCurrentPosition();
    nearMe.stopNearMeRefresh();
    await sync;
    expect(nearMe.nearMeCards()).toEqual([]);
    await expectNoMoreLooks();
  });
});
