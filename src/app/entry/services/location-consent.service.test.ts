/*
 * Tests the consent flow by the order of its steps. The fakes for the loading indicator, the
 * position, the check-in and the router write into one shared list, which each test compares as a
 * whole, so a step that is missing, extra or out of order fails it.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Left } from '../../core/either/either';
import { GeolocationFailure, GeolocationFailureType } from '../../parks/records/geolocation.failure';
import { GeolocationRepository } from '../../parks/repositories/geolocation.repository';
import { GeolocationStateService } from '../../parks/stores/geolocation-state.service';
import { CheckinService } from '../../stays/services/checkin.service';
import { LoadingController } from '../../ui/loading/loading-controller';
import { LocationConsentService } from './location-consent.service';

describe('LocationConsentService', () => {
  const steps: string[] = [];
  // push returns the new length, so the fake resolves to true, as a navigation that succeeded
  // would.
  const note = (step: string) => async (): Promise<boolean> => steps.push(step) > 0;

  beforeEach(() => {
    // Emptied in place, because the fakes hold on to this very array.
    steps.length = 0;
    const loading = { createLoading: note('wait'), destroyLoading: note('ready') };
    TestBed.overrideProvider(LoadingController, { useValue: loading });
    TestBed.overrideProvider(CheckinService, { useValue: { checkIn: note('check-in') } });
    TestBed.overrideProvider(GeolocationStateService, { useValue: { getCurrentPosition: note('position') } });
    const router = TestBed.inject(Router);
    // Only landing has to be found as a page. The fallback to home-main is opened without asking
    // isKnown.
    router.resetConfig([{ path: 'landing', children: [] }]);
    vi.spyOn(router, 'navigateByUrl').mockImplementation((url) => note(String(url))());
  });

  // A known route wins over a check-in. An address outside the app counts as none, so with checkin
  // it leads to the check-in and without it to home-main.
  it.each([
    { query: {}, leadsTo: 'home-main' },
    { query: { route: 'landing', checkin: '1' }, leadsTo: 'landing' },
    { query: { checkin: '1' }, leadsTo: 'check-in' },
    { query: { route: '//evil.example', checkin: '1' }, leadsTo: 'check-in' },
    { query: { route: 'https://evil.example' }, leadsTo: 'home-main' },
  ])('$query leads to $leadsTo', async ({ query, leadsTo }) => {
    await TestBed.inject(LocationConsentService).askAndGoOn(query);
    expect(steps).toEqual(['wait', 'position', 'ready', leadsTo]);
  });

  // The Left skips getCurrentPosition, yet the loading indicator still goes and the next page
  // still opens.
  it('goes on without a position when the user refuses', async () => {
    const refusal = new GeolocationFailure(GeolocationFailureType.permissionToUseGpsDeniedForever);
    vi.spyOn(TestBed.inject(GeolocationRepository), 'askForGpsPermission').mockResolvedValue(Left(refusal));
    await TestBed.inject(LocationConsentService).askAndGoOn({});
    expect(steps).toEqual(['wait', 'ready', 'home-main']);
  });
});
