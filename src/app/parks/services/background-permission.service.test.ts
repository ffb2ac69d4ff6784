/*
 * Checks the three answers of `BackgroundPermissionService.ask` against fakes for the device, the
 * geofences, the alert and the app's return to the front. A test scripts what `permission` reports
 * on successive calls. Where the user must act, it starts `ask` without awaiting it, taps a button
 * of the alert through `tap`, and only then awaits the answer.
 */
import { TestBed } from '@angular/core/testing';
import { AlertController } from '@ionic/angular/alert-controller';
import { AppLifecycle } from '../../core/device/app-lifecycle';
import { BackgroundLocation } from '../../core/device/background-location';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { BackgroundPermissionService } from './background-permission.service';

interface Explanation {
  readonly buttons: readonly { readonly handler: () => void }[];
}

describe('The permission to know the position in the background', () => {
  const location = { permission: vi.fn(), askForPermission: vi.fn() };
  const geolocation = { backgroundLocationGrantedSetupGeofence: vi.fn(), openLocationSettings: vi.fn() };
  const alert = { present: vi.fn(), dismiss: vi.fn() };
  const alerts = { create: vi.fn() };
  // Holds the listener that the service registered, and is undefined again once the service has
  // unsubscribed.
  let comeToFront: (() => void) | undefined;
  let permission: BackgroundPermissionService;

  const tap = async (button: 'cancel' | 'settings'): Promise<void> => {
    // The alert appears only after some asynchronous steps, so the tap waits until it has been
    // presented.
    await vi.waitFor(() => expect(alert.present).toHaveBeenCalled());
    const { buttons } = alerts.create.mock.lastCall?.[0] as Explanation;
    // Buttons are found by position: cancel must come first and settings second in the alert's
    // options.
    buttons[button === 'cancel' ? 0 : 1]?.handler();
  };

  beforeEach(() => {
    // Clears the call counts too; otherwise a `present` call from an earlier test would end the
    // wait in `tap` too soon. The resolved values are lost with it and are set again below.
    vi.resetAllMocks();
    alerts.create.mockResolvedValue(alert);
    alert.present.mockResolvedValue(undefined);
    geolocation.backgroundLocationGrantedSetupGeofence.mockResolvedValue(undefined);
    comeToFront = undefined;
    const onActive = (listener: () => void): (() => void) => {
      comeToFront = listener;
      return () => (comeToFront = undefined);
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: BackgroundLocation, useValue: location },
        { provide: GeolocationRepository, useValue: geolocation },
        { provide: AlertController, useValue: alerts },
        { provide: AppLifecycle, useValue: { onActive } },
      ],
    });
    permission = TestBed.inject(BackgroundPermissionService);
  });

  it('is asked for, and starts the geofences', async () => {
    // The first reading leads to the question, the second sees the user's consent.
    location.permission.mockResolvedValueOnce('prompt').mockResolvedValueOnce('granted');
    expect(await permission.ask()).toBe('SUCCESS');
    expect(location.askForPermission).toHaveBeenCalledOnce();
    expect(geolocation.backgroundLocationGrantedSetupGeofence).toHaveBeenCalledOnce();
  });

  it('is asked for twice at most; then the user hears how to give it, and may decline', async () => {
    // Each reading says "prompt", as if the question never got an answer, so the service runs out
    // of attempts and turns to the alert.
    location.permission.mockResolvedValue('prompt');
    const outcome = permission.ask();
    await tap('cancel');
    expect(await outcome).toBe('FAILED');
    expect(location.askForPermission).toHaveBeenCalledTimes(2);
    // No listener may be left behind after the user declines.
    expect(comeToFront).toBeUndefined();
  });

  it('is what the user has set when they come back from the settings', async () => {
    // Refused at first, granted on each later reading, as if the user had changed it in the
    // settings.
    location.permission.mockResolvedValueOnce('denied').mockResolvedValue('granted');
    const outcome = permission.ask();
    await tap('settings');
    expect(geolocation.openLocationSettings).toHaveBeenCalledOnce();
    // Plays the return to the app, upon which the permission is read anew.
    comeToFront?.();
    expect(await outcome).toBe('SUCCESS');
    expect(comeToFront).toBeUndefined();
  });

  it('is an error where nobody knows of it', async () => {
    // A rejected reading must become an answer, not an exception for the caller of `ask`.
    location.permission.mockRejectedValue(new Error('not implemented'));
    expect(await permission.ask()).toBe('ERROR');
  });
});
