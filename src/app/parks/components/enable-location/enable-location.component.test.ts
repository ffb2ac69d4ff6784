/*
 * Runs the component against a stubbed phone and records in one list what it does, in order. Each
 * case goes through three stages: a return to the app before any tap, the tap itself, and the
 * return after it. The cases differ in what the phone answers to the permission and position
 * requests, and in where that leads.
 */
import { TestBed } from '@angular/core/testing';
import { AppLifecycle } from '../../../core/device/app-lifecycle';
import { Either, Left, Right } from '../../../core/either/either';
import { LoadingController } from '../../../ui/loading/loading-controller';
import { GeolocationFailure, GeolocationFailureType } from '../../records/geolocation.failure';
import { Position } from '../../records/position';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { ParkingNearMeService } from '../../services/parking-near-me.service';
import { EnableLocationComponent } from './enable-location.component';

/**
 * A Left never carries a right value, so the result fits wherever a permission or a position is
 * expected.
 */
const refused = (type: GeolocationFailureType): Either<GeolocationFailure, never> =>
  Left(new GeolocationFailure(type));
const here = Right(new Position({ latitude: -23.5, longitude: -46.6 }));
const isOff = refused(GeolocationFailureType.geolocationDisabled);

describe('EnableLocationComponent', () => {
  // In the last case the position fails as well: were it asked for despite the refusal, the steps
  // would show 'location settings' instead of 'app settings'.
  it.each([
    { when: 'all is allowed', permission: Right(), position: here, leadsTo: 'parks' },
    {
      when: 'the phone’s location is off',
      permission: Right(),
      position: isOff,
      leadsTo: 'location settings',
    },
    {
      when: 'the phone finds no position',
      permission: Right(),
      position: refused(GeolocationFailureType.failToGetGpsPosition),
      leadsTo: undefined,
    },
    {
      when: 'the permission is refused',
      permission: refused(GeolocationFailureType.permissionToUseGpsDeniedForever),
      position: isOff,
      leadsTo: 'app settings',
    },
  ])(
    '$when: leads to $leadsTo, and looks once more on the return',
    async ({ permission, position, leadsTo }) => {
      const steps: string[] = [];
      // Makes a stub that writes down its step. The void drops the number that push returns, to
      // fit Promise<void>.
      const note = (step: string) => async (): Promise<void> => void steps.push(step);
      let comeBack = (): void => undefined;
      // Keeps the component's listener, so that the test can play the return to the app whenever
      // it likes.
      vi.spyOn(TestBed.inject(AppLifecycle), 'onActive').mockImplementation((listener) => {
        comeBack = listener;
        return () => undefined;
      });
      const geolocation = TestBed.inject(GeolocationRepository);
      vi.spyOn(geolocation, 'askForGpsPermission').mockImplementation(async () => {
        // This return comes while the permission is still being asked for and must not start a
        // second look; if it did, extra steps would turn up below.
        comeBack(); // from the phone's question
        return permission;
      });
      const locate = vi.spyOn(geolocation, 'getCurrentPosition').mockResolvedValue(position);
      vi.spyOn(geolocation, 'openLocationSettings').mockImplementation(note('location settings'));
      vi.spyOn(geolocation, 'openAppSettings').mockImplementation(note('app settings'));
      const nearMe = TestBed.inject(ParkingNearMeService);
      vi.spyOn(nearMe, 'syncNearMeCardsWithCurrentPosition').mockImplementation(note('parks'));
      const loading = TestBed.inject(LoadingController);
      vi.spyOn(loading, 'createLoading').mockImplementation(note('busy'));
      vi.spyOn(loading, 'destroyLoading').mockImplementation(note('free'));

      const fixture = TestBed.createComponent(EnableLocationComponent);
      await fixture.whenStable();
      comeBack();
      // Nobody has tapped yet, so a return to the app does nothing.
      expect(steps).toEqual([]);

      fixture.nativeElement.querySelector('ion-button').click();
      // No position and no setting to open means just 'busy' and 'free': the loading goes away all
      // the same.
      await vi.waitFor(() => expect(steps).toEqual(['busy', ...(leadsTo ? [leadsTo] : []), 'free']));

      steps.length = 0;
      // From now on the phone finds the driver, as if they had changed the setting.
      locate.mockResolvedValue(here);
      comeBack();
      // A second return at once: the steps below hold a single look, as the first has used up the
      // chance.
      comeBack();
      await vi.waitFor(() => expect(steps).toEqual(['busy', 'parks', 'free']));
    },
  );
});
