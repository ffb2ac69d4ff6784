/*
 * Checks how the store moves its two points: a search replaces the destination even when it names
 * none, but moves the centre only when it names one. Asking for the phone's position drops the
 * destination even if that fails, and only a disabled geolocation brings up an alert.
 */
import { TestBed } from '@angular/core/testing';
import { AlertController } from '@ionic/angular/alert-controller';
import { Left } from '../../core/either/either';
import { Just, Nothing } from '../../core/either/maybe';
import { GeolocationFailure, GeolocationFailureType } from '../records/geolocation.failure';
import { DEFAULT_MAP_CENTER } from '../records/map-places';
import { Position } from '../records/position';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { GeolocationStateService } from './geolocation-state.service';

describe('The points of the home map', () => {
  const somewhere = new Position({ latitude: -22, longitude: -45 });
  // Shared by the cases, so its calls are cleared before each one; otherwise the alert counts
  // would add up.
  const create = vi.fn(async () => ({ present: async () => undefined }));
  let store: GeolocationStateService;

  beforeEach(() => {
    create.mockClear();
    // Has to come before the first `inject`, after which the providers can no longer be changed.
    TestBed.configureTestingModule({ providers: [{ provide: AlertController, useValue: { create } }] });
    store = TestBed.inject(GeolocationStateService);
  });

  it('move with a search only where it names a position', () => {
    store.updateDestinyPosition({ destinyPosition: Just(somewhere), position: Nothing });
    expect(store.destinyPosition().extract()).toEqual(somewhere);
    expect(store.position().extract()).toEqual(DEFAULT_MAP_CENTER);

    // The destination is left out here, which clears the one set above.
    store.updateDestinyPosition({ position: Just(somewhere) });
    expect(store.destinyPosition().isNothing()).toBe(true);
    expect(store.position().extract()).toEqual(somewhere);
  });

  it.each([
    ['refused', GeolocationFailureType.geolocationDisabled, 1],
    ['not found', GeolocationFailureType.failToGetGpsPosition, 0],
  ])('lose the destination when the position is %s', async (_, type, alerts) => {
    const failure = Left(new GeolocationFailure(type));
    vi.spyOn(TestBed.inject(GeolocationRepository), 'getCurrentPosition').mockResolvedValue(failure);
    // Set beforehand, so that its loss can be seen.
    store.updateDestinyPosition({ destinyPosition: Just(somewhere) });
    await store.getCurrentPosition();
    expect(store.destinyPosition().isNothing()).toBe(true);
    expect(create).toHaveBeenCalledTimes(alerts);
  });
});
